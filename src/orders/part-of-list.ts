import { computed, watch } from 'vue'
import type { PagedRows } from '@/ui/list/paged-list'

/** Those rows of a list that belong together. It loads on until one of them is there, or the list has ended. */
export const usePartOf = <Row>(list: PagedRows<Row>, belongs: (row: Row) => boolean): PagedRows<Row> => {
  const rows = computed(() => list.rows.filter(belongs))
  const isSought = computed(() => !rows.value.length && list.more && !list.asking && list.fault === undefined)
  watch(isSought, sought => {
    if (sought) void list.next()
  })

  const face = computed(() => {
    if (rows.value.length || list.face !== 'full') return list.face
    if (list.fault !== undefined) return 'failed'
    return list.more ? 'loading' : 'empty'
  })
  return {
    get rows() {
      return rows.value
    },
    get face() {
      return face.value
    },
    get more() {
      return list.more
    },
    get asking() {
      return list.asking
    },
    get fault() {
      return list.fault
    },
    next: list.next,
    /** Where the search came to a halt, it goes on. */
    reload: async () => {
      await (list.rows.length ? list.next() : list.reload())
    },
    refresh: list.refresh,
  }
}
