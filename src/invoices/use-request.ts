import { computed, shallowRef } from 'vue'
import { $t } from '@/locales'
import { chooseFrom } from '@/phone/notices'
import { redirectTo, usePage } from '@/phone/pages'
import { is } from '@/service/flags'
import { sameId } from '@/service/id'
import { successOrShowFault } from '@/service/success-or-fault'
import { noAnswer, succeeded, type AnswerTo, type Sends } from '@/service/requests'
import { showFaultOrSignIn } from '@/service/sign-in'
import { useRecord } from '@/ui/list/record'
import { useSubmit } from '@/ui/submit'
import { invoicesPages, type InvoicedQuery } from './pages'
import { askInvoices, type BillingContent, type InvoiceCommands } from './service'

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

/** Undefined if the service doesn't say. */
const loadRequests = async () => {
  const answer = await askInvoices('INVOICE_LIST', {})
  return succeeded(answer) ? answer.data : undefined
}

/** If a response is lost or has no id, looks in the list for a new request, so that none is sent twice. */
const useSending = () => {
  const before = loadRequests().catch(noAnswer)
  let lost = false
  const findSent = async ({ invoice_type }: Fields) => {
    const [earlier, now] = await Promise.all([before, loadRequests().catch(noAnswer)])
    const sent =
      earlier && now?.find(row => is(row.invoice_type, invoice_type) && !earlier.some(({ id }) => sameId(id, row.id)))
    return sent && { status: 1, id: sent.id }
  }
  return async (fields: Fields): Promise<AnswerTo<InvoiceCommands, 'INVOICE_ADD'> | undefined> => {
    const sent = lost && (await findSent(fields))
    if (sent) return sent
    const answer = await askInvoices('INVOICE_ADD', fields).catch(noAnswer)
    lost = !answer
    const isKnown = answer && (answer.id || !succeeded(answer))
    return isKnown ? answer : ((await findSent(fields)) ?? answer)
  }
}

/** Sends a request, and replaces the form with its detail page. */
export const useRequest = (onSent?: () => void) => {
  const { isOnTop } = usePage()
  const send = useSending()
  return useSubmit(async (fields: Fields) => {
    const answer = await successOrShowFault(send(fields))
    if (!answer) return
    onSent?.()
    const { invoice_type } = fields
    if (!isOnTop()) return
    if (answer.id) redirectTo(invoicesPages.invoiceDetail, { id: answer.id, invoice_type })
    else redirectTo(invoicesPages.invoices)
  })
}
