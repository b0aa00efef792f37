import { $t } from '@/locales'
import { askModal, showToast } from '@/phone/notices'
import { withLoading } from '@/ui/submit'
import { changeInvoices, type InvoiceTitle } from './service'

/** Asks for confirmation and removes a saved invoice title. Returns whether it was removed. */
export const removeTitle = async ({ invoice_id, rise_name }: Pick<InvoiceTitle, 'invoice_id' | 'rise_name'>) => {
  if (!(await askModal({ content: $t('deleteRecipient').replace('~', () => rise_name) }))) return false
  const removed = !!(await withLoading(changeInvoices('DEL_INVOICE_RECORDS', { id: invoice_id })({ invoice_id })))
  if (removed) showToast($t('delSucced'))
  return removed
}
