import { expect, it } from 'vitest'
import { regular } from '@/service/shapes'
import { countedPage } from './counted'

const ten = Array.from({ length: 10 }, (_, place) => place)

it.each([
  ['a full page with more behind it', { data: ten, filter: { count: '25' } }, 2, true],
  ['the last full page', { data: ten, filter: { count: 20 } }, 2, false],
  ['a short page', { succeed: 1, data: [1], filter: { count: 25 } }, 3, false],
  ['a page of a list that is not counted', { succeed: 1, data: ten }, 1, true],
])('reads %s', (_, answer, page, more) => {
  expect(countedPage<number>(answer, page)).toEqual({ rows: answer.data, more, sent: answer.data.length })
})

it('counts rows that cannot be read', () => {
  const answer = regular({ data: [...ten.slice(1).map(id => ({ id })), null] }, { data: [{}] })
  expect(countedPage(answer as object, 1)).toMatchObject({ more: true, sent: 10 })
})

it('tells an empty list from none', () => {
  expect(countedPage({ filter: { count: 0 } }, 1)).toEqual({ rows: [], more: false, sent: 0 })
  expect(countedPage({ succeed: 0, reason: 'Sign in first', data: [] }, 1)).toEqual({ refused: 'Sign in first' })
  expect(countedPage({}, 1)).toEqual({ refused: '' })
})
