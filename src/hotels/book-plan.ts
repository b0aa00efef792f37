/*
 * Leads from a chosen room plan to the booking form, with the stay and party in the query.
 */
import { openPage } from '@/phone/pages'
import type { RoomPlan, RoomType } from './hotel'
import { hotelQuery, type Travellers } from './hotel-search'
import { asMember, hotelsPages } from './pages'

/** Opens the booking form; guests are asked to sign in first. */
export const bookPlan = (
  hotel_id: string,
  { room_type_id, supplier_id }: Pick<RoomType, 'room_type_id' | 'supplier_id'>,
  { booking_plan_id }: Pick<RoomPlan, 'booking_plan_id'>,
  travellers: Travellers,
) => {
  // `addedChildrens` is taken out so that it doesn't get into the form's query; all other fields
  // are passed on.
  const { addedChildrens: _, ...stay } = hotelQuery(travellers)
  return asMember(() =>
    openPage(hotelsPages.bookingForm, { room_type_id, booking_plan_id, hotel_id, supplier_id, ...stay }),
  )
}
