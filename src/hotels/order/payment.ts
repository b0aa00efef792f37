import { systemInfo } from '@/locales/interface-settings'
import { languageCode } from '@/locales/languages'
import type { Flag } from '@/service/flags'
import type { Amount } from '@/service/money'
import { $mode } from '@/service/policies'
import { $classHeader, asks, ownAnswer } from '@/service/requests'
import { openId } from '@/service/open-id'
import type { Bill, Choice, Reply } from '@/booking/pay/pay-page'
import type { PaymentSecret, TradeKey } from '@/booking/pay/payment-secret'
import type { Consume } from '@/booking/pay/service'
import { sealedWith } from '@/booking/pay/trade-key'
import type { HotelAnswer } from '../service'

/** Hotels have a service of their own, and a request of their own to be paid by. */

export interface HotelOrder {
  order_id: string
  order_sn: string
  hotel_order_status: Flag
  hotel_name: string
  room_type_name: string
  /** Unix seconds. */
  booking_start_time: number
  booking_end_time: number
  /** Nights. */
  diff_number: number
  remaining_time: number
  total_amount: Amount
  /** What is paid online. */
  total_amount_online: Amount
}

interface HotelPayment {
  order_id: string
  payment_method: number
  payment_mode: string
  lan_type: string
  is_uniapp: 1
  use_balance: 0 | 1
  /** The rest of it only where a wallet pays. */
  use_qlm?: 0 | 1
  qlm_pwd?: string
  currency_code?: string
  extra_param?: { openid?: string; secret?: PaymentSecret }
}

export interface HotelPayData {
  third_party_consume_param?: { consume?: Consume }
  /** The bank wants to show a page. */
  pay_url?: string
}

export interface HotelPayCommands {
  HOTEL_ORDER_INFO: { sends: { lan_type: string }; answers: HotelAnswer<HotelOrder> }
  HOTEL_SECRET_TRADEKEY: { sends: { order_id: string }; answers: HotelAnswer<TradeKey> }
  HOTEL_PAYMENT: { sends: HotelPayment; answers: HotelAnswer<HotelPayData> }
}

export const askHotelPay = asks<HotelPayCommands>({
  HOTEL_ORDER_INFO: { data: {} },
  HOTEL_SECRET_TRADEKEY: { data: {} },
  HOTEL_PAYMENT: { data: {} },
})

const flag = (set: boolean) => (set ? 1 : 0)

const walletFields = ({ wallets, password = '' }: Choice, secret?: PaymentSecret): Partial<HotelPayment> => {
  if (!Object.keys(wallets).length) return { extra_param: { openid: openId.get(), secret } }
  const { currency } = systemInfo.get() || { currency: '' }
  return {
    use_qlm: flag('QLM' in wallets),
    qlm_pwd: password,
    currency_code: currency,
    ...(secret && { extra_param: { secret } }),
  }
}

const replyOf = ({ code, msg, data }: HotelAnswer<HotelPayData>): Reply => {
  if (Number(code) !== 1) return { refused: { wrongPassword: [3010, 30902].includes(Number(code)), reason: msg, code } }
  if (data?.pay_url) return { bankPage: data.pay_url }
  const consume = data?.third_party_consume_param?.consume
  return consume ? { consume } : { paid: true }
}

export const payHotel = async ({ orderId: order_id }: Bill, choice: Choice): Promise<Reply> => {
  const { method, wallets, card } = choice
  const made =
    method.string === 'ALLINPAY' && card && !('QLM' in wallets)
      ? await sealedWith(card, () => askHotelPay('HOTEL_SECRET_TRADEKEY', { order_id }))
      : { secret: undefined }
  if ('refused' in made) return made
  return replyOf(
    ownAnswer(
      await askHotelPay(
        'HOTEL_PAYMENT',
        {
          order_id,
          payment_method: method.code,
          payment_mode: $mode,
          lan_type: languageCode(),
          use_balance: flag('BALANCE' in wallets),
          ...walletFields(choice, made.secret),
          is_uniapp: 1,
        },
        { header: $classHeader() },
      ),
    ),
  )
}
