import { computed, inject, onBeforeUnmount, shallowReactive, shallowRef, toRef, type InjectionKey } from 'vue'
import { queryOf, readAddress, writeAddress } from './address'
import { idle } from './idle'
import { closeLaunchScreen } from './launch-screen'
import { PageStack, type AnyPage, type LivePage, type PageHooks } from './page-stack'
import type { StoredKey } from './storage'

export type { AnyPage, LivePage } from './page-stack'

export type NoQuery = Record<never, never>

/** Page rows with types for the compiler: the query, and the choice that a picker returns. */
interface Reading<Q extends object> extends AnyPage {
  readonly reads?: Q
}
export interface PageRow<Q extends object = object, Given = void> extends Reading<Q> {
  readonly gives?: (chosen: Given) => void
}
/** A picker whose choice is stored, so that its opener may ignore it. */
type Storing = Required<Pick<AnyPage, 'stores'>>
/** A row without its address. Pages that return the same type may share it. */
export type RowOptions<Given = void> = Omit<PageRow<object, Given>, 'address' | 'reads' | 'stores'>

/**
 * A row of the page table: `page<Query, Choice>(address, options)`. A picker returns its `Choice` to the page that
 * opened it.
 */
export function page<Q extends object, Given>(
  address: string,
  row: RowOptions<Given> & { stores: Pick<StoredKey<Given>, 'set'> },
): PageRow<Q, Given> & Storing
export function page<Q extends object = NoQuery, Given = void>(
  address: string,
  row?: RowOptions<Given>,
): PageRow<Q, Given>
export function page(address: string, row: object = {}): AnyPage {
  return { address, ...row }
}

const table = new Map<string, AnyPage>()
const appRules = {
  back: () => {
    stack.back()
  },
  leaveApp: () => {},
}
const changes = shallowRef(0)

const stack = new PageStack({
  back: () => appRules.back(),
  leaveApp: () => appRules.leaveApp(),
  changed: () => {
    changes.value++
    closeLaunchScreenWhenVisible()
  },
})

/** Removes the launch screen with the first visible page, even if the page that held it has closed. */
const closeLaunchScreenWhenVisible = () => {
  if (stack.top?.loaded) void closeLaunchScreen()
}

/** Registers pages, and what the app does on back and on leaving. */
export const setUpPages = (rows: AnyPage[], rules: Partial<typeof appRules>) => {
  rows.forEach(row => table.set(row.address, row))
  Object.assign(appRules, rules)
}

/** Every mounted page, for rendering. */
export const alivePages = computed(() => (void changes.value, stack.alive))
/** The page stack, from bottom to top. */
export const openPages = computed(() => (void changes.value, [...stack.pages]))
/** Not cached, as hooks of the page read it before `changes`. */
export const topPage = toRef(() => (void changes.value, stack.top))
export const stackDepth = () => stack.pages.length
/** For what changed at the service after a page was closed: the visible page reloads as if the app had been away. */
export const showAgain = () => stack.showAgain()

/** Titles set by pages, in place of those in their rows. */
const titles = shallowReactive(new WeakMap<LivePage, string>())
export const customTitle = (live: LivePage) => titles.get(live)
export const setTitle = (title: string, live = stack.top) => {
  if (live) titles.set(live, title)
}

type QueryValues<Q> = { [Name in keyof Q]: Q[Name] | number }
/** Optional if all fields of the query are. */
type QueryArgument<Q> = NoQuery extends Q ? [query?: QueryValues<Q>] : [query: QueryValues<Q>]

/**
 * Opens a page on top of the current one. For tab pages, use `switchTab`. `receive` gets a picker's choice before the
 * picker closes.
 */
export function openPage<Q extends object>(
  row: PageRow<Q> | (Reading<Q> & Storing),
  ...query: QueryArgument<Q>
): boolean
export function openPage<Q extends object, Given>(
  row: PageRow<Q, Given>,
  query: QueryValues<Q>,
  receive: (chosen: Given) => void,
): boolean
export function openPage(row: AnyPage, query: object = {}, receive?: (chosen: never) => void) {
  return stack.open(row, queryOf(query), receive)
}
export const redirectTo = <Q extends object>(row: PageRow<Q>, ...[query]: QueryArgument<Q>) =>
  stack.redirect(row, queryOf(query ?? {}))
export const relaunch = <Q extends object>(row: PageRow<Q>, ...[query]: QueryArgument<Q>) =>
  stack.relaunch(row, queryOf(query ?? {}))
