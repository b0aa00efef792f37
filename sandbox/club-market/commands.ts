/*
 * Answers the club market's requests: searching memberships, showing their details, and buying or
 * selling them. Handlers here turn the request into a lookup and refuse with the same "gone" text
 * when it finds nothing, while the records, search and order modules shape the data. Browsing is
 * open to callers without a member; ordering and selling go through forMembers.
 */
import type { ClubMarketCommands, ClubOrder } from '@/club-market/service'
import { answerFor } from '../booking/listed'
import { forMembers, refuse, type Answers } from '../commands'
import { pageOf } from '../paging'
import { sayIn } from '../words'
import { membershipOfId, memberships, offerOf } from './memberships'
import { takePurchase } from './order/place-order'
import { detail, issuer, listed, preview } from './records'
import { findInMarket, findMemberships, marketFront } from './search'
import { sellOptions, takeOffer } from './selling'
import { refusals } from './words'

export const clubMarket: Answers<ClubMarketCommands> = {
  GET_INDEX_DATA: (_, { language }) => ({ succeed: 1, data: marketFront(sayIn(language)) }),
  M_KEYWORD_SEARCH: ({ keyword }, { language }) => ({ succeed: 1, data: findInMarket(keyword, sayIn(language)) }),
  // The page fields are split off, so wanted holds just the search terms. The page is cut before
  // listed runs, so only the memberships on it are turned into records.
  M_GET_MEMBERSHIP_LIST: ({ page_number, page_size, ...wanted }, { language }) => ({
    succeed: 1,
    data: {
      membership_list: pageOf(findMemberships(wanted), page_number, page_size).map(membership =>
        listed(membership, sayIn(language)),
      ),
    },
  }),
  M_GET_MEMBERSHIP_INFO: ({ id }, { language }) => {
    const [membership, say] = [membershipOfId(id), sayIn(language)]
    return membership ? { succeed: 1, data: detail(membership, say) } : refuse(say(refusals.gone))
  },
  M_GET_MEMBERSHIP_ISSUER: ({ issuer_id }, { language }) => {
    const say = sayIn(language)
    // Any membership of the club can stand for its issuer, so the first match is enough. Text that
    // isn't a number becomes NaN, which equals no id, and leads to the refusal.
    const membership = memberships.find(({ club }) => club.id === Number(issuer_id))
    return membership ? { succeed: 1, data: issuer(membership, say) } : refuse(say(refusals.gone))
  },
  M_BEFORE_MEMBERSHIP_ORDER: forMembers(({ price_id }, _, { language }) => {
    // price_id names an offer, not a membership, so this lookup differs from the one by id above.
    const [offer, say] = [offerOf(price_id), sayIn(language)]
    return offer ? { succeed: 1, data: preview(offer, say) } : refuse(say(refusals.gone))
  }),
  M_SUBMIT_MEMBERSHIP_ORDER: forMembers(takePurchase),
  M_MEMBERSHIP_ORDER_INFO: answerFor<ClubOrder>('club'),
  M_SELL_BASE: (_, { language }) => ({ succeed: 1, data: sellOptions(sayIn(language)) }),
  M_SELL_CARD: forMembers((offer, _, caller) => takeOffer(offer, caller)),
}
