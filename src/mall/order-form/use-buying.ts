import { computed, ref } from 'vue'
import { useOrdering } from '@/booking/order/use-ordering'
import { tellRefusal } from '@/booking/pay/refusal'
import { $t } from '@/locales'
import { bringIntoView } from '@/phone/layout'
import { isKnownCode } from '@/service/tips'
import { asMember } from '../member-gate'
import { goodsForm, type GoodsWish } from './goods-form'
import { rememberRecipient, type RecipientEntries } from './recipient'

const asked = {
  name: 'pleaseEnterRecipien',
  phone: 'pleaseEnterPhone',
  region: 'pleaseSelectLocation',
  address: 'pleaseEnterAddressDetails',
} as const
type Asked = keyof typeof asked

/** From the tap on the button to the page where the order goes on. */
export const useBuying = (recipient: RecipientEntries, refused: () => void) => {
  /** Somebody has tried to go on: what is missing is marked until it is there. */
  const tried = ref(false)
  const missing = computed(() => (Object.keys(asked) as Asked[]).filter(field => !recipient[field].trim()))
  const faults = computed((): { [Field in Asked]?: string } =>
    tried.value ? Object.fromEntries(missing.value.map(field => [field, $t(asked[field])])) : {},
  )

  const send = useOrdering(goodsForm, {
    refused: refusal => {
      const isTold = refusal.reason || isKnownCode(refusal.code)
      tellRefusal(isTold ? refusal : { reason: $t('systemError') })
      refused()
    },
    made: () => rememberRecipient(recipient),
  })
  const buy = (goods: Omit<GoodsWish, 'recipient'>) => {
    tried.value = true
    if (missing.value.length) return bringIntoView('.gap')
    return asMember(() => send({ ...goods, recipient: { ...recipient } }))
  }
  return { faults, buy }
}
