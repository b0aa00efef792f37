import type { Answer } from '@/service/requests'
import { pageOf, type ListPage } from '@/ui/list/paged-list'

/** The service does not always say that these lists succeeded: what is there counts. */
export const regionsIn = <Row>(answer: Answer<Row[]>): ListPage<Row> =>
  answer.data?.length ? { rows: answer.data, more: false } : pageOf(answer, ({ data }) => data)
