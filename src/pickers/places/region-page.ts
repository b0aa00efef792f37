import type { Answer } from '@/service/requests'
import { pageOf, type ListPage } from '@/ui/list/paged-list'

/** The service doesn't always report success for these lists, so any rows count as success. */
export const regionPage = <Row>(answer: Answer<Row[]>): ListPage<Row> =>
  answer.data?.length ? { rows: answer.data, more: false } : pageOf(answer, ({ data }) => data)
