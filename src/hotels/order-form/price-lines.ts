import { $t } from '@/locales'
import { yuanLine } from '../order/yuan-line'
import type { NewStay } from './new-stay'
import { nightCount } from './stay-texts'

/** The price per night, and the discounts. */
export const priceLines = ({ price, query, rooms, money }: Pick<NewStay, 'price' | 'query' | 'rooms' | 'money'>) => [
  {
    heading: `${nightCount(query.dayCount)}, ${$t('roomCount', rooms)}`,
    lines: price.price_list.map(({ booking_date_str, single_price_in_cny }) =>
      yuanLine(booking_date_str, single_price_in_cny, { times: rooms }),
    ),
  },
  {
    lines: [
      ...(money.coupon ? [yuanLine($t('coupons'), money.coupon, { taken: true })] : []),
      ...(money.card ? [yuanLine($t('qlmPreferential'), money.card, { taken: true })] : []),
      yuanLine($t('onlinePay'), money.due),
    ],
  },
]
