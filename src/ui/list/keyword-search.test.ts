import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { useKeywordSearch } from './keyword-search'
import type { ListPage } from './paged-list'

beforeEach(() => {
  vi.useFakeTimers()
})
afterEach(() => {
  vi.useRealTimers()
})

const begin = () => {
  const asked: string[] = []
  const answers: ((page: ListPage<string>) => void)[] = []
  const search = useKeywordSearch(
    (text: string) =>
      new Promise<ListPage<string>>(resolve => {
        asked.push(text)
        answers.push(resolve)
      }),
  )
  const type = async (text: string, wait: number) => {
    search.text = text
    await vi.advanceTimersByTimeAsync(wait)
  }
  const answer = async (index: number, ...rows: string[]) => {
    answers[index]!({ rows, more: false })
    await vi.advanceTimersByTimeAsync(0)
  }
  return { search, asked, type, answer }
}

it('waits for a pause in typing', async () => {
  const { search, asked, type } = begin()
  await type('S', 300)
  await type('Sa', 499)
  expect([asked, search.searched]).toEqual([[], ''])
  await vi.advanceTimersByTimeAsync(1)
  expect([asked, search.searched]).toEqual([['Sa'], 'Sa'])
})

it('searches without the space that keyboards add, but keeps it in the field', async () => {
  const { search, asked, type } = begin()
  await type('San', 500)
  await type('San ', 500)
  expect([asked, search.text]).toEqual([['San'], 'San '])
  await type('San Francisco ', 500)
  expect([asked, search.text]).toEqual([['San', 'San Francisco'], 'San Francisco '])
})

it('searches at once with searchFor, and not again after the pause', async () => {
  const { search, asked, type } = begin()
  await type('Sa', 100)
  search.searchFor('Sanya')
  await vi.advanceTimersByTimeAsync(1000)
  expect([asked, search.text, search.list.status]).toEqual([['Sanya'], 'Sanya', 'loading'])
  search.searchFor('')
  expect([search.searched, search.list.status]).toEqual(['', 'waiting'])
})

it('ignores results for an earlier text, also before the next search starts', async () => {
  const { search, asked, type, answer } = begin()
  await type('Sa', 500)
  await type('San', 100)
  await answer(0, 'Sapporo')
  expect(search.list.rows).toEqual([])
  await vi.advanceTimersByTimeAsync(400)
  await type('Sanya', 500)
  await answer(2, 'Sanya')
  await answer(1, 'San Francisco')
  expect([asked, search.list.rows]).toEqual([['Sa', 'San', 'Sanya'], ['Sanya']])
  await type('', 500)
  expect([asked.length, search.searched]).toEqual([3, ''])
})
