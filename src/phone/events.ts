/** App-wide events. Between two pages, use `handBack` or storage instead. */
interface AppEvents {
  /** "show" shows the loading overlay; any other value undoes one "show". */
  vtloading: string
  /** A member has signed out, or another has signed in: covered pages restart, and modules drop the member's data. */
  sessionEnded: void
  /** The app is back in the foreground. */
  appResumed: void
}

type Listener<Name extends keyof AppEvents> = (value: AppEvents[Name]) => void

const listeners: { [Name in keyof AppEvents]: Set<Listener<Name>> } = {
  vtloading: new Set(),
  sessionEnded: new Set(),
  appResumed: new Set(),
}

export const emit = <Name extends keyof AppEvents>(name: Name, value: AppEvents[Name]) =>
  listeners[name].forEach(listener => listener(value))

/** Returns a function that stops listening. */
export const listen = <Name extends keyof AppEvents>(name: Name, listener: Listener<Name>) => {
  listeners[name].add(listener)
  return () => {
    listeners[name].delete(listener)
  }
}
