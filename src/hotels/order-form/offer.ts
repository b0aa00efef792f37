import { computed } from 'vue'
import { useFormStatus } from '@/booking/form/form-status'
import { readAmount } from '@/locales/amounts'
import { askMemberFinance, type MemberFinance } from '@/service/finance'
import { is } from '@/service/flags'
import type { Amount } from '@/service/money'
import { useRecord } from '@/ui/list/record'
import { askHotelOrder, type HotelWallet } from '../order/service'
import type { BookedPlanQuery } from '../pages'
import { roomPriceRequest, type RoomPrice } from './room-price'

/** The price of the plan, and the member's balance, points and coupons. */
export interface StayOffer {
  price: RoomPrice
  /** Undefined if the prepaid card can't be used. */
  cardBalance?: Amount
  finance?: MemberFinance
}

const balanceOf = ({ qlm }: HotelWallet) =>
  is(qlm.is_open_up, 1) && readAmount(qlm.balance) > 0 ? qlm.balance : undefined

/** The member's balances reload on each appearance, since other pages change them. */
export const useStayOffer = (query: BookedPlanQuery) => {
  const price = useRecord(() => askHotelOrder('HOTEL_ROOM_PRICE', roomPriceRequest(query), { id: 1 }))
  const wallet = useRecord(() => askHotelOrder('USER_WALLET', {}), { reloadOnShow: true })
  const finance = useRecord(() => askMemberFinance('2'), { reloadOnShow: true })
  const offer = computed(
    (): StayOffer | undefined =>
      price.record && {
        price: price.record,
        cardBalance: wallet.record && balanceOf(wallet.record),
        finance: finance.record,
      },
  )
  return { price, status: useFormStatus(price, wallet, finance), offer }
}
