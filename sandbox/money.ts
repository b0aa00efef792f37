/** Exchange rates to CNY. */
const worth: Record<string, number> = {
  CNY: 1,
  JPY: 0.048,
  HKD: 0.915,
  USD: 7.15,
  KRW: 0.0052,
  EUR: 7.8,
  THB: 0.2,
  SGD: 5.5,
  MYR: 1.6,
  TWD: 0.22,
  AUD: 4.7,
  GBP: 9.2,
  VND: 0.00028,
  IDR: 0.00044,
  PHP: 0.125,
  TRY: 0.18,
  CAD: 5.2,
  NZD: 4.3,
  AED: 1.95,
  MAD: 0.72,
  ZAR: 0.4,
  MUR: 0.155,
}

/** Unknown currencies get prices in CNY. */
export const tradedCurrency = (code: string) => (code in worth ? code : 'CNY')

/** Currencies with small units, such as JPY, have no fractions. */
const rounded = (amount: number, currency: string) =>
  worth[currency]! < 0.3 ? Math.round(amount) : Math.round(amount * 10) / 10

export const convert = (amount: number, from: string, to: string) =>
  from === to ? amount : rounded((amount * worth[from]!) / worth[to]!, to)

/** A share of a price, rounded like a price. */
export const shareOf = (amount: number, share: number, currency: string) => rounded(amount * share, currency)
