import { beforeEach, expect, it } from 'vitest'
import { setUpTexts } from '@/locales'
import { systemInfo } from '@/locales/interface-settings'
import { addSearch, searchedDays, searchHistory, shownDates, type PastSearch } from './search-history'

const search = (icon: PastSearch['icon'], name: string): PastSearch => ({ icon, name, url: `pages/${name}` })
const kept = () => (searchHistory.get() || []).map(({ icon, name }) => `${icon} ${name}`)

beforeEach(() => searchHistory.remove())

it('keeps the ten newest searches; a repeated one becomes the newest', () => {
  for (let count = 1; count <= 10; count++) addSearch(search('golf', `${count}`))
  addSearch(search('golf', '3'))
  expect(kept()).toHaveLength(10)
  expect(kept().at(-1)).toBe('golf 3')
  addSearch(search('hotel', '3'))
  expect(kept()).toEqual(['2', '4', '5', '6', '7', '8', '9', '10', '3'].map(name => `golf ${name}`).concat('hotel 3'))
})

it('shows the dates of a search in the current language, not in the one that it was made in', async () => {
  const speak = async (language: string) => {
    systemInfo.set({ language, currency: '', currency_val: '' })
    await setUpTexts()
  }
  await speak('1')
  const date = searchedDays(new Date(2027, 2, 4), new Date(2027, 2, 6))
  await speak('7')
  expect(shownDates({ ...search('hotel', 'Sanya'), date })).toBe('2027-03-04 (Do)~2027-03-06 (Sa)')
  expect(shownDates(search('golf', 'Sanya'))).toBe('')
})
