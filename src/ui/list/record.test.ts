// @vitest-environment happy-dom
import { afterEach, beforeAll, beforeEach, expect, it } from 'vitest'
import { createApp, type App } from 'vue'
import { livePageKey } from '@/phone/pages'
import { $t, setUpTexts } from '@/locales'
import { LivePage } from '@/phone/page-stack'
import { NoAnswerError, type Answer } from '@/service/requests'
import { endSession, token, userInfo, type UserInfo } from '@/service/session'
import { useRecord } from './record'

/** A service that responds on demand. */
let asked: { answer: (answer: Partial<Answer<string>>) => Promise<void>; silence: () => Promise<void> }[]
const ask = () =>
  new Promise<Answer<string>>((resolve, reject) => {
    const settled = () =>
      new Promise<void>(done => {
        setTimeout(done)
      })
    asked.push({
      answer: answer => (resolve(answer as Answer<string>), settled()),
      silence: () => (reject(new NoAnswerError()), settled()),
    })
  })

let page: LivePage
beforeAll(setUpTexts)
let apps: App[] = []
const load = (options?: Parameters<typeof useRecord>[1]) => {
  let record!: ReturnType<typeof useRecord<string>>
  const view = () => {
    record = useRecord(ask, options)
    return () => null
  }
  const app = createApp({ setup: view }).provide(livePageKey, page)
  app.mount(document.createElement('div'))
  apps.push(app)
  return record
}
const show = () => page.hooks.show.forEach(hook => hook())

const signIn = (session: string) => {
  token.set(session)
  userInfo.set({ nick_name: 'Ann' } as UserInfo)
}

beforeEach(() => {
  asked = []
  page = new LivePage(1, { address: 'course' }, {})
  signIn('first')
})
afterEach(() => {
  for (const app of apps) app.unmount()
  apps = []
})

it('keeps the record while it reloads, without a response and after a refusal', async () => {
  const course = load()
  expect(course.status).toBe('loading')
  await asked[0]!.answer({ succeed: 1, data: 'Moon Bay' })
  void course.load()
  expect(course).toMatchObject({ status: 'full', pending: true })
  await asked[1]!.silence()
  expect(course).toMatchObject({ status: 'full', record: 'Moon Bay', fault: '' })
  const reason = course.load()
  await asked[2]!.answer({ succeed: 0, reason: 'Closed' })
  expect(course).toMatchObject({ status: 'full', record: 'Moon Bay', fault: 'Closed' })
  expect(await reason).toBe('Closed')
  void course.load()
  await asked[3]!.answer({ succeed: 0 })
  expect(course.fault).toBe($t('systemError'))
})

it.each([{ succeed: 1, data: 'made up', empty: true } as const, { succeed: 1 }])(
  'treats success without data as a refusal: %o',
  async answer => {
    const course = load()
    await asked[0]!.answer(answer)
    expect(course.status).toBe('failed')
  },
)

it('takes an empty record where nothing but lists is expected', async () => {
  const tasks = load({ mayBeEmpty: true })
  await asked[0]!.answer({ succeed: 1, data: 'no lists', empty: true })
  expect(tasks).toMatchObject({ status: 'full', fault: undefined })
})

it('ignores a late response to an earlier request', async () => {
  const course = load()
  void course.load()
  await asked[1]!.answer({ succeed: 1, data: 'new' })
  await asked[0]!.answer({ succeed: 1, data: 'old' })
  expect(course.record).toBe('new')
})

it('belongs to the member who requested it', async () => {
  const wallet = load()
  signIn('second')
  await asked[0]!.answer({ succeed: 1, data: 'of the first' })
  expect([wallet.status, asked.length]).toEqual(['loading', 2])
  await asked[1]!.answer({ succeed: 1, data: 'of the second' })
  show()
  expect([wallet.record, asked.length]).toEqual(['of the second', 2])
  endSession()
  signIn('third')
  show()
  expect([wallet.status, asked.length]).toEqual(['loading', 3])
})

it('after the same member has signed in again, only a record that failed is loaded', async () => {
  const [profile, wallet] = [load(), load()]
  await asked[0]!.answer({ succeed: 1, data: 'Ann' })
  await asked[1]!.answer({ succeed: 0, reason: 'Your session has ended' })
  signIn('renewed')
  show()
  expect([profile.pending, wallet.pending]).toEqual([false, true])
})

it('reloads each time the page is shown with reloadOnShow, but loads only once at first', async () => {
  load({ reloadOnShow: true })
  show()
  expect(asked).toHaveLength(1)
  show()
  expect(asked).toHaveLength(2)
})

it('retries all requests without a response once another gets one', async () => {
  const [course, hotels, closed] = [load(), load(), load()]
  await asked[0]!.silence()
  await asked[1]!.silence()
  await asked[2]!.answer({ succeed: 0, reason: 'Closed' })
  void course.load()
  await asked[3]!.answer({ succeed: 1, data: 'Moon Bay' })
  expect(asked).toHaveLength(5)
  await asked[4]!.answer({ succeed: 1, data: 'Coral Terrace' })
  expect([course.record, hotels.record, closed.fault]).toEqual(['Moon Bay', 'Coral Terrace', 'Closed'])
  expect(asked).toHaveLength(5)
})
