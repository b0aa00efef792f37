const whenIdle: (work: () => void, options: IdleRequestOptions) => void =
  globalThis.requestIdleCallback ?? (work => setTimeout(work, 50))

/** Completes when the app has nothing better to do, or after so many milliseconds. */
export const idle = (timeout?: number) => new Promise<void>(resolve => whenIdle(() => resolve(), { timeout }))

let drawing: Promise<void> | undefined

/** Completes when the phone has drawn what there is now; for all who wait at the same moment. */
export const nextPaint = () =>
  (drawing ??= new Promise<void>(resolve => requestAnimationFrame(() => setTimeout(resolve))).finally(() => {
    drawing = undefined
  }))

/** Lets the phone draw, and take taps, before what follows. While the page itself still loads there is nothing to tap. */
export const yieldToMain = async () => {
  if (globalThis.document?.readyState !== 'interactive') await new Promise(resolve => setTimeout(resolve))
}
