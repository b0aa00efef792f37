import { systemInfo } from '@/locales/interface-settings'
import { languageCode } from '@/locales/languages'

/** The suppliers do not count in these. */
const uncounted = ['', 'CNY', 'RUB', 'MOP', 'TRY']
const languages: Partial<Record<string, string>> = { 2: 'jp', 7: 'de', 8: 'fr', 9: 'es' }

/** What prices are asked for in, and the language of what comes with them. */
export const getLangAndCurrency = () => {
  const { currency } = systemInfo.get() || { currency: '' }
  return {
    lang: languages[languageCode()] ?? 'en',
    return_currency: uncounted.includes(currency) ? 'USD' : currency,
  }
}