export const switchTab = (row: AnyPage) => stack.switchTab(row)
export const goBack = (steps = 1) => stack.back(steps)
/** Closes all pages of `rows` at the top of the stack. False if there is no other page below them. */
export const goBackPast = (rows: AnyPage[]) => {
  const steps = [...stack.pages].reverse().findIndex(({ row }) => !rows.includes(row))
  return steps > 0 && stack.back(steps)
}
export const startAt = (entry: AnyPage) => stack.start(entry)
export const pressBarBack = () => stack.barBack()
export const pressSystemBack = () => stack.systemBack()
export const swipeBack = () => stack.swipeBack()
export const appShown = (front: boolean) => stack.appShown(front)
/** Its component is about to be mounted again. */
export const pageRestarts = (live: LivePage) => stack.loaded(live, false)
export const pageLoaded = (live: LivePage) => {
  stack.loaded(live)
  closeLaunchScreenWhenVisible()
}

/** A page's address as text, to store or send. */
export const addressOf = <Q extends object>(row: Reading<Q>, ...[query]: QueryArgument<Q>) =>
  writeAddress(row.address, query)

const byText = (go: (row: AnyPage, query: Record<string, string>) => boolean) => (text: string) => {
  const { path, query } = readAddress(text, stack.top?.row.address)
  const row = table.get(path)
  return row ? go(row, query) : false
}

/** For addresses from links, push messages or storage. False if there is no such page. */
export const openAddress = byText((row, query) => stack.open(row, query))
export const redirectToAddress = byText((row, query) => stack.redirect(row, query))
export const startAtAddress = byText((row, query) => stack.start(row, query))
export const relaunchAddress = byText((row, query) => stack.relaunch(row, query))

export const livePageKey: InjectionKey<LivePage> = Symbol('page')

/** Lets an overlay of a page, or of the whole app, handle back first. Returns a function that ends it. */
export const interceptBack = (hook: () => boolean, live?: LivePage) => {
  const hooks = live?.hooks.back ?? stack.overlays
  hooks.push(hook)
  return () => {
    hooks.splice(hooks.indexOf(hook), 1)
  }
}

type Listeners = { [Name in keyof PageHooks as `on${Capitalize<Name>}`]: (hook: PageHooks[Name]) => void }

/**
 * The page of a view, for all its components. The view's setup runs once; `onShow` runs each time the page becomes
 * visible. Listeners end with their component.
 */
export const usePage = <Q extends object = NoQuery, Given = void>(_row?: PageRow<Q, Given>) => {
  const live = inject(livePageKey)
  if (!live) throw new Error('usePage must be called in a component of a page')
  const on =
    <Name extends keyof PageHooks>(name: Name) =>
    (hook: PageHooks[Name]) => {
      const hooks = live.hooks[name] as PageHooks[Name][]
      hooks.push(hook)
      onBeforeUnmount(() => {
        hooks.splice(hooks.indexOf(hook), 1)
      })
    }
  const listeners: Listeners = {
    onShow: on('show'),
    onHide: on('hide'),
    onUnload: on('unload'),
    onScroll: on('scroll'),
    onReachBottom: on('reachBottom'),
    onBack: on('back'),
  }
  return {
    ...listeners,
    query: live.query as Q,
    /** Distinguishes pages that share a view. */
    address: live.row.address,
    /** The page below this one. */
    below: () => stack.pages[stack.pages.indexOf(live) - 1],
    /** For pickers: passes the choice to the page that opened this one, and closes the picker. */
    handBack: (chosen: Given) => stack.handBack(live, chosen as never),
    /** Passes a value to the page that opened this one, without closing it. In `onUnload`, it covers every way back. */
    notifyOpener: (news: Given) => live.receive?.(news as never),
    isOnTop: () => stack.top === live,
    setTitle: (title: string) => setTitle(title, live),
  }
}

const codes = new Map<AnyPage, unknown>()
/** The page's module, if it is loaded already. */
export const loadedCode = (row: AnyPage) => codes.get(row)
export const loadCode = async (row: AnyPage) => {
  codes.set(row, await row.view?.())
  return codes.get(row)
}

/** Milliseconds for a new page to slide in and send its requests. Prefetching waits for that. */
const openingTime = 500

/** Prefetches the code of pages that are likely to open next, one at a time when idle. */
export const loadAhead = (...rows: AnyPage[]) => {
  setTimeout(async () => {
    for (const row of rows) {
      await idle()
      await loadCode(row).catch(() => {})
    }
  }, openingTime)
}
