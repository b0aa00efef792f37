import { expect, it } from 'vitest'
import type { Answer } from '@/service/requests'
import { normalize } from '@/service/shapes'
import { countedPage } from './counted'

const ten = Array.from({ length: 10 }, (_, index) => index)

it.each([
  ['a full page with more behind it', { succeed: 1, data: ten, filter: { count: '25' } }, 2, true],
  ['the last full page', { succeed: 1, data: ten, filter: { count: 20 } }, 2, false],
  ['a short page', { succeed: 1, data: [1], filter: { count: 25 } }, 3, false],
  ['a full page of a list whose number is unreadable', { succeed: 1, data: ten, filter: { count: '' } }, 1, true],
  ['a page of a list that is not counted', { succeed: 1, data: ten }, 1, true],
])('reads %s', (_, answer, page, more) => {
  expect(countedPage<number>(answer, page)).toMatchObject({ rows: answer.data, more, sent: answer.data.length })
})

it('counts unreadable rows', () => {
  const answer = normalize({ succeed: 1, data: [...ten.slice(1).map(id => ({ id })), null] }, { data: [{}] })
  expect(countedPage(answer as Answer<object[]>, 1)).toMatchObject({ more: true, sent: 10 })
})
