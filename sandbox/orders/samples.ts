import { forgetOrders } from '../booking/order'
import { makeRentalSamples } from '../car-rental/order/samples'
import { makeCarSamples } from '../car-service/order/samples'
import { makeClubSamples } from '../club-market/order/samples'
import { makeGolfSamples } from '../golf/order/samples'
import { makeHotelSamples } from '../hotels/order/samples'
import { restoreMembers } from '../members'
import { makeSkiSamples } from '../ski/order/samples'
import { makeTravelSamples } from '../travel/order/samples'

/** Members hold again what they held at the start, and have the orders of then. */
export const startAnew = () => {
  restoreMembers()
  forgetOrders()
  makeGolfSamples()
  makeHotelSamples()
  makeCarSamples()
  makeTravelSamples()
  makeSkiSamples()
  makeClubSamples()
  makeRentalSamples()
}
startAnew()
