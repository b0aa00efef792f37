import { hasCarCode, recallRenter } from '@/booking/form/car-contact'
import { useTyped } from '@/booking/form/typed'
import { askCountries } from '@/pickers/countries/countries'
import { noAnswer } from '@/service/requests'
import { chosenPickUp } from '../international/places'
import { driverCountry } from '../search/rental-search'
import type { Renter } from './offer'

/**
 * Whoever books, as they were the last time. Who has chosen no dialling codes gets that of the driver's country, and that
 * of the place where the car is; a code that a number stands behind is left alone.
 */
export const useRenter = (): Renter => {
  const renter = useTyped((): Renter => ({ ...recallRenter(), title: 'Mr', flight: '', remark: '' }))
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
