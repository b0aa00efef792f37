import { beforeEach, expect, it } from 'vitest'
import { NoAnswerError } from '@/service/requests'
import { usePagedList, type ListPage } from './paged-list'

/** A service that responds on demand. */
let asked: { page: number; answer: (page: ListPage<string>) => Promise<void>; silence: () => Promise<void> }[]
const load = (page: number) =>
  new Promise<ListPage<string>>((resolve, reject) => {
    const settled = () =>
      new Promise<void>(done => {
        setTimeout(done)
      })
    asked.push({
      page,
      answer: answer => (resolve(answer), settled()),
      silence: () => (reject(new NoAnswerError()), settled()),
    })
  })
beforeEach(() => {
  asked = []
})

it('loads one page after another, up to the last', async () => {
  const list = usePagedList({ load, first: 0 })
  expect(list.status).toBe('loading')
  void list.next()
  await asked[0]!.answer({ rows: ['a', 'b'], more: true })
  void list.next()
  void list.next()
  await asked[1]!.answer({ rows: ['c'], more: false })
  void list.next()
  expect(asked.map(({ page }) => page)).toEqual([0, 1])
  expect(list).toMatchObject({ status: 'full', rows: ['a', 'b', 'c'], more: false })
})

it('requests a missing page again, and keeps the loaded rows', async () => {
  const list = usePagedList({ load })
  await asked[0]!.silence()
  expect(list).toMatchObject({ status: 'failed', fault: '' })
  void list.reload()
  await asked[1]!.answer({ rows: ['a'], more: true })
  void list.next()
  await asked[2]!.answer({ refused: 'Too many at once' })
  expect(list).toMatchObject({ status: 'full', fault: 'Too many at once', rows: ['a'] })
  void list.next()
  expect(list.fault).toBeUndefined()
  await asked[3]!.answer({ rows: ['b'], more: false })
  expect(asked.map(({ page }) => page)).toEqual([1, 1, 2, 2])
  expect(list.rows).toEqual(['a', 'b'])
})

it('retries the first or next page by itself once another list gets a response', async () => {
  const [courses, hotels] = [usePagedList({ load }), usePagedList({ load })]
  await asked[0]!.silence()
  await asked[1]!.answer({ rows: ['a'], more: true })
  void hotels.next()
  await asked[2]!.silence()
  void courses.reload()
  await asked[3]!.answer({ rows: ['b'], more: false })
  await asked[4]!.answer({ rows: ['c'], more: false })
  expect(asked.map(({ page }) => page)).toEqual([1, 1, 2, 1, 2])
  expect([courses.rows, hotels.rows]).toEqual([['b'], ['a', 'c']])
})

it('ignores late responses to an earlier query', async () => {
  const list = usePagedList({ load })
  void list.reload()
  await asked[1]!.silence()
  await asked[0]!.answer({ rows: ['old'], more: true })
  expect(list).toMatchObject({ status: 'failed', rows: [], more: false })
})

it('keeps the rows while it refreshes, and after a refusal', async () => {
  const list = usePagedList({ load })
  await asked[0]!.answer({ rows: ['a'], more: true })
  const refused = list.refresh()
  expect(list.status).toBe('full')
  await asked[1]!.answer({ refused: 'Not now' })
  expect(await refused).toBe('Not now')
  expect(list).toMatchObject({ rows: ['a'], more: true, fault: undefined })
  void list.refresh()
  await asked[2]!.answer({ rows: [], more: true })
  expect(list).toMatchObject({ status: 'empty', more: false })
})

it('refreshes all loaded pages', async () => {
  const list = usePagedList({ load })
  await asked[0]!.answer({ rows: ['a'], more: true })
  void list.next()
  await asked[1]!.answer({ rows: ['b'], more: true })
  void list.refresh(true)
  await asked[2]!.answer({ rows: ['A'], more: true })
  expect(list.rows).toEqual(['a', 'b'])
  await asked[3]!.answer({ rows: ['B'], more: true })
  void list.next()
  expect(list.rows).toEqual(['A', 'B'])
  expect(asked.map(({ page }) => page)).toEqual([1, 2, 1, 2, 3])
})

it('skips a page without valid rows', async () => {
  const list = usePagedList({ load })
  await asked[0]!.answer({ rows: [], more: true, sent: 10 })
  expect(list.status).toBe('loading')
  await asked[1]!.answer({ rows: ['a'], more: true, sent: 10 })
  expect(list).toMatchObject({ status: 'full', rows: ['a'], more: true })
  expect(asked).toHaveLength(2)
})

it('reloads rows without ids when the total changes between two pages', async () => {
  const list = usePagedList({ load })
  await asked[0]!.answer({ rows: ['c', 'b'], more: true, count: 3 })
  void list.next()
  await asked[1]!.answer({ rows: ['b', 'a'], more: false, count: 4 })
  expect(list.rows).toEqual(['c', 'b'])
  await asked[2]!.answer({ rows: ['d', 'c'], more: true, count: 4 })
  await asked[3]!.answer({ rows: ['b', 'a'], more: false, count: 4 })
  expect(list.rows).toEqual(['d', 'c', 'b', 'a'])
})

it('loads nothing until the first query', () => {
  expect(usePagedList({ load, manual: true }).status).toBe('waiting')
  expect(asked).toEqual([])
})

it('neither skips nor repeats rows when the list changes', async () => {
  const list = usePagedList({ load, idOf: row => row })
  await asked[0]!.answer({ rows: ['a', 'b'], more: true })
  void list.next()
  await asked[1]!.answer({ rows: ['c', 'd'], more: true })
  list.remove('a')
  list.add('own')
  void list.next()
  await asked[2]!.answer({ rows: ['d', 'e'], more: true })
  void list.next()
  await asked[3]!.answer({ rows: ['f'], more: false })
  expect(asked.map(({ page }) => page)).toEqual([1, 2, 2, 3])
  expect(list.rows).toEqual(['own', 'b', 'c', 'd', 'e', 'f'])
})
