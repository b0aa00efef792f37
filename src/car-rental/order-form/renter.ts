import { hasCarCode, recallRenter } from '@/booking/form/car-contact'
import { useFormEntries } from '@/booking/form/form-entries'
import { askCountries } from '@/pickers/countries/countries'
import { withoutNationalZero } from '@/service/phone-rules'
import { noAnswer } from '@/service/requests'
import { chosenPickUp } from '../international/places'
import { driverCountry } from '../search/rental-search'
import type { Renter } from './offer'

/** As they are dialled from abroad. */
export const withFullNumbers = (renter: Renter): Renter => ({
  ...renter,
  number: withoutNationalZero(renter.number, renter.code),
  localNumber: withoutNationalZero(renter.localNumber, renter.localCode),
})

/**
 * The renter's contact details from the last booking. Dialling codes that were never chosen default to those of the
 * driver's country and of the pick-up place, unless a number has been entered.
 */
export const useRenter = (): Renter => {
  const renter = useFormEntries((): Renter => ({ ...recallRenter(), title: 'Mr', flight: '', remark: '' }))
  const { code, localCode } = renter
  const suggest = async () => {
    const answer = await askCountries().catch(noAnswer)
    const codeOf = (country?: string) =>
      answer?.data?.phone_code_list.findLast(({ country_code }) => country && country_code === country)?.phone_code
    if (!hasCarCode() && renter.code === code && !renter.number) renter.code = codeOf(driverCountry.get()) ?? code
    if (!renter.localNumber && renter.localCode === localCode)
      renter.localCode = codeOf((chosenPickUp.get() || undefined)?.region_code) ?? localCode
  }
  void suggest()
  return renter
}
