import { showFaultOrSignIn } from '@/service/sign-in'
import type { PagedRows } from './paged-list'

/** Refreshes a list. If that fails, keeps the rows and shows the reason. */
export const refreshOrShowFault = async <Row>(list: PagedRows<Row>) => {
  const fault = await list.refresh()
  if (fault !== undefined && list.rows.length) void showFaultOrSignIn(fault)
}
