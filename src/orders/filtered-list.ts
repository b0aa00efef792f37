import { computed, watch } from 'vue'
import type { PagedRows } from '@/ui/list/paged-list'

/** The rows of a list that match a filter. Loads further pages until one matches or the list ends. */
export const useFilteredList = <Row>(list: PagedRows<Row>, matches: (row: Row) => boolean): PagedRows<Row> => {
  const rows = computed(() => list.rows.filter(matches))
  const isMissing = computed(() => !rows.value.length && list.more && !list.pending && list.fault === undefined)
  watch(isMissing, missing => {
    if (missing) void list.next()
  })

  const status = computed(() => {
    if (rows.value.length || list.status !== 'full') return list.status
    if (list.fault !== undefined) return 'failed'
    return list.more ? 'loading' : 'empty'
  })
  return {
    get rows() {
      return rows.value
    },
    get status() {
      return status.value
    },
    get more() {
      return list.more
    },
    get pending() {
      return list.pending
    },
    get fault() {
      return list.fault
    },
    next: list.next,
    /** Continues with the page that failed. */
    reload: async () => {
      await (list.rows.length ? list.next() : list.reload())
    },
    refresh: list.refresh,
  }
}
