import { computed, shallowRef } from 'vue'
import { $t } from '@/locales'
import { chooseFrom } from '@/phone/notices'
import { redirectTo, usePage } from '@/phone/pages'
import { is } from '@/service/flags'
import { granted } from '@/service/granted'
import { noAnswer, type AnswerTo, type Sends } from '@/service/requests'
import { tellReason } from '@/service/sign-in'
import { useRecord } from '@/ui/list/record'
import { useSubmit } from '@/ui/submit'
import { invoicesPages, type InvoicedQuery } from './pages'
import { askInvoices, type BillingContent, type InvoiceCommands } from './service'

/** The numbers of the orders that a form is about. */
export const ordersIn = ({ invoice_index_id }: InvoicedQuery) => (invoice_index_id ?? '').split(',').filter(Boolean)

/** What the paper says was sold: one of the service's own texts. */
export const useBillingContent = (invoice_type: 2 | 3) => {
  const contents = useRecord(() => askInvoices('OPEN_CONTENT', { invoice_type }))
  const chosen = shallowRef<BillingContent>()
  const choose = async () => {
    const fault = contents.record ? undefined : await contents.load()
    if (fault !== undefined) return tellReason(fault)
    const offered = contents.record ?? []
    const place = await chooseFrom(
      offered.map(({ content }) => content),
      $t('Pleaseselectthebillingcontent'),
    )
    chosen.value = offered[place] ?? chosen.value
  }
  return { content: computed(() => chosen.value), choose }
}

type Fields = Sends<InvoiceCommands, 'INVOICE_ADD'>

/** Nothing where the service does not tell. */
const askRequests = async () => {
  const { succeed, data } = await askInvoices('INVOICE_LIST', {})
  return succeed ? data : undefined
}

/** After a silence the list tells what became of a request: one more than before is the one that was sent. */
const useSending = () => {
  const before = askRequests().catch(noAnswer)
  let unclear = false
  const findSent = async ({ invoice_type }: Fields) => {
    const [known, now] = await Promise.all([before, askRequests().catch(noAnswer)])
    const sent = known && now?.find(row => is(row.invoice_type, invoice_type) && !known.some(({ id }) => id === row.id))
    return sent && { status: 1, id: sent.id }
  }
  return async (fields: Fields): Promise<AnswerTo<InvoiceCommands, 'INVOICE_ADD'> | undefined> => {
    const sent = unclear && (await findSent(fields))
    if (sent) return sent
    const answer = await askInvoices('INVOICE_ADD', fields).catch(noAnswer)
    unclear = !answer
    return answer ?? findSent(fields)
  }
}

/** Sends a request, and opens it in place of its form. */
export const useRequest = (made?: () => void) => {
  const { isOnTop } = usePage()
  const send = useSending()
  return useSubmit(async (fields: Fields) => {
    const answer = await granted(send(fields))
    if (!answer) return
    made?.()
    const { invoice_type } = fields
    if (isOnTop()) redirectTo(invoicesPages.invoiceDetail, { id: answer.id, invoice_type })
  })
}
