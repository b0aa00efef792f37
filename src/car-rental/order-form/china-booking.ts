import type { Made } from '@/booking/order/ordering'
import { $t } from '@/locales'
import { openPage } from '@/phone/pages'
import { hasId } from '@/service/id'
import { succeeded, type Answer, hasRecord } from '@/service/requests'
import { withTimeout } from '@/service/with-timeout'
import { billOf } from '../china/bill'
import { momentTexts } from '../china/search-periods'
import { packageCar } from '../china/package-car'
import { askChina, type Extra, type PackageBase, type PackageKey, type Valuation } from '../china/service'
import { ageOf } from '../driver/driver'
import { askDrivers, type LicenceType } from '../driver/service'
import { policyTerms } from '../rental-terms'
import { carRentalPages } from '../pages'
import { handoverAt } from '../rental'
import { askCarRental, type ChinaOrderRequest } from '../service'
import { chineseOrders, orderResult } from './shared-orders'
import { totalOf, type BookingChannel, type RentalOffer, type RentalWish } from './offer'

interface FoundPackage {
  base: PackageBase
  price: Valuation
  extras: Extra[]
}

/** In milliseconds. */
const patience = 5000
/** Parts that the form works without, so it doesn't wait long for them. */
const loadOptional = async (key: PackageKey) => {
  const [extras, rules] = await Promise.all([
    withTimeout(askChina('ZUCHEPACKAGEADDITIONAL', key), patience),
    withTimeout(askChina('ZUCHEPOLICY', key), patience),
  ])
  return {
    extras: extras && succeeded(extras) ? extras.data : { list: [] },
    terms: rules && succeeded(rules) ? rules.data.policy : [],
  }
}
type OptionalParts = Awaited<ReturnType<typeof loadOptional>>

/** Child seats and navigation, which the summary names. */
const mainExtras = ['zzc_7', 'zzc_8', 'zzc_9']

const extrasOf = (
  { title, topTips, subTitle, list }: OptionalParts['extras'],
  price: Valuation,
): RentalOffer['extras'] => ({
  title,
  hint: [
    $t('availableServices'),
    list
      .filter(({ id }) => hasId(mainExtras, id))
      .map(({ name }) => name)
      .join(' · '),
  ].join(' '),
  unit: `/ ${$t('day', 1)}`,
  tip: topTips,
  note: subTitle,
  days: Number(price.days) || 1,
  list: list.map(({ id, name, currency, priceUnit, maxCount }) => ({
    id,
    name,
    price: { code: currency || price.arrayPayCurrency, amount: priceUnit },
    maxCount: Number(maxCount) || 0,
  })),
})

const offerOf = (
  { clid }: PackageKey,
  base: PackageBase,
  price: Valuation,
  { extras, terms }: OptionalParts,
): RentalOffer<FoundPackage> => {
  const { pickup, dropoff } = base.travel
  const moments = momentTexts(base.travel, clid)
  return {
    rental: {
      car: packageCar(base.car),
      from: handoverAt({ dateTime: moments.pickUp, place: pickup?.pickupCn }),
      to: handoverAt({ dateTime: moments.dropOff, place: dropoff?.dropoffCn }),
      days: Number(price.days) || 1,
    },
    total: totalOf(price.currency, price.amountPay),
    bill: billOf(price),
    extras: extrasOf(extras, price),
    terms: policyTerms(terms),
    sent: { base, price, extras: extras.list },
  }
}

const orderRequest = (
  { key, offer, driver, renter, counts }: RentalWish<PackageKey, FoundPackage>,
  license: LicenceType['id'],
): ChinaOrderRequest => ({
  ...key,
  partnerPaymentCode: 'homezuchePartner',
  totalAmount: offer.sent.price.amountPay,
  onlinePayAmount: offer.sent.price.onlinePay,
  driver: {
    firstName: driver.surname,
    lastName: driver.first_name,
    name: driver.chinese_name,
    birth: driver.date_of_birth,
    age: ageOf(driver)!,
    license,
  },
  contact: {
    userTitle: renter.title === 'Mr' ? 'male' : 'female',
    name: renter.name.trim(),
    phoneCode: renter.code,
    phone: renter.number,
    localPhoneCode: renter.localCode && `+${renter.localCode}`,
    localPhone: renter.localNumber,
    email: renter.email.trim(),
    flightNo: renter.flight.trim(),
  },
  demand: renter.remark.trim(),
  extras: offer.sent.extras.map(({ id }, index) => ({ id, count: counts[index] ?? 0 })).filter(({ count }) => count),
  driver_id: driver.id,
  goods_info: offer.sent.base,
})

/** A driver's licence type is saved as text, which is unknown after a change of language. */
export const unknownLicence = 'licence'

const make = async (wish: RentalWish<PackageKey, FoundPackage>): Promise<Made> => {
  const types = await askDrivers('DRIVERLICENSE', {})
  if (!succeeded(types)) return { refused: { reason: types.reason, code: types.code } }
  const licence = types.data.find(({ content }) => content === wish.driver.drivers_license_type)
  if (!licence) return { refused: { code: unknownLicence } }
  const sent = orderRequest(wish, licence.id)
  return orderResult(await askCarRental('ZUCHECREATEORDER', sent))
}

export const chinaBooking: BookingChannel<PackageKey, FoundPackage> = {
  load: async ({ clid, id, bid }): Promise<Answer<RentalOffer<FoundPackage>>> => {
    const key = { clid, id, bid }
    const [base, price, more] = await Promise.all([
      askChina('ZUCHEPACKAGEBASEINFO', key),
      askChina('ZUCHEVALUATION', key),
      loadOptional(key),
    ])
    const refused = [base, price].find(answer => !hasRecord(answer))
    return { ...(refused ?? base), data: refused ? (undefined as never) : offerOf(key, base.data, price.data, more) }
  },
  form: { ...chineseOrders, request: wish => orderRequest(wish, ''), make },
  chinese: true,
  openTerms: ({ bid, id, clid }) => openPage(carRentalPages.agreementChina, { bid, id, clid }),
  addDriver: ({ bid, id, clid }) => openPage(carRentalPages.driverFormChina, { bid, id, clid }),
  editDriver: (driver, index) => openPage(carRentalPages.driverFormChina, { index, item: JSON.stringify(driver) }),
}
