import { showFaultOrSignIn } from '@/service/sign-in'
import type { PagedRows } from './paged-list'

/** Asks for a list anew. Where none comes the old one stays, and the person hears why. */
export const refreshOrShowFault = async <Row>(list: PagedRows<Row>) => {
  const fault = await list.refresh()
  if (fault !== undefined && list.rows.length) void showFaultOrSignIn(fault)
}
