/*
 * Supplies tests with a ticket that can be booked and a filled-in order form for it. The ticket
 * comes from the sandbox's own resorts and days, so it moves along with the calendar.
 */
import { dayText } from '@/service/days'
import type { TicketWish } from '@/ski/order-form/tickets-form'
import { resorts } from './resorts'
import { comingDays } from './season'
import { openTickets, type Ticket } from './tickets'

/** The next ticket with free cancellation, at least eight days ahead. */
export const nextTicket = (): Ticket => {
  // Days form the outer loop, so the earliest suitable day wins, whichever resort offers it.
  for (const day of comingDays().slice(8))
    for (const resort of resorts) {
      const ticket = openTickets(resort, day).find(({ kind }) => kind.cancel === 'FREE_CANCEL')
      if (ticket) return ticket
    }
  throw new Error('No snow anywhere')
}

/**
 * The form holds identifiers as strings, hence the conversions.
 */
export const planOf = ({ id, plan, resort, day }: Ticket) => ({
  booking_date: dayText(day),
  skiing_id: String(resort.id),
  skiing_plan_id: String(plan),
  price_id: String(id),
})

/** A completed order form. */
export const ticketWish = (more: Partial<TicketWish> = {}): TicketWish => ({
  plan: planOf(nextTicket()),
  count: 2,
  contact: { contact_name: 'Lin', contact_phone: '13800000001', contact_email: '', phoneCode: '86' },
  coupon_no: '',
  points: 0,
  ...more,
})
