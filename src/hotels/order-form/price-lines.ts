import type { PriceLine } from '@/booking/form/price-line'
import { $t } from '@/locales'
import type { NewStay } from './new-stay'
import { nightCount, roomCount } from './stay-texts'

const inYuan = (label: string, amount: number | string, more?: Partial<PriceLine>): PriceLine => ({
  label,
  money: { code: 'CNY', amount },
  ...more,
})

/** What the nights cost, and what is taken off. */
export const priceLines = ({ price, query, rooms, money }: Pick<NewStay, 'price' | 'query' | 'rooms' | 'money'>) => [
  {
    heading: `${nightCount(query.dayCount)}, ${roomCount(rooms)}`,
    lines: price.price_list.map(({ booking_date_str, single_price_in_cny }) =>
      inYuan(booking_date_str, single_price_in_cny, { times: rooms }),
    ),
  },
  {
    lines: [
      ...(money.coupon ? [inYuan($t('coupons'), money.coupon, { taken: true })] : []),
      ...(money.card ? [inYuan($t('qlmPreferential'), money.card, { taken: true })] : []),
      inYuan($t('onlinePay'), money.due),
    ],
  },
]
