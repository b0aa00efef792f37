/*
 * Merges the command handlers of all domains into the single table `answers`. `Object.assign` lets
 * a later domain silently replace an earlier one's handler, so the types in between work out which
 * commands occur twice and stop the compiler if there are any. That leaves the order of the
 * domains without effect.
 */
import { booking } from './booking/pay-commands'
import { card } from './card/commands'
import { chineseRental } from './car-rental/china'
import { carRental } from './car-rental/commands'
import { drivers } from './car-rental/drivers'
import { internationalRental } from './car-rental/international'
import { carService } from './car-service/commands'
import { clubMarket } from './club-market/commands'
import { articles } from './community/articles/commands'
import { guides } from './community/guides'
import { communityGroups } from './community/groups/commands'
import { own } from './community/own'
import { ranking } from './community/ranking'
import { posts } from './community/posts/commands'
import { golf } from './golf/commands'
import { golfOrders } from './golf/order/commands'
import { home } from './home/commands'
import { hotels } from './hotels/commands'
import { hotelOrders } from './hotels/order/commands'
import { invoices } from './invoices/commands'
import { mall } from './mall/commands'
import { maps } from './maps/commands'
import { member } from './member/commands'
import { account } from './member/account'
import { wallet } from './member/wallet'
import { orders } from './orders/commands'
import { pickers } from './pickers/commands'
import { reviews } from './reviews/commands'
import { signIn } from './sign-in/commands'
import { ski } from './ski/commands'
import { combos } from './travel/combo/commands'
import { travel } from './travel/commands'
import { trips } from './travel/trip/commands'
import { golfPackages } from './travel/golf-package/commands'
import { travelSearch } from './travel/search-commands'
import { uploads } from './uploads/commands'
import type { Handlers } from './commands'

/** The answers of all domains. Add new ones here. */
const domains = {
  articles,
  booking,
  card,
  carRental,
  carService,
  chineseRental,
  clubMarket,
  combos,
  guides,
  drivers,
  communityGroups,
  golf,
  golfOrders,
  golfPackages,
  home,
  hotelOrders,
  hotels,
  internationalRental,
  invoices,
  mall,
  maps,
  member,
  orders,
  own,
  account,
  pickers,
  posts,
  ranking,
  reviews,
  signIn,
  ski,
  travel,
  trips,
  travelSearch,
  uploads,
  wallet,
}

/**
 * The check reads the command names from these inferred types. Giving `domains` a wider type with
 * an index signature would hide them.
 */
type Domains = typeof domains
/**
 * Goes through a union member by member. For `{ a } | { b }`, plain `keyof` gives `never`, as no
 * key is shared, while this gives `'a' | 'b'`.
 */
type KeysOf<T> = T extends unknown ? keyof T : never
/**
 * Compares each domain's commands with those of the others, leaving out the domain itself, since
 * it would match all of its own. The index at the end gathers the results: `never` if all differ,
 * otherwise the names that occur twice.
 */
type AnsweredTwice = {
  [Name in keyof Domains]: keyof Domains[Name] & KeysOf<Domains[Exclude<keyof Domains, Name>]>
}[keyof Domains]

/** A type error that names the command if two domains answer the same one. */
type Once<_Twice extends never> = Handlers

/**
 * `Object.assign` returns `any` here, so the annotation supplies the type as well as the check.
 */
export const answers: Once<AnsweredTwice> = Object.assign({}, ...Object.values(domains))
