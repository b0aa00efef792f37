import { showFaultOrSignIn } from '@/service/sign-in'
import type { PagedRows } from './paged-list'

/** Refreshes the first page of a list, or all that are loaded. If that fails, keeps the rows and shows the reason. */
export const refreshOrShowFault = async <Row>(list: PagedRows<Row>, whole = false) => {
  const fault = await list.refresh(whole)
  if (fault !== undefined && list.rows.length) void showFaultOrSignIn(fault)
}
