import { isEmail } from '@/booking/form/is-email'
import { $t } from '@/locales'
import { labelled, phrase } from '@/locales/phrase'
import { hasPhoneRule, regPhone, withoutNationalZero } from '@/service/phone-rules'
import { ageOf } from '../driver/driver'
import type { Driver } from '../driver/service'
import type { RentalOffer, Renter } from './offer'

/** Error messages by field. */
export interface RentalFaults {
  driver?: string
  name?: string
  email?: string
  number?: string
  localNumber?: string
  flight?: string
}

/** Both of the supplier's limits are inclusive and may be missing. */
export const ageFault = (driver: Driver, { min, max }: RentalOffer['ages'] = {}) => {
  const age = ageOf(driver)
  if (age === undefined || (age >= Number(min || 0) && age <= Number(max || Infinity))) return
  return phrase($t('CARRENTAL_SUBMITORDER_JS1'), `${min ?? ''}~${max ?? ''}`)
}

const driverFault = (driver: Driver | undefined, { ages }: Pick<RentalOffer, 'ages'>, chinese: boolean) => {
  if (!driver) return $t('CARRENTAL_SUBMITORDER_JS2')
  if (chinese && !driver.chinese_name?.trim()) return labelled($t('CARRENTAL_EDITDRIVER_TEXT1'), $t('pleaseEnterName'))
  if (ageOf(driver) === undefined) return labelled($t('CARRENTAL_EDITDRIVER_TEXT4'), $t('pleaseSelect'))
  return ageFault(driver, ages)
}

/** Some countries have no rule for phone numbers. */
const isPhone = (number: string, code: string) =>
  !!code && (!hasPhoneRule(code) || regPhone(withoutNationalZero(number, code), code))

export const faultsIn = (
  { name, email, number, code, localNumber, localCode, flight }: Renter,
  driver: Driver | undefined,
  offer: Pick<RentalOffer, 'ages' | 'needsFlight'>,
  chinese: boolean,
): RentalFaults => {
  const faults: RentalFaults = { driver: driverFault(driver, offer, chinese) }
  if (!name.trim()) faults.name = $t('CARRENTAL_SUBMITORDER_JS3')
  if (!email.trim()) faults.email = $t('CARRENTAL_SUBMITORDER_JS4')
  else if (!isEmail(email.trim())) faults.email = $t('CARRENTAL_SUBMITORDER_JS7')
  if (!number) faults.number = $t('CARRENTAL_SUBMITORDER_JS5')
  else if (!isPhone(number, code)) faults.number = $t('CARRENTAL_SUBMITORDER_JS8')
  if (localNumber && !isPhone(localNumber, localCode)) faults.localNumber = $t('CARRENTAL_SUBMITORDER_JS9')
  if (offer.needsFlight && !flight.trim()) faults.flight = $t('CARRENTAL_SUBMITORDER_JS6')
  return faults
}
