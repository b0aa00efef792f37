import { computed, inject, onBeforeUnmount, shallowReactive, shallowRef, type InjectionKey } from 'vue'
import { queryOf, readAddress, writeAddress } from './address'
import { idle } from './idle'
import { closeLaunchScreen } from './launch-screen'
import { PageStack, type AnyPage, type LivePage, type PageHooks } from './page-stack'
import type { StoredKey } from './storage'

export type { AnyPage, LivePage } from './page-stack'

export type NoQuery = Record<never, never>

/** Rows with what only the compiler reads: the page's query, and who takes what it gives back. */
interface Reading<Q extends object> extends AnyPage {
  readonly reads?: Q
}
export interface PageRow<Q extends object = object, Given = void> extends Reading<Q> {
  readonly gives?: (chosen: Given) => void
}
/** A picker's choice may be read from where it is stored. */
type Storing = Required<Pick<AnyPage, 'stores'>>
/** What a row says beside its address. Pages that give back the same may share it. */
export type RowOptions<Given = void> = Omit<PageRow<object, Given>, 'address' | 'reads' | 'stores'>

/**
 * A row of the page table. `page<{ id: string }>(…)` says what the page reads from its query, and a second type what it
 * gives back to the page that opened it.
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
    uncover()
  },
})

/** The launch screen goes with the first page that can be seen, also when the one that it waited for has closed. */
const uncover = () => {
  if (stack.top?.loaded) void closeLaunchScreen()
}

/** Told once at start: the pages that exist, and the app's own rules for going back and for leaving. */
export const setUpPages = (rows: AnyPage[], rules: Partial<typeof appRules>) => {
  rows.forEach(row => table.set(row.address, row))
  Object.assign(appRules, rules)
}

/** For those who draw the pages. */
export const alivePages = computed(() => (void changes.value, stack.alive))
/** Those of the stack, lowest first. */
export const openPages = computed(() => (void changes.value, [...stack.pages]))
export const topPage = computed(() => (void changes.value, stack.top))
export const stackDepth = () => stack.pages.length

/** Titles that pages have given themselves in place of the one in their row. */
const titles = shallowReactive(new WeakMap<LivePage, string>())
export const givenTitle = (live: LivePage) => titles.get(live)
export const setTitle = (title: string, live = stack.top) => {
  if (live) titles.set(live, title)
}

type Handed<Q> = { [Name in keyof Q]: Q[Name] | number }
/** The query may be left out only where the page can do without it. */
type QueryArgument<Q> = NoQuery extends Q ? [query?: Handed<Q>] : [query: Handed<Q>]

/**
 * Opens a page above the one that shows. Tab pages are reached by switchTab. What a picker gives back comes to `receive`
 * before it closes.
 */
export function openPage<Q extends object>(
  row: PageRow<Q> | (Reading<Q> & Storing),
  ...query: QueryArgument<Q>
): boolean
export function openPage<Q extends object, Given>(
  row: PageRow<Q, Given>,
  query: Handed<Q>,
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
/** Goes back past all pages of `rows` that lie on top. False where nothing else lies below them. */
export const goBackPast = (rows: AnyPage[]) => {
  const steps = [...stack.pages].reverse().findIndex(({ row }) => !rows.includes(row))
  return steps > 0 && stack.back(steps)
}
export const startAt = (entry: AnyPage) => stack.start(entry)
export const pressBarBack = () => stack.barBack()
export const pressSystemBack = () => stack.systemBack()
export const swipeBack = () => stack.swipeBack()
export const appShown = (front: boolean) => stack.appShown(front)
/** Its code is about to run anew. */
export const pageRestarts = (live: LivePage) => stack.loaded(live, false)
export const pageLoaded = (live: LivePage) => {
  stack.loaded(live)
  uncover()
}

/** The address of a page as text, for what has to be stored or sent. */
export const addressOf = <Q extends object>(row: Reading<Q>, ...[query]: QueryArgument<Q>) =>
  writeAddress(row.address, query)

const byText = (go: (row: AnyPage, query: Record<string, string>) => boolean) => (text: string) => {
  const { path, query } = readAddress(text, stack.top?.row.address)
  const row = table.get(path)
  return row ? go(row, query) : false
}

/** For addresses that come as text: from a link, a push message or storage. False, and nothing else, when there is no such page. */
export const openAddress = byText((row, query) => stack.open(row, query))
export const redirectToAddress = byText((row, query) => stack.redirect(row, query))
export const startAtAddress = byText((row, query) => stack.start(row, query))
export const relaunchAddress = byText((row, query) => stack.relaunch(row, query))

export const livePageKey: InjectionKey<LivePage> = Symbol('page')

/** For what lies over a page, or over all of them: back closes it before anything else. Returns the way to stop. */
export const interceptBack = (hook: () => boolean, live?: LivePage) => {
  const hooks = live?.hooks.back ?? stack.overlays
  hooks.push(hook)
  return () => {
    hooks.splice(hooks.indexOf(hook), 1)
  }
}

type Listeners = { [Name in keyof PageHooks as `on${Capitalize<Name>}`]: (hook: PageHooks[Name]) => void }

/**
 * What a view knows of the page that it stands on. Its code runs once, when the page loads; `onShow` follows at
 * each appearance. Parts of a page may call it too: what they listen to ends with them.
 */
export const usePage = <Q extends object = NoQuery, Given = void>(_row?: PageRow<Q, Given>) => {
  const live = inject(livePageKey)
  if (!live) throw new Error('usePage is for views that stand on a page')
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
    /** Tells pages apart that share a view. */
    address: live.row.address,
    /** The page below this one. */
    below: () => stack.pages[stack.pages.indexOf(live) - 1],
    /** For pickers: gives the choice to whoever opened the page, and closes it. */
    handBack: (chosen: Given) => stack.handBack(live, chosen as never),
    /** Gives something to whoever opened the page, and leaves it as it is. In `onUnload` it serves every way back. */
    notifyOpener: (news: Given) => live.receive?.(news as never),
    isOnTop: () => stack.top === live,
    setTitle: (title: string) => setTitle(title, live),
  }
}

const codes = new Map<AnyPage, unknown>()
/** The code of a page that has been loaded before: it need not be waited for. */
export const loadedCode = (row: AnyPage) => codes.get(row)
export const loadCode = async (row: AnyPage) => {
  codes.set(row, await row.view?.())
  return codes.get(row)
}

/** Milliseconds in which a page comes in and asks for what it shows. Nothing is fetched ahead meanwhile. */
const arrival = 500

/** Fetches the code of pages that are likely to come next, one after the other, when the app has nothing better to do. */
export const loadAhead = (...rows: AnyPage[]) => {
  setTimeout(async () => {
    for (const row of rows) {
      await idle()
      await loadCode(row).catch(() => {})
    }
  }, arrival)
}
