/** The rules of the page stack. Nothing here draws or knows a browser: the host draws `drawn`, and the app's own rules come in as `house`. */

export type Query = Record<string, string>

/** One row of the page table. The texts add its title, as the phone knows no texts. */
export interface AnyPage {
  /** The page's name in links, push messages and the booking service. */
  address: string
  /** The page's code, loaded when it is first opened. Only the stack's rules can do without it. */
  view?: () => Promise<unknown>
  tab?: boolean
  /** Who draws the title bar: the page itself unless said otherwise. */
  bar?: 'standard' | 'floating'
  barColor?: string
  /** Colour of the title and of the phone's own status strip. */
  barText?: 'white'
  /** How near to the bottom, in pixels, the page counts as scrolled through. */
  bottomReach?: number
  /** Where a picker's choice is stored, for pages that read it when they show. */
  stores?: { set: (chosen: never) => void }
}

export interface PageHooks {
  show: () => void
  hide: () => void
  unload: () => void
  scroll: (top: number) => void
  reachBottom: () => void
  /** True when the page has dealt with it. */
  back: () => boolean
}

type HookLists = { [Name in keyof PageHooks]: PageHooks[Name][] }

export class LivePage {
  /** Its code has run, so it can be told that it shows. */
  loaded = false
  readonly hooks: HookLists = { show: [], hide: [], unload: [], scroll: [], reachBottom: [], back: [] }

  constructor(
    readonly id: number,
    readonly row: AnyPage,
    readonly query: Query,
    /** Takes what a picker gives back. */
    readonly receive?: (chosen: never) => void,
  ) {}
}

/** The latest is asked first: what lies on top closes before what lies below. */
const taken = (hooks: (() => boolean)[]) => [...hooks].reverse().some(hook => hook())

/** What the app does around the stack. */
export interface StackHost {
  /** What the bar's back does when no page has taken it over. */
  back: () => void
  leaveApp: () => void
  changed: () => void
}

export class PageStack {
  /** The open pages, lowest first; the last one shows. */
  pages: LivePage[] = []
  /** Back handlers of what lies over every page. */
  readonly overlays: (() => boolean)[] = []
  private tabs: LivePage[] = []
  private waiting: (() => void)[] = []
  private showing?: LivePage
  private inFront = true
  private nextId = 1

  constructor(private readonly app: StackHost) {}

  get top() {
    return this.pages.at(-1)
  }

  /** Every page that is alive: hidden tabs too. */
  get alive() {
    return [...this.tabs.filter(tab => !this.pages.includes(tab)), ...this.pages]
  }

  /** The entry page, unless a page was asked for before it: an outside link wins. */
  start(entry: AnyPage, query: Query = {}) {
    if (!this.pages.length && !this.waiting.length) this.relaunch(entry, query)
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

  /** Closes the pages that are on top now, wherever they stand when it happens: a page opened meanwhile stays. */
  back(steps = 1) {
    const leaving = this.pages.slice(Math.max(1, this.pages.length - steps))
    if (!leaving.length) return false
    return this.later(() => {
      this.pages = this.pages.filter(page => !leaving.includes(page))
    })
  }

  /**
   * Ends a picker: whoever opened it takes the choice, then it is stored, and then the picker closes, with the pages above
   * it that helped to choose. A page that opens meanwhile stays.
   */
  handBack(picker: LivePage, chosen: never) {
    const place = this.pages.indexOf(picker)
    if (place < 0) return
    picker.receive?.(chosen)
    picker.row.stores?.set(chosen)
    this.back(this.pages.length - place)
  }

  /** Back on the title bar, drawn by whomever. */
  barBack() {
    if (!this.takesBack()) this.app.back()
  }

  /** A swipe from the edge does what the back key does, but it never leaves the app. */
  swipeBack() {
    if (!this.top?.row.tab) this.systemBack()
    else this.takesBack()
  }

  /** The phone's back key. */
  systemBack() {
    if (this.takesBack()) return
    if (this.top?.row.tab) this.app.leaveApp()
    else if (!this.back()) this.app.back()
  }

  /** To be called when a page's code has run. */
  loaded(page: LivePage, loaded = true) {
    page.loaded = loaded
    this.settle()
  }

  /** The app comes to the front, or leaves it. A page that was asked for meanwhile shows in place of the one that stood there. */
  appShown(front: boolean) {
    this.inFront = front
    if (!this.waiting.length) this.settle()
  }

  private takesBack() {
    return taken(this.overlays) || taken(this.top?.hooks.back ?? [])
  }

  private create(row: AnyPage, query: Query, receive?: LivePage['receive']) {
    const page = new LivePage(this.nextId++, row, query, receive)
    if (row.tab) this.tabs.push(page)
    return page
  }

  /** Navigation waits until the handler that asked for it has finished. */
  private later(change: () => void) {
    this.waiting.push(change)
    if (this.waiting.length === 1) queueMicrotask(() => this.apply())
    return true
  }

  private apply() {
    const before = this.alive
    this.waiting.splice(0).forEach(change => change())
    const alive = this.alive
    this.settle(before.filter(page => !alive.includes(page)))
    this.app.changed()
  }

  private settle(gone: LivePage[] = []) {
    const next = this.inFront && this.top?.loaded ? this.top : undefined
    const last = this.showing
    this.showing = next
    if (last !== next) last?.hooks.hide.forEach(hook => hook())
    gone.forEach(page => page.hooks.unload.forEach(hook => hook()))
    if (last !== next) next?.hooks.show.forEach(hook => hook())
  }
}
