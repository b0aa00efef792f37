/*
 * Translates memberships and offers into flat records with texts in one language. common supplies
 * the fields that list and detail share, while attributesOf, originOf and introduction build parts
 * that several records use. Prices come straight from the plans, but the remaining numbers are
 * counted from the orders at each call, so a record has to be built anew after a sale.
 */
import { payModes, type HotMembership, type PurchasePreview } from '@/club-market/service'
import { languages } from '@/locales/languages'
import type { Attribute, ListedMembership, MembershipDetail, PricePlan } from '@/club-market/membership'
import { addressOf } from '../golf/course-record'
import { coverOf } from '../golf/pictures'
import { serviceIcon } from '../marks'
import { pictureAddress } from '../pictures/address'
import { placeLine } from '../places'
import type { Say, Words } from '../words'
import { left } from './order/stock'
import type { Membership, Offer, Plan } from './memberships'
import { about, labels, origins, purchaseTerms } from './words'

/** The records that the service sends of memberships. */

const picture = ({ club }: Membership) => pictureAddress(`membership-${club.id}`)

/**
 * show_price is a plain number in the club's currency. cancel_notice is looked up by pay mode, so
 * a new mode needs an entry in purchaseTerms.
 */
const planRecord = (plan: Plan, { club, kind }: Membership, say: Say): PricePlan => ({
  price_id: plan.id,
  name: say(plan.term.name),
  currency_type: club.country.currency,
  show_price: plan.price,
  type_value_name: kind.tags.map(say),
  remain_num: left(plan),
  cancel_notice: say(purchaseTerms[plan.payMode]!),
})

const common = (membership: Membership, say: Say) => ({
  id: membership.id,
  name: say(membership.name),
  name_en: membership.name[0],
  price_list: membership.plans.map(plan => planRecord(plan, membership, say)),
})

export const listed = (membership: Membership, say: Say): ListedMembership => ({
  ...common(membership, say),
  main_img: picture(membership),
  score: membership.club.score,
  type_value_icon: [serviceIcon(membership.kind.icon)],
  slogan: say(membership.kind.slogan),
})

export const hot = (membership: Membership, say: Say): HotMembership => {
  const { id, name, slogan } = listed(membership, say)
  const { club, plans } = membership
  // A score of 0 is left out, since spreading 0 adds no field. The price is that of the cheapest
  // plan and needs at least one plan, as Math.min of nothing is Infinity.
  return {
    id,
    images: picture(membership),
    name,
    slogan,
    ...(club.score && { score: club.score }),
    currency: club.country.currency,
    price: Math.min(...plans.map(({ price }) => price)),
  }
}

const originOf = ({ used }: Membership) => origins[used ? 'used' : 'fresh']

const attributesOf = ({ kind, club, plans }: Membership, say: Say): Attribute[] => {
  const { currency } = club.country
  // The fee is 3% of the first plan, the one with the longest term on offer: 150,000 gives 4,500.
  // It is only shown, and partsOf doesn't add it to the amount due.
  const fee = Math.round(plans[0]!.price * 0.03)
  // Languages are numbered from 1, so 1 is taken off to index the list. Without a match
  // toLocaleString uses the default locale.
  return [
    [labels.holder, say(kind.holder)],
    [labels.fee, `${currency} ${fee.toLocaleString(languages[Number(say.language) - 1]?.html)}`],
    [labels.guests, say(kind.guests)],
  ].map(([title, value]) => ({ title: say(title as Words), value: value as string }))
}

const issuerName = ({ club }: Membership, say: Say) => say(club.name)

export const detail = (membership: Membership, say: Say): MembershipDetail => {
  const { club, brand } = membership
  // filter drops an empty cover, so that the list holds no blank address.
  const views = [coverOf(club), pictureAddress(`hotel-${club.id}`)].filter(Boolean)
  return {
    ...common(membership, say),
    media_list: [picture(membership), ...views],
    relation_type: attributesOf(membership, say),
    issuer_id: club.id,
    issuser_name: issuerName(membership, say),
    ...(brand && { brand_name: say(brand.name) }),
    slope: say(originOf(membership).state),
    course_style: say(originOf(membership).source),
    other_info: say(about.rights),
    publicity_content: introduction(membership, say),
  }
}

const introduction = ({ club }: Membership, say: Say) => {
  const place = placeLine([club.town.name, club.region.name, club.country.name], say)
  const view = coverOf(club)
  // If view is an empty string, the template inserts just that, and the paragraph with the picture
  // is gone.
  return `${view && `<p><img src="${view}" alt=""></p>`}<p><b>${say(club.name)}</b>, ${place}</p><p>${say(about.club)}</p>`
}

export const issuer = (membership: Membership, say: Say) => ({
  organization_name: issuerName(membership, say),
  introduction: `${introduction(membership, say)}<p>${addressOf(membership.club, say)}</p>`,
})

/**
 * The membership's name already holds club and kind, so the title has three parts: club, kind and
 * term. The no-break space keeps the dot from starting a line.
 */
export const titleOf = ({ membership, plan }: Offer, say: Say) =>
  `${say(membership.name)}\u00a0· ${say(plan.term.name)}`

/**
 * Describes an offer before the purchase and, through row.ts, in orders already placed.
 * max_quantity is what is left now, so it can be lower than min_quantity. The deposit mode is sent
 * as the string 2, the others as they are.
 */
export const preview = (offer: Offer, say: Say): PurchasePreview => {
  const { membership, plan } = offer
  const { kind } = membership
  return {
    title: titleOf(offer, say),
    relation_type: attributesOf(membership, say),
    validity_time: say(plan.term.name),
    issuer_name: issuerName(membership, say),
    card_type_name: say(originOf(membership).state),
    show_price: plan.price,
    min_quantity: kind.minQuantity,
    max_quantity: left(plan),
    buy_info: say(purchaseTerms[plan.payMode]!),
    pay_mode: plan.payMode === payModes.deposit ? '2' : plan.payMode,
  }
}
