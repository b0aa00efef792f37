// @vitest-environment happy-dom
import { Preferences } from '@capacitor/preferences'
import { beforeEach, describe, expect, it, vi } from 'vitest'
import { phoneStore } from './phone-store'
import { browserStore, removePersonal, setUpStorage, stored, type Store } from './storage'

const stores: [string, Store][] = [
  ['a browser', browserStore],
  ['a phone', phoneStore],
]

beforeEach(() => localStorage.clear())

describe.each(stores)('the store of %s', (_, store) => {
  beforeEach(() => setUpStorage(store))

  it('gives back after a restart what was stored, types apart', async () => {
    const values = [true, 1, '1', '', 0, null, { list: [1, 'a'] }]
    const keys = values.map((_, position) => stored<unknown>(`key${position}`, 'kept'))
    keys.forEach((key, position) => key.set(values[position]))
    await setUpStorage(store)
    expect(keys.map(key => key.get())).toStrictEqual(values)
    keys[0]!.remove()
    await setUpStorage(store)
    expect(keys[0]!.get()).toBe('')
  })

  it('drops what belongs to the member when their session ends, also the keys of pages that never opened', async () => {
    const [token, theme] = [stored('token', 'personal'), stored('theme', 'kept')]
    token.set('abc')
    theme.set('light')
    await setUpStorage(store)
    expect(token.get()).toBe('abc')
    removePersonal()
    await setUpStorage(store)
    expect([token.get(), theme.get()]).toEqual(['', 'light'])
  })
})

it("drops also what an earlier version of the app has kept without listing it as the member's", async () => {
  localStorage.contacts = '["Ann"]'
  await setUpStorage(browserStore)
  const contacts = stored('contacts', 'personal')
  removePersonal()
  expect([contacts.get(), localStorage.contacts]).toEqual(['', undefined])
})

it('reads as empty what is absent and what is no JSON', async () => {
  localStorage.torn = '{"half":'
  await setUpStorage(browserStore)
  expect([stored('torn', 'kept').get(), stored('never', 'kept').get()]).toEqual(['', ''])
})

it('goes on with what it holds when the browser takes no more, and leaves nothing stale behind', async () => {
  const full = { page: '"old"' } as unknown as Storage
  Object.defineProperties(full, {
    setItem: {
      value: () => {
        throw new DOMException('full', 'QuotaExceededError')
      },
    },
    removeItem: { value: (name: string) => delete full[name] },
  })
  vi.stubGlobal('localStorage', full)
  await setUpStorage(browserStore)
  const page = stored<string>('page', 'kept')
  page.set('new')
  expect(page.get()).toBe('new')
  await setUpStorage(browserStore)
  expect(page.get()).toBe('')
  vi.unstubAllGlobals()
})

it("keeps the session token out of a phone's preferences, and from a new installation", async () => {
  await setUpStorage(phoneStore)
  stored('token', 'personal').set('abc')
  await setUpStorage(phoneStore)
  expect((await Preferences.keys()).keys).toEqual(['_personal'])
  await Preferences.clear()
  await setUpStorage(phoneStore)
  expect(stored('token', 'personal').get()).toBe('')
})
