const whenIdle = globalThis.requestIdleCallback ?? ((work: () => void) => setTimeout(work, 50))

/** Completes when the app has nothing better to do. */
export const idle = () => new Promise<void>(resolve => whenIdle(() => resolve()))

let drawing: Promise<void> | undefined

/** Completes when the phone has drawn what there is now; for all who wait at the same moment. */
export const drawn = () =>
  (drawing ??= new Promise<void>(resolve => requestAnimationFrame(() => setTimeout(resolve))).finally(() => {
    drawing = undefined
  }))

/** Lets the phone draw, and take taps, before what follows. */
export const breathe = () => new Promise<void>(resolve => setTimeout(resolve))
