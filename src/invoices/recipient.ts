import { ref, watch } from 'vue'
import { stored } from '@/phone/storage'
import { noDetails, taxNumberFor, typedTitle, withTitle, type MoreInfo } from './invoice-fields'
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

  /** The details of the other kind, in case the user switches back. */
  let others = noDetails
  watch(kind, () => {
    const before = more.value
    more.value = withTitle(before, others)
    others = before
  })

  /** The tax number of the company that the details belong to. Empty if they were entered first. */
  let owner = taxNumberFor(kind.value, last.invoice_num)
  const remember = () => {
    if (kind.value === 1) owner = taxNumberFor(1, typed.value.invoice_num)
    lastRecipient.set({ ...typed.value, invoice_rise: kind.value })
    lastDetails.set(more.value)
  }
  const take = (title: Partial<InvoiceTitle>) => {
    Object.assign(typed.value, typedTitle(title))
    more.value = withTitle(more.value, title)
    remember()
  }
  const takeCompany = ({ nsrmc: rise_name, nsrsbh: invoice_num }: Company) =>
    take({ ...(owner && owner !== String(invoice_num) ? {} : more.value), rise_name, invoice_num })
  const setMore = (entered: MoreInfo) => {
    more.value = entered
    remember()
  }
  return { kind, typed, more, take, takeCompany, setMore, remember }
}
