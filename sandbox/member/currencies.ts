import { languages } from '@/locales/languages'
import type { Currency } from '@/member/service'
import type { Caller } from '../commands'

const codes = ['CNY', 'JPY', 'HKD', 'USD', 'KRW', 'EUR', 'THB', 'SGD', 'MYR', 'TWD', 'AUD', 'GBP']

export const currenciesIn = (language: string): Currency[] => {
  const names = new Intl.DisplayNames(languages[Number(language) - 1]?.html ?? 'en', { type: 'currency' })
  return codes.map(symbol => ({ name: names.of(symbol)!, symbol }))
}

/** The currency of each member's account. */
const chosen = new Map<string, string>()
export const forgetCurrencies = () => chosen.clear()

/** Returns the account's currency afterwards. It stays the same if the wish is empty or not offered. */
export const changeCurrency = ({ token }: Caller, wish: string) => {
  if (token && codes.includes(wish)) chosen.set(token, wish)
  return chosen.get(token) ?? 'CNY'
}
