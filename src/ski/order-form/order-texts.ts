import { $t } from '@/locales'
import { amountText } from '@/locales/amounts'
import { labelled, phrase } from '@/locales/phrase'
import type { PriceLine } from '@/booking/form/price-line'
import type { Amount } from '@/service/money'
import type { PlanPreview } from '../service'
import type { NewOrder } from './new-order'

export const priceParts = ({ real_price }: PlanPreview, { code, count, money }: NewOrder) => {
  const line = (label: string, amount: Amount, more?: Partial<PriceLine>): PriceLine => ({
    label,
    money: { code, amount },
    ...more,
  })
  return [
    { lines: [line($t('unitPrice'), real_price, { times: count }), line($t('totalOrder'), money.total)] },
    {
      heading: $t('paymentMethod'),
      lines: [
        ...(money.coupon ? [line($t('coupons'), money.coupon, { taken: true })] : []),
        ...(money.points ? [line($t('integral'), money.points, { taken: true })] : []),
        line($t('onlinePay'), money.due),
      ],
    },
  ]
}

/** No points, or one of the steps. The last step can be worth more than the order. */
export const pointOptions = ({ steps, code, money }: NewOrder, held?: Amount) => [
  {
    value: '0',
    text: $t('COURSE_SUBMIT_ORDER_TEXT17'),
    note: labelled($t('currentIntegral'), amountText(held)),
  },
  ...steps.map(points => ({
    value: String(points),
    text: $t('usePoints', amountText(points)),
    note: `−${phrase(code, amountText(Math.min(points / 100, money.due + money.points)))}`,
  })),
]
