import { carRentalPages } from './car-rental/pages'
import { carServicePages } from './car-service/pages'
import { cardPages } from './card/pages'
import { checkoutPages } from './checkout/pages'
import { clubMarketPages } from './club-market/pages'
import { communityPages } from './community/pages'
import { golfPages } from './golf/pages'
import { homePages } from './home/pages'
import { hotelsPages } from './hotels/pages'
import { invoicesPages } from './invoices/pages'
import { mallPages } from './mall/pages'
import { mapsPages } from './maps/pages'
import { memberPages } from './member/pages'
import { ordersPages } from './orders/pages'
import { pickersPages } from './pickers/pages'
import { reviewsPages } from './reviews/pages'
import { signInPages } from './sign-in/pages'
import { skiPages } from './ski/pages'
import { travelPages } from './travel/pages'
import type { AnyPage } from './phone/pages'

/** Every page of the app, gathered from the domains. */
export const allPages: AnyPage[] = [
  homePages,
  signInPages,
  pickersPages,
  golfPages,
  checkoutPages,
  ordersPages,
  invoicesPages,
  reviewsPages,
  mapsPages,
  hotelsPages,
  travelPages,
  skiPages,
  carServicePages,
  carRentalPages,
  cardPages,
  memberPages,
  communityPages,
  clubMarketPages,
  mallPages,
].flatMap(pages => Object.values<AnyPage>(pages))
