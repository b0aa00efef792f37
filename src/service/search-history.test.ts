import { beforeEach, expect, it } from 'vitest'
import { addSearch, searchHistory, type PastSearch } from './search-history'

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
