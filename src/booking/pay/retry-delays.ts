/** Payments can take a moment to arrive. In milliseconds, from one question to the next. */
export const retryDelays = [1000, 2000, 4000, 8000]

export const wait = (time: number) =>
  new Promise(resolve => {
    setTimeout(resolve, time)
  })
