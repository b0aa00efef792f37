import { succeeded, type Answer } from '@/service/requests'
import { rowsSent } from '@/service/shapes'
import { pageOf } from '@/ui/list/paged-list'

/** The community's lists come in tens, and say how many rows there are in all. */
export interface Counted<Row> extends Answer<Row[]> {
  filter: { count: number | string }
}
export const pageSize = 10

type Sent<Row> = Partial<Counted<Row>>

/** Not all of these lists say that they have come: then it is enough that they are there. */
const hasCome = <Row>(answer: Sent<Row>) =>
  succeeded(answer) || !!answer.data?.length || (answer.succeed === undefined && !!(answer.data ?? answer.filter))

/** Page `page` of such a list, each row as `show` makes it. */
export const countedPage = <Row, Shown = Row>(
  answer: Sent<Row>,
  page: number,
  show: (rows: Row[]) => Shown[] = rows => rows as unknown as Shown[],
  size = pageSize,
) => {
  const rows = answer.data ?? []
  const sent = rowsSent(rows)
  const found = pageOf(
    hasCome(answer) ? { succeed: 1 } : answer,
    () => show(rows),
    () => sent >= size && !(page * size >= Number(answer.filter?.count)),
  )
  return 'refused' in found ? found : { ...found, sent }
}
