/** App-wide events. Pages talk to each other through storage and hand-backs; this is for the few things all of them follow. */
export interface AppEvents {
  /** "show" lays the loading overlay over the page; any other word ends one "show". */
  vtloading: string
  /** The member has signed out, or another one signs in: covered pages begin anew, and modules drop what they hold of the member. */
  sessionEnded: void
  /** The person has come back from wherever they were. */
  appResumed: void
  /** An order was made or paid when its page had been left already. */
  ordersChanged: void
}

type Listener<Name extends keyof AppEvents> = (value: AppEvents[Name]) => void

const listeners: { [Name in keyof AppEvents]: Set<Listener<Name>> } = {
  vtloading: new Set(),
  sessionEnded: new Set(),
  appResumed: new Set(),
  ordersChanged: new Set(),
}

export const emit = <Name extends keyof AppEvents>(name: Name, value: AppEvents[Name]) =>
  listeners[name].forEach(listener => listener(value))

/** Returns the way to stop listening. */
export const listen = <Name extends keyof AppEvents>(name: Name, listener: Listener<Name>) => {
  listeners[name].add(listener)
  return () => {
    listeners[name].delete(listener)
  }
}
