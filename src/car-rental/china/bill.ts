import type { Valuation } from './service'

/** How a package's price comes about. */
export const billOf = ({ currency, detail, priceInclude }: Valuation) => ({
  lines: detail.list.map(({ name, sum }) => ({ label: name, money: { code: currency, amount: sum } })),
  included: priceInclude,
  tips: detail.tips,
})
