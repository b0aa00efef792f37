import { serve } from '../../sandbox/serve'
import { $apiurl } from '../../src/service/endpoints'
import { countFrames, startPhone, type SlowPhone } from './slow-phone'

interface InPage {
  times: { blocked: number }
  scriptsBefore: (time: number) => number
  home: Promise<number>
  tap: (target: string, ...selectors: string[]) => Promise<number[]>
  tapAndFollow: (target: string, selector: string) => Promise<void>
}
declare const bench: InPage

const onTop = (address: string, rest: string) => `[data-page="${address}"]:not([aria-hidden]) ${rest}`
const home = 'pages/index/index'
const courses = 'pagesB/golf/ball-lists/index'
const orders = 'pages/order/myorder/index'
const community = 'pages/community/index'

/** Storage of a member with a recent search. */
const member = {
  token: 'member-1',
  userInfo: { nick_name: 'Lin' },
  loginStatus: 1,
  searchHistory: [{ icon: 'golf', name: 'Sanya', type: 'region', url: `/${courses}?navtitle=Sanya` }],
}

const homeShows = 'body:not(:has(.launch, .cover)) .guide .words'

const start = async ({ page }: SlowPhone, app: string) => {
  await page.addInitScript(`bench.home = bench.drawn(${JSON.stringify(homeShows)})`)
  await page.goto(app)
  // Evaluating scripts in the page now would slow down its start.
  await page.waitForTimeout(3000)
  const first = await page.evaluate(() => bench.home)
  const { blocked } = await page.evaluate(() => bench.times)
  const bytes = await page.evaluate(time => bench.scriptsBefore(time), first)
  await page.evaluate(record => {
    for (const [key, value] of Object.entries(record)) localStorage[key] = JSON.stringify(value)
  }, member)
  await page.reload()
  await page.waitForTimeout(3000)
  const later = await page.evaluate(() => bench.home)
  return {
    'ms  home tab with its lists': first,
    'ms  the same at a later start': later,
    'ms  main thread blocked by the start': blocked,
    'KB  scripts before the home tab': bytes / 1024,
  }
}

const tap = async ({ page }: SlowPhone, ...words: string[]) => {
  const times = await page.evaluate(([target, ...seen]) => bench.tap(target!, ...seen), words)
  await page.waitForTimeout(1000)
  return times as [number, number]
}

const pastSearch = onTop(home, '.past')
const backArrow = onTop(courses, '[aria-label=Back]')

const changePages = async (phone: SlowPhone) => {
  const open = () => tap(phone, pastSearch, onTop(courses, 'main'), onTop(courses, '.paged li'))
  const back = () => tap(phone, backArrow, onTop(home, 'main'))
  const [fresh, freshList] = await open()
  const [home1] = await back()
  const [known, knownList] = await open()
  const [home2] = await back()
  const moving = await countFrames(
    phone,
    () =>
      phone.page.evaluate(([target, seen]) => bench.tapAndFollow(target!, seen!), [pastSearch, onTop(courses, 'main')]),
    ['pages move', 'pages stand'],
  )
  await back()
  const [tab, cards] = await tap(phone, '.tabbar a:nth-child(4)', onTop(orders, 'main'), onTop(orders, '.paged li'))
  return {
    'ms  page change, code not loaded': fresh,
    'ms  the same, with its list': freshList,
    'ms  page change, code loaded': known,
    'ms  the same, with its list again': knownList,
    'ms  back': (home1 + home2) / 2,
    'ms  order tab for the first time': tab,
    'ms  the same, with its orders': cards,
    'frames a second while pages change': moving,
  }
}

const scroll = async (phone: SlowPhone, app: string, address: string) => {
  await phone.page.goto('about:blank')
  await phone.page.goto(`${app}#/${address}`)
  await phone.page.locator('.paged li').first().waitFor()
  await phone.page.waitForTimeout(2000)
  // Synthetic touch gestures don't scroll in Chromium, mouse ones do.
  const gesture = { x: 195, y: 600, yDistance: -9000, speed: 3000, gestureSourceType: 'mouse' } as const
  return countFrames(phone, () => phone.phone.send('Input.synthesizeScrollGesture', gesture))
}

/** Sets the sandbox's answers to these commands. */
const answerWith = (app: string, answers: Record<string, object>) =>
  fetch(app + 'sandbox/switches', { method: 'POST', body: JSON.stringify(answers) })

/** The list of golf courses, repeated until it has this many rows. */
const longList = async (app: string, rows: number) => {
  const body = JSON.stringify({ page: 1, page_size: 20, language: '4' })
  const answer = (await (await fetch(new URL($apiurl.GOLF_LIST, app), { method: 'POST', body })).json()) as {
    golfList: object[]
  }
  return { ...answer, golfList: Array.from({ length: rows }, (_, at) => answer.golfList[at % answer.golfList.length]) }
}

/** This many posts on a single page. */
const manyPosts = async (app: string, rows: number) => {
  const body = JSON.stringify({ page: 1, page_size: rows, language: '4' })
  const answer = (await (await fetch(new URL($apiurl.GET_INDEX_FIND, app), { method: 'POST', body })).json()) as object
  return { ...answer, filter: { count: 1 } }
}

/** All figures of one build, starting with empty storage. */
export const measure = async (folder: string) => {
  const { url, close } = await serve({ folder })
  const phone = await startPhone()
  await fetch(url + 'sandbox/switches', { method: 'DELETE' })
  // Without the launch advert, which covers the home tab for seconds.
  await answerWith(url, { GET_RECOMMENT_ACTIVITY: { answer: { status: false } } })
  const figures = { ...(await start(phone, url)), ...(await changePages(phone)) }
  await answerWith(url, { GOLF_LIST: { answer: await longList(url, 1000) } })
  const scrolling = await scroll(phone, url, courses)
  await answerWith(url, { GET_INDEX_FIND: { answer: await manyPosts(url, 500) } })
  const posts = await scroll(phone, url, community)
  await phone.close()
  close()
  return {
    ...figures,
    'frames a second in a list of 1000': scrolling,
    'frames a second in 500 posts': posts,
  }
}
