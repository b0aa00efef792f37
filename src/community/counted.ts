import type { Answer } from '@/service/requests'
import { rowsSent } from '@/service/shapes'
import { pageOf } from '@/ui/list/paged-list'

/** The community's lists have ten rows per page and a total count. */
export interface Counted<Row> extends Answer<Row[]> {
  filter: { count: number | string }
}
export const pageSize = 10

/** Reads a page of such a list. `show` converts the rows. */
export const countedPage = <Row, Shown = Row>(
  answer: Answer<Row[]> & Partial<Counted<Row>>,
  page: number,
  show: (rows: Row[]) => Shown[] = rows => rows as unknown as Shown[],
  size = pageSize,
) => {
  const sent = rowsSent(answer.data ?? [])
  const count = Number(answer.filter?.count) || undefined
  const found = pageOf(
    answer,
    ({ data }) => show(data),
    () => sent >= size && !(count && page * size >= count),
  )
  return 'refused' in found ? found : { ...found, sent, count }
}
