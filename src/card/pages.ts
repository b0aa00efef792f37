import { openPage, page } from '@/phone/pages'
import { is, type Flag } from '@/service/flags'

export const cardPages = {
  landing: page('pagesA/qlm/staticIndex/index'),
  stages: page('pagesA/qlm/index/index'),
  holderForm: page('pagesA/qlm/qlmchikaren/index'),
  holderHome: page<{ qlm_status?: string; card_status?: string }>('pagesA/qlm/vip/index'),
  plans: page('pages/qlm/index/index'),
  holderHomeOlder: page('pages/qlm/vip/index'),
  cardSample: page('pagesA/qlm/qlm/index', { barColor: '#6A442F', barText: 'white' }),
  charter: page('pagesA/qlm/zhangcheng/index'),
  rights: page('pagesA/qlm/quanyi/index'),
  payPassword: page('pagesA/user/verfiy/index', { bar: 'standard', title: 'setPaymentPin' }),
  payPasswordAgain: page('pagesA/user/verfiy_2/index'),
}

/** What the member's record and the finance record both tell of the two cards. */
export interface HeldCards {
  qlm: { qmx_status: Flag }
  qlm_entitlement_card: { card_status?: Flag }
}

/** Holders of a card come to it, everybody else to the page that presents it. */
export const openCard = (cards?: HeldCards) => {
  const qlm_status = cards?.qlm?.qmx_status
  const card_status = cards?.qlm_entitlement_card?.card_status ?? 0
  if (is(qlm_status, 1) || is(card_status, 1)) openPage(cardPages.holderHome, { qlm_status, card_status })
  else openPage(cardPages.landing)
}
