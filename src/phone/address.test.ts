/*
 * Checks that addresses survive writing and reading, and that relative paths and irregular queries
 * resolve.
 */
import { expect, it } from 'vitest'
import { readAddress, writeAddress } from './address'

it('keeps any character in values', () => {
  const query = { name: 'A&B = "50%" + 1?', link: 'https://a.example/?b=%20&c=2#d', place: '海口', none: '' }
  expect(readAddress(writeAddress('pagesX/y', query))).toEqual({ path: 'pagesX/y', query })
})

// From `pagesC/hotel/index`, `..` drops `hotel` and leaves `pagesC`. A plus sign stays a plus, and
// only the first "?" and "=" separate.
it.each([
  ['pagesB/a/index?id=7', { path: 'pagesB/a/index', query: { id: '7' } }],
  ['../map/index?name=a+b', { path: 'pagesC/map/index', query: { name: 'a+b' } }],
  ['./detail', { path: 'pagesC/hotel/detail', query: {} }],
  ['/x?rate=50%&from=a?b=c&flag', { path: 'x', query: { rate: '50%', from: 'a?b=c', flag: '' } }],
])('reads %s relative to another page', (text, address) =>
  expect(readAddress(text, 'pagesC/hotel/index')).toEqual(address),
)
