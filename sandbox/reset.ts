/*
 * Brings the sandbox's in-memory data back to its starting state, in one call that runs through
 * the parts of the sandbox in a fixed order. Old data is cleared first, and then the sample orders
 * and other samples are made. The module also does this once when it is loaded.
 */
import { forgetOrders } from './booking/order'
import { makeCardSample } from './card/bought'
import { forgetDrivers } from './car-rental/drivers'
import { makeRentalSamples } from './car-rental/order/samples'
import { makeCarSamples } from './car-service/order/samples'
import { startGroups } from './community/groups/groups'
import { startPosts } from './community/posts/posts'
import { makeClubSamples } from './club-market/order/samples'
import { makeGolfSamples } from './golf/order/samples'
import { makeHotelSamples } from './hotels/order/samples'
import { forgetTitles } from './invoices/commands'
import { clearInvoiceRequests } from './invoices/requests'
import { makeMallSamples } from './mall/order/samples'
import { carryOver } from './member/carry-over'
import { forgetCurrencies } from './member/currencies'
import { startTasks } from './member/tasks'
import { makeTopUpSample } from './member/wallet'
import { members, restoreMembers } from './members'
import { forgetMemberData } from './member/account'
import { resetReviews } from './reviews/reviews'
import { makeSkiSamples } from './ski/order/samples'
import { makeTravelSamples } from './travel/order/samples'

/** Resets the members, their orders and everything that they have written. */
export const resetSandbox = () => {
  // Comes first, because later steps are handed entries of `members`.
  restoreMembers()
  forgetOrders()
  clearInvoiceRequests()
  forgetTitles()
  forgetMemberData()
  forgetCurrencies()
  forgetDrivers()
  resetReviews(members[0]!)
  startPosts()
  startGroups()
  // The sample orders have to follow `forgetOrders`, or they would be forgotten with the old ones.
  makeGolfSamples()
  makeHotelSamples()
  makeCarSamples()
  makeTravelSamples()
  makeSkiSamples()
  makeClubSamples()
  makeRentalSamples()
  makeMallSamples()
  makeTopUpSample(members[0]!)
  makeCardSample(members[0]!)
  // These two run for every member, whereas the top-up and card samples go to the first member
  // only.
  members.forEach(startTasks)
  members.forEach(carryOver)
}
// Importing the module is enough to fill the sandbox.
resetSandbox()
