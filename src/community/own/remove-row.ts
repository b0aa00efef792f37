import { $t } from '@/locales'
import { showToast } from '@/phone/notices'
import type { Outcome } from '@/service/requests'
import type { PagedRows } from '@/ui/list/paged-list'
import { withLoading } from '@/ui/submit'

interface Removable<Row> extends Pick<PagedRows<Row>, 'rows'> {
  remove: (row: Row) => void
}

/** Removes a row from its list once the service has deleted it. */
export const removeRow = async <Row>(
  list: Removable<Row>,
  row: Row,
  remove: (row: Row, index: number) => Promise<Outcome | undefined>,
) => {
  if (!(await withLoading(remove(row, list.rows.indexOf(row))))) return
  list.remove(row)
  showToast($t('delSucced'))
}
