import { ref, watch } from 'vue'
import { stored } from '@/phone/storage'
import { is } from '@/service/flags'
import { noDetails, summaryOf, taxNumberFor, typedTitle, withTitle, type MoreInfo } from './invoice-fields'
import type { Company, InvoiceTitle } from './service'

interface Recipient {
  rise_name: string
  invoice_num: string
  email: string
  /** Missing where an earlier version of the app stored it. */
  invoice_rise?: 1 | 2
}

const lastRecipient = stored<Recipient>('_data_invoice', 'personal', { rise_name: '', invoice_num: '', email: '' })
const lastDetails = stored<Partial<MoreInfo>>('_more_invoice', 'personal', {})

/** The recipient of a new invoice: at first the one that was chosen or sent last, always with its own details. */
export const useRecipient = () => {
  const { invoice_rise = 1, ...last } = lastRecipient.get() || { rise_name: '', invoice_num: '', email: '' }
  /** 1 for a company, 2 for a person. */
  const kind = ref(invoice_rise)
  const typed = ref(last)
  const more = ref<MoreInfo>({ ...noDetails, ...(lastDetails.get() || {}) })

  /** The tax number of the company that the details belong to. Empty if they were entered first. */
  let owner = taxNumberFor(kind.value, last.invoice_num)
  const noteOwner = () => {
    if (kind.value === 1) owner = taxNumberFor(1, typed.value.invoice_num)
  }
  const fill = (title: Partial<InvoiceTitle>) => {
    Object.assign(typed.value, typedTitle(title))
    more.value = withTitle(more.value, title)
    noteOwner()
  }

  const nameAndNumber = () => typed.value.rise_name + typed.value.invoice_num
  /** Name and number of the default title, if it has filled the form. */
  let suggested = ''
  /** Fills an empty form with the default one of the member's saved titles. */
  const suggest = (titles: InvoiceTitle[]) => {
    const title = titles.find(({ is_default }) => is(is_default, 1))
    if (!title || nameAndNumber() || summaryOf({ ...more.value, remarks: '' })) return
    fill(title)
    suggested = nameAndNumber()
  }

  /** The details of the other kind, in case the user switches back. */
  let others = noDetails
  watch(kind, () => {
    // The other kind has a default title of its own.
    if (suggested && suggested === nameAndNumber()) fill({})
    const before = more.value
    more.value = withTitle(before, others)
    others = before
  })

  const remember = () => {
    suggested = ''
    noteOwner()
    lastRecipient.set({ ...typed.value, invoice_rise: kind.value })
    lastDetails.set(more.value)
  }
  const take = (title: Partial<InvoiceTitle>) => {
    fill(title)
    remember()
  }
  const takeCompany = ({ nsrmc: rise_name, nsrsbh: invoice_num }: Company) =>
    take({ ...(owner && owner !== String(invoice_num) ? {} : more.value), rise_name, invoice_num })
  const setMore = (entered: MoreInfo) => {
    more.value = entered
    remember()
  }
  return { kind, typed, more, suggest, take, takeCompany, setMore, remember }
}
