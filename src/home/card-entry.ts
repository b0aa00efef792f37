import { cardPages } from '@/card/pages'
import type { MemberFinance } from '@/member/finance'
import { askMember } from '@/member/service'
import { listen } from '@/phone/events'
import { openPage } from '@/phone/pages'
import { succeeded } from '@/service/requests'
import { loginStatus, token } from '@/service/session'

/** The cards of the member who is signed in, as they were last heard of. */
let cards: Pick<MemberFinance, 'qlm' | 'qlm_entitlement_card'> | undefined
listen('sessionEnded', () => { cards = undefined })

export const refreshCards = async () => {
  const asker = token.get()
  if (Number(loginStatus.get()) !== 1) return
  const answer = await askMember('MEMBER_FINANCE_INFO', { type: '0' }).catch(() => undefined)
  if (answer && succeeded(answer) && token.get() === asker) cards = answer.data
}

/** Holders of a card come to it, everybody else to the page that presents it. */
export const openCard = () => {
  const qlm_status = cards?.qlm.qmx_status
  const card_status = cards?.qlm_entitlement_card.card_status ?? 0
  if (Number(qlm_status) === 1 || Number(card_status) === 1) openPage(cardPages.holderHome, { qlm_status, card_status })
  else openPage(cardPages.landing)
}
