import type { Valuation } from './service'

/** Price breakdown of a package. */
export const billOf = ({ currency, detail, priceInclude }: Valuation) => ({
  lines: detail.list.map(({ name, sum }) => ({ label: name, money: { code: currency, amount: sum } })),
  included: priceInclude,
  tips: detail.tips,
})
