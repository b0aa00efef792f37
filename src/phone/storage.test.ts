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

  it('returns stored values with their types after a restart', async () => {
    const values = [true, 1, '1', '', 0, { list: [1, 2] }]
    const keys = values.map((value, position) => stored<unknown>(`key${position}`, 'kept', value!))
    keys.forEach((key, position) => key.set(values[position]))
    await setUpStorage(store)
    expect(keys.map(key => key.get())).toStrictEqual(values)
    keys[0]!.remove()
    await setUpStorage(store)
    expect(keys[0]!.get()).toBe('')
  })

  it('removes personal keys when the session ends, including those of pages that never opened', async () => {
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

it('removes personal keys that an earlier version of the app stored without listing them', async () => {
  localStorage.contacts = '["Ann"]'
  await setUpStorage(browserStore)
  const contacts = stored('contacts', 'personal', [''])
  removePersonal()
  expect([contacts.get(), localStorage.contacts]).toEqual(['', undefined])
})

it.each<[string, string | undefined]>([
  ['a missing value', undefined],
  ['invalid JSON', '[{"name":'],
  ['an object instead of an array', '{}'],
  ['an array with an item without its name', '[{"name":"Ann"},{"age":3}]'],
  ['an array with null', '[null]'],
])('reads %s as empty', async (_, text) => {
  if (text) localStorage.friends = text
  await setUpStorage(browserStore)
  expect(stored<{ name: string; age?: number }[]>('friends', 'kept', [{ name: '' }]).get()).toBe('')
})

it('stores personal keys even if their list is damaged', async () => {
  localStorage._personal = '{}'
  await setUpStorage(browserStore)
  const token = stored('token', 'personal', '')
  token.set('abc')
  expect(token.get()).toBe('abc')
})

it("continues in memory when the browser's storage is full, and leaves no stale value there", async () => {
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

it("keeps the session token out of a phone's preferences, and removes it on a new installation", async () => {
  await setUpStorage(phoneStore)
  stored('token', 'personal', '').set('abc')
  await setUpStorage(phoneStore)
  expect((await Preferences.keys()).keys).toEqual(['_personal'])
  await Preferences.clear()
  await setUpStorage(phoneStore)
  expect(stored('token', 'personal', '').get()).toBe('')
})
