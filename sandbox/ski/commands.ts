/*
 * Answers the requests about skiing, from browsing resorts to placing an order. A handler turns
 * the identifiers it receives into a resort or ticket, chooses texts in the caller's language and
 * leaves the records to other modules. The preview and the order both need a member and both go
 * through faultOfTicket, so a ticket refused in one is refused in the other for the same reason.
 */
import { dayText, readDay, today } from '@/service/days'
import type { SkiCommands, SkiOrder } from '@/ski/service'
import { answerFor } from '../booking/listed'
import { forMembers, refuse, type Answers } from '../commands'
import { customerOf } from '../customer'
import { noteViewed } from '../members'
import { foundRegions } from '../places/search'
import { pricedDays } from '../priced-days'
import { matcher } from '../search-text'
import { sayIn, type Words } from '../words'
import { faultOfTicket, takeTickets } from './order/place-order'
import { hotResort, planRecord, ratingOf, resortDetail } from './records'
import { resortOf, resorts, resortTexts, skiTowns } from './resorts'
import { searchResorts } from './search'
import { daysOnSale } from './season'
import { lowestOn, ticketOf } from './tickets'
import { weatherAt } from './weather'
import { weekdayIn } from './weekday'

const unknown: Words = [
  'This ski resort is no longer listed.',
  '该雪场已下架。',
  'Dieses Skigebiet ist nicht mehr gelistet.',
  'このスキー場は掲載を終了しました。',
  '더 이상 등록되지 않은 스키장입니다.',
]
const mostHot = 10

export const ski: Answers<SkiCommands> = {
  // The first map creates a new array, so sorting in place leaves the shared resorts list in its
  // order. Resorts with equal scores stay in list order because the sort is stable.
  GET_HOT_SKIING: (_, { language }) => ({
    succeed: 1,
    data: resorts
      .map(resort => ({ resort, ...ratingOf(resort) }))
      .sort((one, other) => other.score - one.score)
      .slice(0, mostHot)
      .map(({ resort }) => hotResort(resort, sayIn(language))),
  }),
  GET_SKIING_LIST: (asked, caller) => ({ succeed: 1, data: searchResorts(asked, customerOf(caller)) }),
  GET_SKIING_INFO: ({ skiing_id, booking_date }, caller) => {
    const [resort, customer] = [resortOf(skiing_id), customerOf(caller)]
    if (!resort) return refuse(customer.say(unknown))
    // Guests have no member and leave no trace here. The key has the same form as the one that
    // resortDetail looks up among the favourites.
    if (customer.member) noteViewed(customer.member, `SKIING ${resort.id}`)
    return { succeed: 1, data: resortDetail(resort, readDay(booking_date) ?? today(), customer) }
  },
  // The request names the longitude first, while weatherAt takes the latitude first.
  GET_WEATHER: ({ lon, lat }, { language }) => ({
    succeed: 1,
    data: { daily: weatherAt(Number(lat), Number(lon), language) },
  }),
  SKIING_KEYWORD_SEARCH: ({ keyword }, { language }) => {
    const [say, matches] = [sayIn(language), matcher(keyword)]
    return {
      succeed: 1,
      data: {
        region_list: foundRegions(keyword, say, skiTowns),
        skiing_list: resortTexts
          .filter(({ text }) => matches(text))
          .slice(0, 20)
          .map(({ resort: { id, name } }) => ({ skiing_id: String(id), skiing_name: say(name) })),
      },
    }
  },
  // An unknown resort yields an empty set of prices here, not a refusal as in GET_SKIING_INFO. The
  // caller's currency is replaced by CNY because lowestOn returns ticket prices in yuan.
  GET_SKIING_DATE_PRICE: ({ skiing_id }, caller) => {
    const resort = resortOf(skiing_id)
    return {
      succeed: 1,
      data: resort ? pricedDays({ ...caller, currency: 'CNY' }, daysOnSale, day => lowestOn(resort, day)) : {},
    }
  },
  BEFORE_SKIING_ORDER: forMembers(({ price_id, booking_date }, _, caller) => {
    const [ticket, say] = [ticketOf(price_id), sayIn(caller.language)]
    const gone = faultOfTicket(ticket, caller, booking_date)
    // A missing ticket already has a refusal in gone, so the second test only narrows the type for
    // the lines below.
    if (gone || !ticket) return gone!
    const { plan_name, plan_options_icon, booking_intro, cancel_rule, show_price } = planRecord(ticket, say)
    const { name, id } = ticket.resort
    // An even id makes the last spread a spread of 0, which adds no field: resort 7 sends
    // currency_code, resort 8 does not.
    return {
      succeed: 1,
      data: {
        image: hotResort(ticket.resort, say).image,
        skiing_name: say(name),
        skiing_name_en: name[0],
        booking_date_str: dayText(ticket.day),
        booking_date_week: weekdayIn(caller.language, ticket.day, true),
        plan_name,
        plan_options_icon,
        booking_intro,
        cancel_rule,
        show_price,
        real_price: show_price,
        ...(id % 2 && { currency_code: 'CNY' }),
      },
    }
  }),
  SUBMIT_SKIING_ORDER: forMembers(takeTickets),
  ORDER_DETAIL: answerFor<SkiOrder>('ski'),
}
