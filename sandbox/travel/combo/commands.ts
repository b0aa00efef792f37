/*
 * Shows a combo and takes orders for it. Both commands look the sale up by ID and refuse with the
 * same reason if there is none. An order is checked first and only then kept, with a total
 * calculated from the sale's own price, so the quantity is the only part of the request that
 * affects the amount.
 */
import type { ComboCommands, ComboRequest } from '@/travel/combo/service'
import { keepOrder } from '../../booking/order'
import { reasons } from '../../booking/words'
import { forMembers, refuse, type Answers, type Arrived } from '../../commands'
import type { Member } from '../../members'
import { sayIn, type Words } from '../../words'
import { flashSales, skiSales, type FlashSale } from '../catalogue'
import { holidayReasons } from '../order/reasons'
import { travelOrderAnswers } from '../order/row'
import { comboRecord, minQuantity, usableDays } from './record'

/**
 * Searches sales only, so other holidays can't be ordered as combos. IDs are compared as text:
 * "012" doesn't find 12.
 */
const saleOf = (id: string) => [...flashSales, ...skiSales].find(sale => String(sale.id) === id)

const maxQuantity = 100

const faultOf = (
  sale: FlashSale,
  { quantity, linker_name, tel, area_code }: Arrived<ComboRequest>,
): Words | undefined => {
  const count = Number(quantity)
  // An empty quantity counts as 0 and a word as NaN, so both are refused, as is a single one of a
  // combo sold in pairs.
  if (!Number.isInteger(count) || count < minQuantity(sale) || count > maxQuantity) return holidayReasons.quantity
  if (!linker_name || !tel || !area_code) return reasons.contact
}

/**
 * In milliseconds: 9 minutes and 59 seconds.
 */
const timeToPay = 599_000

/**
 * Expects a request that `faultOf` has accepted, since it converts the quantity without checking
 * it.
 */
const book = (sale: FlashSale, request: Arrived<ComboRequest>, member: Member) => {
  const price = sale.price * Number(request.quantity)
  const { begins, ends } = usableDays()
  return keepOrder({
    member,
    vertical: 'combo',
    made: Date.now(),
    payUntil: Date.now() + timeToPay,
    begins: begins.getTime(),
    ends: ends.getTime(),
    currency: 'CNY',
    total: price,
    price,
    cancelTerms: 'REFUSE_CANCEL',
    spent: { points: 0 },
    earns: 0,
    answers: travelOrderAnswers(sale, {
      people: Number(request.quantity),
      name: request.linker_name,
      phone: `+${request.area_code} ${request.tel}`,
      remark: request.order_remark,
    }),
  })
}

export const combos: Answers<ComboCommands> = {
  COMBO_DETAIL: ({ combo_id }, { language }) => {
    const say = sayIn(language)
    const sale = saleOf(combo_id)
    return sale ? { succeed: 1, data: comboRecord(sale, say) } : refuse(say(holidayReasons.gone))
  },
  COMBO_SUBMIT_ORDER: forMembers((request, member, { language }) => {
    const sale = saleOf(request.combo_id)
    // A missing sale counts as a fault too, which is why `sale!` holds in the next line.
    const fault = sale ? faultOf(sale, request) : holidayReasons.gone
    return fault ? refuse(sayIn(language)(fault)) : { succeed: 1, data: { order_id: book(sale!, request, member).id } }
  }),
}
