import { hundredths } from '@/service/money'
import { dice } from '../pictures/pen.mjs'
import { convert } from '../money'
import type { Words } from '../words'
import { includedIn, type CarOffer } from './offers'
import { minute } from './searches'
import { extras } from './words'

/** What a rented car costs: for the lists, for its page, for the booking form and for orders. */

export interface CostLine {
  name: Words
  sum: number
}

const aCar: Words = [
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
const elsewhere: Words = [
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
const young: Words = [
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

/** From January. */
const months = [1, 1, 0.95, 1, 1, 1.1, 1.25, 1.25, 1, 0.95, 0.9, 1.1]

/** Some cars become dearer while people think about them. */
const rise = ({ search, model, supplier }: CarOffer) =>
  Date.now() > search.asked + 15 * minute && dice(`rise ${model.id} ${supplier.id}`).chance(0.1) ? 1.05 : 1

const aDayIn = (offer: CarOffer, currency: string) => {
  const { model, supplier, search } = offer
  const month = months[Number(search.begin.date.slice(5, 7)) - 1] ?? 1
  const longer = search.days >= 7 ? 0.9 : 1
  return convert(Math.round(model.price * supplier.worth * month * longer * rise(offer)), 'CNY', currency)
}

/** In the currency of the search, unless another one is asked for. In the Chinese channel, a return elsewhere is paid at the desk. */
export const costOf = (offer: CarOffer, currency = offer.search.currency) => {
  const { search } = offer
  const { days } = search
  const aDay = aDayIn(offer, currency)
  const inAll = (price: number) => (hundredths(price) * days) / 100
  const lines: CostLine[] = [{ name: aCar, sum: inAll(aDay) }]
  const atTheDesk = search.from === search.to ? 0 : convert(240, 'CNY', currency)
  if (atTheDesk) lines.push({ name: elsewhere, sum: atTheDesk })
  if (Number(search.age) < 25) lines.push({ name: young, sum: inAll(convert(60, 'CNY', currency)) })
  const total = lines.reduce((sum, line) => sum + hundredths(line.sum), 0) / 100
  return { currency, days, aDay, lines, total, online: (hundredths(total) - hundredths(atTheDesk)) / 100 }
}

/** What can be had at the store, priced for a day in the money that is used there. */
export const extrasOf = ({ from }: CarOffer) => {
  const { currency } = from.place.town.country
  return extras.map(({ price, ...extra }) => ({ ...extra, currency, aDay: convert(price, 'CNY', currency) }))
}

/** Until the pick-up, or not at all. */
export const canBeCancelled = (offer: CarOffer) => includedIn(offer).includes('cancel')
