const whenIdle = globalThis.requestIdleCallback ?? ((work: () => void) => setTimeout(work, 50))

/** Completes when the app has nothing better to do. */
export const idle = () => new Promise<void>(resolve => whenIdle(() => resolve()))

/** Lets the phone draw, and take taps, before what follows. */
export const breathe = () => new Promise<void>(resolve => setTimeout(resolve))
