/**
 * The navigation stack, without rendering or browser APIs. `PageHost.vue` renders the pages, and `StackHost` adds rules
 * of the app.
 */

export type Query = Record<string, string>

/** One row of the page table. Titles are added in `locales/`, as this layer has no texts. */
export interface AnyPage {
  /** The page's path in links, push messages and the booking service. */
  address: string
  /** Loads the page's component. The stack itself works without it. */
  view?: () => Promise<unknown>
  tab?: boolean
  /** The title bar to render above the page. Without it, the page renders its own. */
  bar?: 'standard' | 'floating'
  barColor?: string
  /** Colour of the title and of the status bar's text. */
  barText?: 'white'
  /** Distance from the bottom, in pixels, at which `reachBottom` is called. */
  bottomReach?: number
  /** Where a picker's choice is stored, for pages that read it when they show. */
  stores?: { set: (chosen: never) => void }
}

export interface PageHooks {
  /** `resumed` if the user doesn't come from another page: the page keeps what is chosen on it. */
  show: (resumed?: boolean) => void
  hide: () => void
  unload: () => void
  scroll: (top: number) => void
  reachBottom: () => void
  /** True when the page has handled it. */
  back: () => boolean
}

type HookLists = { [Name in keyof PageHooks]: PageHooks[Name][] }

export class LivePage {
  /** Its component is mounted, so its hooks can be called. */
  loaded = false
  readonly hooks: HookLists = { show: [], hide: [], unload: [], scroll: [], reachBottom: [], back: [] }

  constructor(
    readonly id: number,
    readonly row: AnyPage,
    readonly query: Query,
    /** Receives a picker's choice. */
    readonly receive?: (chosen: never) => void,
  ) {}
}

/** The latest hook runs first, so that the topmost overlay closes first. */
const isHandled = (hooks: (() => boolean)[]) => [...hooks].reverse().some(hook => hook())

/** What the stack leaves to the app. */
interface StackHost {
  /** The title bar's back button, when no page has handled it. */
  back: () => void
  leaveApp: () => void
  changed: () => void
}

export class PageStack {
  /** The open pages, from bottom to top. Only the top one is visible. */
  pages: LivePage[] = []
  /** Back handlers of overlays that cover every page. */
  readonly overlays: (() => boolean)[] = []
  private tabs: LivePage[] = []
  private queue: (() => void)[] = []
  private showing?: LivePage
  /** The page that the user left when the app went to the background. */
  private left?: LivePage
  private inFront = true
  private nextId = 1

  constructor(private readonly app: StackHost) {}

  get top() {
    return this.pages.at(-1)
  }

  /** Every mounted page, including hidden tabs. */
  get alive() {
    return [...this.tabs.filter(tab => !this.pages.includes(tab)), ...this.pages]
  }

  /** Opens the entry page, unless a link has opened another page already. */
  start(entry: AnyPage, query: Query = {}) {
    if (!this.pages.length && !this.queue.length) this.relaunch(entry, query)
    return true
  }

  open(row: AnyPage, query: Query = {}, receive?: LivePage['receive']) {
    if (row.tab) return false
    return this.later(() => this.pages.push(this.create(row, query, receive)))
  }

  redirect(row: AnyPage, query: Query = {}) {
    if (row.tab) return false
    const replaced = this.top
    return this.later(() => {
      this.tabs = this.tabs.filter(tab => tab !== replaced)
      const page = this.create(row, query)
      const at = replaced ? this.pages.indexOf(replaced) : -1
      if (at < 0) this.pages.push(page)
      else this.pages.splice(at, 1, page)
    })
  }

  relaunch(row: AnyPage, query: Query = {}) {
    return this.later(() => {
      this.tabs = []
      this.pages = [this.create(row, query)]
    })
  }

  switchTab(row: AnyPage) {
    if (!row.tab) return false
    return this.later(() => {
      this.pages = [this.tabs.find(tab => tab.row === row) ?? this.create(row, {})]
    })
  }

  /** Closes the pages that are on top now. A page that opens before this is applied stays. */
  back(steps = 1) {
    const leaving = this.pages.slice(Math.max(1, this.pages.length - steps))
    if (!leaving.length) return false
    return this.later(() => {
      this.pages = this.pages.filter(page => !leaving.includes(page))
    })
  }

  /**
   * Ends a picker: passes the choice to its opener, stores it, and closes the picker with all pages above it. A page
   * that the opener opens in response stays.
   */
  handBack(picker: LivePage, chosen: never) {
    const index = this.pages.indexOf(picker)
    if (index < 0) return
    picker.receive?.(chosen)
    picker.row.stores?.set(chosen)
    this.back(this.pages.length - index)
  }

  /** The title bar's back button. */
  barBack() {
    if (!this.handleBack()) this.app.back()
  }

  /** Works like the back key, but never leaves the app. */
  swipeBack() {
    if (!this.top?.row.tab) this.systemBack()
    else this.handleBack()
  }

  /** The system's back key. */
  systemBack() {
    if (this.handleBack()) return
    if (this.top?.row.tab) this.app.leaveApp()
    else if (!this.back()) this.app.back()
  }

  /** Called when a page's component is mounted, or about to be mounted again. */
  loaded(page: LivePage, loaded = true) {
    page.loaded = loaded
    this.settle()
  }

  /** The app has entered or left the foreground. If another page is about to open, only that one is shown. */
  appShown(front: boolean) {
    if (!front) this.left ??= this.showing
    this.inFront = front
    if (!this.queue.length) this.settle()
  }

  private handleBack() {
    return isHandled(this.overlays) || isHandled(this.top?.hooks.back ?? [])
  }

  private create(row: AnyPage, query: Query, receive?: LivePage['receive']) {
    const page = new LivePage(this.nextId++, row, query, receive)
    if (row.tab) this.tabs.push(page)
    return page
  }

  /** Navigation is applied after the current event handler. */
  private later(change: () => void) {
    this.queue.push(change)
    if (this.queue.length === 1) queueMicrotask(() => this.apply())
    return true
  }

  private apply() {
    const before = this.alive
    this.queue.splice(0).forEach(change => change())
    const alive = this.alive
    this.settle(before.filter(page => !alive.includes(page)))
    this.app.changed()
  }

  showAgain() {
    this.showing?.hooks.show.forEach(hook => hook(true))
  }

  private settle(gone: LivePage[] = []) {
    const next = this.inFront && this.top?.loaded ? this.top : undefined
    const last = this.showing
    this.showing = next
    if (last !== next) last?.hooks.hide.forEach(hook => hook())
    gone.forEach(page => page.hooks.unload.forEach(hook => hook()))
    if (!next || last === next) return
    const resumed = next === this.left
    this.left = undefined
    next.hooks.show.forEach(hook => hook(resumed))
  }
}
