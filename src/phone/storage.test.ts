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
    const values = [true, 1, '1', '', 0, { list: [1, 2] }]
    const keys = values.map((value, position) => stored<unknown>(`key${position}`, 'kept', value!))
    keys.forEach((key, position) => key.set(values[position]))
    await setUpStorage(store)
    expect(keys.map(key => key.get())).toStrictEqual(values)
    keys[0]!.remove()
    await setUpStorage(store)
    expect(keys[0]!.get()).toBe('')
  })

  it('drops what belongs to the member when their session ends, also the keys of pages that never opened', async () => {
    const [token, theme] = [stored('token', 'personal', ''), stored('theme', 'kept', '')]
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
  const contacts = stored('contacts', 'personal', [''])
  removePersonal()
  expect([contacts.get(), localStorage.contacts]).toEqual(['', undefined])
})

it.each<[string, string | undefined]>([
  ['what is absent', undefined],
  ['what is no JSON', '[{"name":'],
  ['a record in place of a list', '{}'],
  ['a list with a row that lacks its name', '[{"name":"Ann"},{"age":3}]'],
  ['a list with nothing for a row', '[null]'],
])('reads as empty %s', async (_, text) => {
  if (text) localStorage.friends = text
  await setUpStorage(browserStore)
  expect(stored<{ name: string; age?: number }[]>('friends', 'kept', [{ name: '' }]).get()).toBe('')
})

it("stores what is the member's although the list of such keys is damaged", async () => {
  localStorage._personal = '{}'
  await setUpStorage(browserStore)
  const token = stored('token', 'personal', '')
  token.set('abc')
  expect(token.get()).toBe('abc')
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
  const page = stored<string>('page', 'kept', '')
  page.set('new')
  expect(page.get()).toBe('new')
  await setUpStorage(browserStore)
  expect(page.get()).toBe('')
  vi.unstubAllGlobals()
})

it("keeps the session token out of a phone's preferences, and from a new installation", async () => {
  await setUpStorage(phoneStore)
  stored('token', 'personal', '').set('abc')
  await setUpStorage(phoneStore)
  expect((await Preferences.keys()).keys).toEqual(['_personal'])
  await Preferences.clear()
  await setUpStorage(phoneStore)
  expect(stored('token', 'personal', '').get()).toBe('')
})
