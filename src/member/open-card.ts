import { cardPages } from '@/card/pages'
import { openPage } from '@/phone/pages'
import { is, type Flag } from '@/service/flags'

/** What the member's record and the finance record both tell of the two cards. */
export interface HeldCards {
  qlm: { qmx_status: Flag }
  qlm_entitlement_card: { card_status?: Flag }
}

/** Holders of a card come to it, everybody else to the page that presents it. */
export const openCard = (cards?: HeldCards) => {
  const qlm_status = cards?.qlm.qmx_status
  const card_status = cards?.qlm_entitlement_card.card_status ?? 0
  if (is(qlm_status, 1) || is(card_status, 1)) openPage(cardPages.holderHome, { qlm_status, card_status })
  else openPage(cardPages.landing)
}
