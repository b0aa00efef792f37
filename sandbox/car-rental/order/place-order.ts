import type { Driver } from '@/car-rental/driver/service'
import { ageOf } from '@/car-rental/driver/driver'
import type { ChinaOrderRequest, InternationalOrderRequest } from '@/car-rental/service'
import { keepOrder } from '../../booking/order'
import { reasons } from '../../booking/words'
import type { Arrived, Caller } from '../../commands'
import type { Member } from '../../members'
import { tradedCurrency } from '../../money'
import { sayIn, type Words } from '../../words'
import { canBeCancelled, costOf } from '../cost'
import { driversOf, licenceId } from '../drivers'
import { accepts, offerNamed, type CarOffer } from '../offers'
import { isExpired, minute } from '../searches'
import { rentalReasons } from '../words'
import { isSamePrice, type Entered, type RentedCar } from './rented'

interface OrderRequest {
  reference: string
  price: string
  currency: string
  driver: string
  entered: Entered
  chinese: boolean
}

/** Only international suppliers accept the licence type "other". */
const takesLicence = ({ supplier }: CarOffer, { drivers_license_type }: Driver) =>
  supplier.international || licenceId(drivers_license_type) !== 4

const faultOfDriver = (offer: CarOffer, driver?: Driver): Words | undefined => {
  if (!driver) return rentalReasons.noDriver
  if (!accepts(offer.supplier, ageOf(driver) ?? 0)) return rentalReasons.age
  return takesLicence(offer, driver) ? undefined : rentalReasons.licence
}

const keep = (offer: CarOffer, { currency, entered, chinese }: OrderRequest, member: Member) => {
  const made = Date.now()
  const cost = costOf(offer, currency)
  const { begin, end } = offer.search
  const begins = +new Date(`${begin.date}T${begin.time}`)
  return keepOrder<RentedCar>({
    member,
    vertical: 'rental',
    made,
    payUntil: Math.min(made + 60 * minute, begins),
    begins,
    ends: +new Date(`${end.date}T${end.time}`),
    currency,
    total: cost.total,
    price: chinese ? cost.online : cost.total,
    cancelTerms: canBeCancelled(offer) ? 'FREE_CANCEL' : 'REFUSE_CANCEL',
    spent: { points: 0 },
    earns: 0,
    answers: { name: () => offer.model.name },
    chinese,
    offer,
    cost,
    entered,
  })
}

/** Places an order if the supplier accepts it. After a refusal with code 4000 or `succeed` 2, the user can fix the form. */
const take = (request: OrderRequest, member: Member, { language }: Caller) => {
  const refusal = (reason: Words, succeed = 0, code = 0) => ({
    succeed,
    reason: sayIn(language)(reason),
    data: { code },
  })
  const offer = offerNamed(request.reference)
  if (!offer || isExpired(offer.search)) return refusal(rentalReasons.expired)
  if (!isSamePrice(costOf(offer, request.currency).total, request.price)) return refusal(rentalReasons.dearer)
  const { name, email, phone } = request.entered
  if (![name, email, phone].every(text => text?.trim())) return refusal(reasons.contact, 2)
  const fault = faultOfDriver(
    offer,
    driversOf(member).find(({ id }) => String(id) === request.driver),
  )
  if (fault) return refusal(fault, 0, 4000)
  return { succeed: 1, data: { order_sn: keep(offer, request, member).sn } }
}

const numberOf = (code: string, number: string) => (number ? `+${code.replace(/\D/g, '')} ${number}` : '')

export const takeQuote = (sent: Arrived<InternationalOrderRequest>, member: Member, caller: Caller) =>
  take(
    {
      reference: sent.book_reference,
      price: sent.total_price as string,
      currency: tradedCurrency(sent.currency),
      driver: String(sent.driver_id),
      entered: {
        name: sent.full_name,
        email: sent.email,
        phone: numberOf(sent.telephone_area_code, sent.telephone_no),
        local: numberOf(sent.mobile_local_area_code, sent.mobile_local),
        flight: sent.flight_no,
        remark: sent.remark,
      },
      chinese: false,
    },
    member,
    caller,
  )

export const takePackage = (sent: Arrived<ChinaOrderRequest>, member: Member, caller: Caller) => {
  const { contact, clid, id, bid } = sent
  return take(
    {
      reference: [clid, id, bid].join('_'),
      price: sent.totalAmount as string,
      currency: 'CNY',
      driver: String(sent.driver_id),
      entered: {
        name: contact.name,
        email: contact.email,
        phone: numberOf(contact.phoneCode, contact.phone),
        local: numberOf(contact.localPhoneCode, contact.localPhone),
        flight: contact.flightNo,
        remark: sent.demand,
      },
      chinese: true,
    },
    member,
    caller,
  )
}
