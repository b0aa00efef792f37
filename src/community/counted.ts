import type { Answer } from '@/service/requests'
import { rowsSent } from '@/service/shapes'
import { pageOf } from '@/ui/list/paged-list'

/** The community's lists come in tens, and say how many rows there are in all. */
export interface Counted<Row> extends Answer<Row[]> {
  filter: { count: number | string }
}
export const pageSize = 10

/** Page `page` of such a list, each row as `show` makes it. */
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
