const whenIdle: (work: () => void, options: IdleRequestOptions) => void =
  globalThis.requestIdleCallback ?? (work => setTimeout(work, 50))

/** Resolves when the main thread is idle, or after `timeout` milliseconds. */
export const idle = (timeout?: number) => new Promise<void>(resolve => whenIdle(() => resolve(), { timeout }))

/** In milliseconds. */
export const wait = (time: number) =>
  new Promise<undefined>(resolve => {
    setTimeout(resolve, time)
  })

const retryTime = 3000

/** Loads code that the first page doesn't need, after two seconds at most. Offline, it tries again until it succeeds. */
export const loadLate = async <Code>(load: () => Promise<Code>): Promise<Code> => {
  await idle(2000)
  try {
    return await load()
  } catch {
    await wait(retryTime)
    return loadLate(load)
  }
}

let painting: Promise<void> | undefined

/** Resolves after the next paint. Concurrent callers share one wait. */
export const nextPaint = () =>
  (painting ??= new Promise<void>(resolve => requestAnimationFrame(() => setTimeout(resolve))).finally(() => {
    painting = undefined
  }))

/** Lets the browser render and handle taps first. While the document still loads, there is nothing to tap. */
export const yieldToMain = async () => {
  if (globalThis.document?.readyState !== 'interactive') await new Promise(resolve => setTimeout(resolve))
}
