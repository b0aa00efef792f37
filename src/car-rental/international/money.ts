import { currencyCode } from '@/locales/interface-settings'
import { languageCode } from '@/locales/languages'

/** Suppliers don't support these currencies: prices are requested in USD instead. */
const unsupported = ['', 'CNY', 'RUB', 'MOP', 'TRY']
const languages: Partial<Record<string, string>> = { 2: 'jp', 7: 'de', 8: 'fr', 9: 'es' }

export const getLangAndCurrency = () => {
  const currency = currencyCode()
  return {
    lang: languages[languageCode()] ?? 'en',
    return_currency: unsupported.includes(currency) ? 'USD' : currency,
  }
}
