import { topPage } from '@/phone/pages'
import { showFaultOrSignIn } from '@/service/sign-in'
import type { PagedRows } from './paged-list'

/**
 * Refreshes the first page of a list, or all that are loaded. If that fails, keeps the rows and shows the reason, unless
 * the user has opened another page meanwhile.
 */
export const refreshOrShowFault = async <Row>(list: PagedRows<Row>, whole = false) => {
  const page = topPage.value
  const fault = await list.refresh(whole)
  if (fault !== undefined && list.rows.length && topPage.value === page) void showFaultOrSignIn(fault)
}
