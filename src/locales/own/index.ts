import type { CatalogueName } from '../languages'
import type assistant from './assistant.json'
import type booking from './booking.json'
import type carRental from './car-rental.json'
import type carService from './car-service.json'
import type card from './card.json'
import type clubMarket from './club-market.json'
import type community from './community.json'
import type golf from './golf.json'
import type home from './home.json'
import type hotels from './hotels.json'
import type invoices from './invoices.json'
import type mall from './mall.json'
import type maps from './maps.json'
import type member from './member.json'
import type rentalOrders from './rental-orders.json'
import type reviews from './reviews.json'
import type shared from './shared.json'
import type signIn from './sign-in.json'
import type ski from './ski.json'
import type travel from './travel.json'

type InEveryLanguage<Texts extends Record<string, Record<CatalogueName, string>>> = Texts

/** The app's own texts, a file for each domain. A missing language is a type error. */
export type OwnTexts = InEveryLanguage<
  typeof assistant &
    typeof booking &
    typeof carRental &
    typeof carService &
    typeof card &
    typeof clubMarket &
    typeof community &
    typeof golf &
    typeof home &
    typeof hotels &
    typeof invoices &
    typeof mall &
    typeof maps &
    typeof member &
    typeof rentalOrders &
    typeof reviews &
    typeof shared &
    typeof signIn &
    typeof ski &
    typeof travel
>
