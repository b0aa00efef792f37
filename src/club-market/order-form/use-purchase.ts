import { computed, reactive, ref } from 'vue'
import { useOrdering } from '@/booking/order/use-ordering'
import { $t } from '@/locales'
import { bringIntoView } from '@/phone/layout'
import { priceFor } from '@/service/money'
import { tellReason } from '@/service/sign-in'
import { asMember } from '../member-gate'
import type { PurchaseQuery } from '../pages'
import type { PurchasePreview } from '../service'
import { recallContact, rememberContact } from './contact'
import { purchaseForm } from './purchase-form'

/** An order of memberships while it is filled in, and the way to send it. */
export const usePurchase = (
  { id: membership, price_id: plan, currency_code }: PurchaseQuery,
  preview: () => PurchasePreview,
  refused: () => void,
) => {
  const code = currency_code || 'CNY'
  const bounds = computed(() => {
    const min = Number(preview().min_quantity) || 1
    return { min, max: Math.max(min, Number(preview().max_quantity) || 100) }
  })
  const quantity = ref(bounds.value.min)
  const contact = reactive(recallContact())
  const remarks = ref('')

  /** Nothing while there is no price: then nothing can be ordered. */
  const sum = computed(() => {
    const amount = priceFor(quantity.value, preview().show_price)
    return amount > 0 ? { code, amount } : undefined
  })

  /** Somebody has tried to go on: what is missing is marked until it is there. */
  const tried = ref(false)
  const faults = computed(() => ({
    name: tried.value && !contact.contact_name.trim() ? $t('pleaseEnterContactName') : undefined,
    number: tried.value && !contact.contact_phone.trim() ? $t('pleaseEnterContactNumber') : undefined,
  }))

  const send = useOrdering(purchaseForm, {
    refused: ({ reason }) => {
      refused()
      return tellReason(reason || $t('systemError'))
    },
  })
  const buy = () => {
    tried.value = true
    if (faults.value.name || faults.value.number) return bringIntoView('.gap')
    if (!sum.value) return
    rememberContact({ ...contact })
    const { title } = preview()
    const wanted = { membership, plan, title, quantity: quantity.value, total: sum.value.amount }
    return asMember(() => send({ ...wanted, contact: { ...contact }, remarks: remarks.value }))
  }
  return { bounds, quantity, contact, remarks, faults, code, sum, buy }
}
