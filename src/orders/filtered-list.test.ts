/*
 * Checks how a filtered list drives the paged list beneath it.
 */
import { expect, it, vi } from 'vitest'
import { usePagedList, type ListPage } from '@/ui/list/paged-list'
import { useFilteredList } from './filtered-list'

const pages = [['paid', 'paid'], ['paid'], ['due', 'paid'], ['paid']]

it('loads pages until a row matches, continues after a refused page, and is empty if no row matches', async () => {
  const asked: number[] = []
  const load = async (page: number): Promise<ListPage<string>> => {
    asked.push(page)
    // The second request is refused whatever page it asks for, so repeating page 2 succeeds.
    return asked.length === 2 ? { refused: 'Too many at once' } : { rows: pages[page - 1]!, more: page < pages.length }
  }
  const due = useFilteredList(usePagedList({ load }), row => row === 'due')
  await vi.waitFor(() => expect(due).toMatchObject({ status: 'failed', fault: 'Too many at once' }))
  void due.reload()
  expect(due.status).toBe('loading')
  await vi.waitFor(() => expect(due).toMatchObject({ status: 'full', rows: ['due'], more: true }))
  // Page 1 has no match, page 2 is refused and then repeated, and page 3 has the 'due' row, so
  // page 4 is never requested.
  expect(asked).toEqual([1, 2, 2, 3])

  const lost = useFilteredList(usePagedList({ load }), row => row === 'lost')
  await vi.waitFor(() => expect(lost).toMatchObject({ status: 'empty', rows: [] }))
})
