import { computed, shallowRef } from 'vue'
import { $t } from '@/locales'
import { chooseFrom } from '@/phone/notices'
import { redirectTo, usePage } from '@/phone/pages'
import type { Sends } from '@/service/requests'
import { showFaultOrSignIn } from '@/service/sign-in'
import { useRecord } from '@/ui/list/record'
import { useSubmit } from '@/ui/submit'
import { invoicesPages, type InvoicedQuery } from './pages'
import { askInvoices, changeInvoices, type BillingContent, type InvoiceCommands, type InvoiceRow } from './service'

export const ordersIn = ({ invoice_index_id }: InvoicedQuery) => (invoice_index_id ?? '').split(',').filter(Boolean)

/** The kind of service named on the invoice, chosen from the service's list. */
export const useBillingContent = (invoice_type: 2 | 3) => {
  const contents = useRecord(() => askInvoices('OPEN_CONTENT', { invoice_type }))
  const chosen = shallowRef<BillingContent>()
  const choose = async () => {
    const fault = contents.record ? undefined : await contents.load()
    if (fault !== undefined) return showFaultOrSignIn(fault)
    const offered = contents.record ?? []
    const index = await chooseFrom(
      offered.map(({ content }) => content),
      $t('Pleaseselectthebillingcontent'),
    )
    chosen.value = offered[index] ?? chosen.value
  }
  return { content: computed(() => chosen.value), choose }
}

type Fields = Sends<InvoiceCommands, 'INVOICE_ADD'>

/** Sends a request, and replaces the form with its detail page. */
export const useRequest = (onSent?: () => void) => {
  const { isOnTop, query } = usePage<InvoicedQuery>()
  const send = changeInvoices('INVOICE_ADD', { id: query.invoice_index_id })
  return useSubmit(async (fields: Fields) => {
    const answer = await send(fields)
    if (!answer) return
    onSent?.()
    const { invoice_type } = fields
    const id = answer.id || (answer.entry as InvoiceRow | undefined)?.id
    if (!isOnTop()) return
    if (id) redirectTo(invoicesPages.invoiceDetail, { id, invoice_type })
    else redirectTo(invoicesPages.invoices)
  })
}
