import { computed, toRefs } from 'vue'
import { useFormEntries } from '@/booking/form/form-entries'
import { useOrdering } from '@/booking/order/use-ordering'
import { $t } from '@/locales'
import { readAmount } from '@/locales/amounts'
import { priceFor } from '@/service/money'
import type { PurchaseQuery } from '../pages'
import type { PurchasePreview } from '../service'
import { recallContact, rememberContact } from './contact'
import { purchaseForm } from './purchase-form'

/** The state of the order form, and its submission. */
export const usePurchase = (
  { id: membership, price_id: plan, currency_code }: PurchaseQuery,
  preview: () => PurchasePreview,
  refused: () => void,
) => {
  const code = currency_code || 'CNY'
  const bounds = computed(() => {
    const min = readAmount(preview().min_quantity) || 1
    return { min, max: Math.max(min, readAmount(preview().max_quantity) || 100) }
  })
  const { quantity } = toRefs(useFormEntries(() => ({ quantity: bounds.value.min }), plan))
  const { contact, remarks } = toRefs(useFormEntries(() => ({ contact: recallContact(), remarks: '' })))

  /** Undefined without a price: then nothing can be ordered. */
  const sum = computed(() => {
    const amount = priceFor(quantity.value, preview().show_price)
    return amount > 0 ? { code, amount } : undefined
  })

  const { faults, book } = useOrdering(purchaseForm, {
    faults: () => ({
      name: !contact.value.contact_name.trim() && $t('pleaseEnterContactName'),
      number: !contact.value.contact_phone.trim() && $t('pleaseEnterContactNumber'),
    }),
    isPriced: () => !!sum.value,
    wish: () => ({
      membership,
      plan,
      title: preview().title,
      quantity: quantity.value,
      total: sum.value!.amount,
      contact: { ...contact.value },
      remarks: remarks.value,
      payMode: preview().pay_mode,
    }),
    remember: () => rememberContact({ ...contact.value }),
    refused,
    price: () => sum.value,
  })
  return { bounds, quantity, contact, remarks, faults, code, sum, buy: book }
}
