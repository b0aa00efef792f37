import type { Id } from '@/service/id'
import { readAmount } from '@/locales/amounts'
import type { Amount } from '@/service/money'

/** A holiday of any kind in a list; prices are in CNY. */
export interface FoundHoliday {
  id: Id
  combo_type: string
  img: string
  tag_id?: Id
  trip_label_name_arr: string[]
  title: string
  vice_title: string
  play_ball_price?: Amount
  price?: Amount
}

/** Per guest, in whole yuan unless `exact`; 0 if priced on request. */
export const guestPrice = ({ combo_type, play_ball_price, price }: Omit<FoundHoliday, 'id'>, exact = false) => {
  const read = (amount?: Amount) => Math.max(0, (exact ? Number : Math.trunc)(readAmount(amount) || 0))
  return read(play_ball_price) || (combo_type === 'TRAVEL' ? 0 : read(price))
}

const badges = { 2: 'recommended', 3: 'preferential', 4: 'SellLikeHotCakes' } as const

export const badgeOf = ({ tag_id }: Pick<FoundHoliday, 'tag_id'>) => badges[Number(tag_id) as keyof typeof badges]

/** Unpriced holidays come last in both directions. */
export const byPrice = (holidays: FoundHoliday[], descending: boolean) => {
  const sign = descending ? -1 : 1
  return [...holidays].sort((one, other) => {
    const [a, b] = [guestPrice(one), guestPrice(other)]
    return a && b ? (a - b) * sign : Number(!a) - Number(!b)
  })
}
