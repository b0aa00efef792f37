import { languageCode } from '@/locales/languages'
import { $mode } from '@/service/policies'
import { createAsk, requireServiceAnswer } from '@/service/requests'
import { openId } from '@/service/open-id'
import type { Bill, Choice, Reply } from '@/booking/pay/pay-page'
import type { PaymentSecret, TradeKey } from '@/booking/pay/payment-secret'
import { isFilled, type Consume } from '@/booking/pay/service'
import { foreignCardIn, sealedWith } from '@/booking/pay/trade-key'
import { hotelFields, type HotelAnswer } from '../service'

/** Hotel orders are paid with a command of their own. */

interface HotelPayment {
  order_id: string
  /** Empty if the prepaid card pays everything. */
  payment_method: number | ''
  payment_mode: string
  lan_type: string
  is_uniapp?: 1
  use_balance: 0 | 1
  /** `use_qlm` to `language` are only sent if a wallet pays. */
  use_qlm?: 0 | 1
  qlm_pwd?: string
  currency_code?: string
  language?: string
  extra_param?: { openid?: string; secret?: PaymentSecret }
}

export interface HotelPayData {
  third_party_consume_param?: { consume?: Consume }
}

export interface HotelPayCommands {
  HOTEL_SECRET_TRADEKEY: { sends: { order_id: string }; answers: HotelAnswer<TradeKey> }
  HOTEL_PAYMENT: { sends: HotelPayment; answers: HotelAnswer<HotelPayData> }
}

const askHotelPay = createAsk<HotelPayCommands>({
  HOTEL_SECRET_TRADEKEY: { data: {} },
  HOTEL_PAYMENT: { data: {} },
})

const flag = (set: boolean) => (set ? 1 : 0)

const settings = () => ({ ...hotelFields(), language: languageCode() })

const walletFields = ({ wallets, password = '' }: Choice, secret?: PaymentSecret): Partial<HotelPayment> => {
  if (!Object.keys(wallets).length) return { extra_param: { openid: openId.get(), secret } }
  return {
    use_qlm: flag('QLM' in wallets),
    qlm_pwd: password,
    ...settings(),
    ...(secret && { extra_param: { secret } }),
  }
}

const replyOf = ({ code, msg, data }: HotelAnswer<HotelPayData>): Reply => {
  if (Number(code) !== 1) return { refused: { wrongPassword: [3010, 30902].includes(Number(code)), reason: msg, code } }
  const consume = data?.third_party_consume_param?.consume
  return isFilled(consume) ? { consume } : { paid: true }
}

/** Without the default fields, which would add a currency that the user hasn't agreed to pay in. */
const pay = async (fields: HotelPayment): Promise<Reply> => {
  return replyOf(requireServiceAnswer(await askHotelPay('HOTEL_PAYMENT', fields)))
}

/** Pays the whole order from the prepaid card at the discounted price, which only the booking form offers. */
export const payHotelByCard = ({ orderId: order_id }: Bill, { password = '' }: Choice) =>
  pay({
    ...settings(),
    order_id,
    payment_method: '',
    payment_mode: $mode,
    use_balance: 0,
    use_qlm: 1,
    qlm_pwd: password,
  })

export const payHotel = async ({ orderId: order_id }: Bill, choice: Choice): Promise<Reply> => {
  const { method, wallets } = choice
  const made = await sealedWith(foreignCardIn(choice), choice, () => askHotelPay('HOTEL_SECRET_TRADEKEY', { order_id }))
  if ('refused' in made) return made
  return pay({
    order_id,
    payment_method: method.code,
    payment_mode: $mode,
    lan_type: languageCode(),
    use_balance: flag('BALANCE' in wallets),
    ...walletFields(choice, made.secret),
    is_uniapp: 1,
  })
}
