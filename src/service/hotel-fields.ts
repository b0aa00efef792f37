import { currencyCode } from '@/locales/interface-settings'
import { languageCode } from '@/locales/languages'

/** Language and currency, as the hotel API names them. */
export interface HotelFields {
  lan_type: string
  currency_code: string
}
export const hotelFields = (): HotelFields => ({
  lan_type: languageCode(),
  currency_code: currencyCode(),
})
