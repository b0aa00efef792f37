import { hundredths } from '@/service/money'
import { seededRandom } from '../random.mjs'
import { convert } from '../money'
import type { Words } from '../words'
import { includedIn, type CarOffer } from './offers'
import { minute } from './searches'
import { extras } from './words'

/** The price of a rental car, in lists, on its page, in the booking form and in orders. */

interface CostLine {
  name: Words
  sum: number
}

const rentalFee: Words = [
  'Car',
  '车辆租金',
  'Auto',
  '車両料金',
  '차량 요금',
  'ค่าเช่ารถ',
  'Voiture',
  'Coche',
  'Bil',
  'Auto',
  'Xe',
  'Kereta',
  'Mobil',
]
const oneWayFee: Words = [
  'Return at another place',
  '异地还车费',
  'Rückgabe an einem anderen Ort',
  '乗り捨て料金',
  '편도 반납 요금',
  'ค่าคืนรถต่างสถานที่',
  'Retour dans un autre lieu',
  'Devolución en otro lugar',
  'Återlämning på annan plats',
  'Inleveren op een andere plek',
  'Trả xe ở nơi khác',
  'Pemulangan di tempat lain',
  'Pengembalian di tempat lain',
]
const youngDriverFee: Words = [
  'Young driver',
  '年轻驾驶人附加费',
  'Junger Fahrer',
  '若年運転者料金',
  '젊은 운전자 요금',
  'ค่าธรรมเนียมคนขับอายุน้อย',
  'Jeune conducteur',
  'Conductor joven',
  'Ung förare',
  'Jonge bestuurder',
  'Tài xế trẻ',
  'Pemandu muda',
  'Pengemudi muda',
]

/** Price factors, from January on. */
const monthFactors = [1, 1, 0.95, 1, 1, 1.1, 1.25, 1.25, 1, 0.95, 0.9, 1.1]

/** Some cars get more expensive 15 minutes after the search. */
const rise = ({ search, model, supplier }: CarOffer) =>
  Date.now() > search.searchedAt + 15 * minute && seededRandom(`rise ${model.id} ${supplier.id}`).chance(0.1) ? 1.05 : 1

const dailyPriceIn = (offer: CarOffer, currency: string) => {
  const { model, supplier, search } = offer
  const month = monthFactors[Number(search.begin.date.slice(5, 7)) - 1] ?? 1
  const weekFactor = search.days >= 7 ? 0.9 : 1
  return convert(Math.round(model.price * supplier.priceFactor * month * weekFactor * rise(offer)), 'CNY', currency)
}

/** In the currency of the search by default. In the Chinese channel, the one-way fee is paid at the desk. */
export const costOf = (offer: CarOffer, currency = offer.search.currency) => {
  const { search } = offer
  const { days } = search
  const dailyPrice = dailyPriceIn(offer, currency)
  const forAllDays = (price: number) => (hundredths(price) * days) / 100
  const lines: CostLine[] = [{ name: rentalFee, sum: forAllDays(dailyPrice) }]
  const atTheDesk = search.from === search.to ? 0 : convert(240, 'CNY', currency)
  if (atTheDesk) lines.push({ name: oneWayFee, sum: atTheDesk })
  if (Number(search.age) < 25) lines.push({ name: youngDriverFee, sum: forAllDays(convert(60, 'CNY', currency)) })
  const total = lines.reduce((sum, line) => sum + hundredths(line.sum), 0) / 100
  return { currency, days, dailyPrice, lines, total, online: (hundredths(total) - hundredths(atTheDesk)) / 100 }
}

/** Extras that are paid at the store, with their price per day in the local currency. */
export const extrasOf = ({ from }: CarOffer) => {
  const { currency } = from.place.town.country
  return extras.map(({ price, ...extra }) => ({ ...extra, currency, dailyPrice: convert(price, 'CNY', currency) }))
}

/** Either free until the pick-up, or not possible. */
export const canBeCancelled = (offer: CarOffer) => includedIn(offer).includes('cancel')
