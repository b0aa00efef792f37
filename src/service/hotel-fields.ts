import { systemInfo } from '@/locales/interface-settings'
import { languageCode } from '@/locales/languages'

/** The language and the currency, by the names that the hotel API has for them. */
export interface HotelFields {
  lan_type: string
  currency_code: string
}
export const hotelFields = (): HotelFields => ({
  lan_type: languageCode(),
  currency_code: (systemInfo.get() || { currency: '' }).currency ?? '',
})
