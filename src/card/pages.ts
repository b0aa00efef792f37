import { openPage, page } from '@/phone/pages'
import { is, type Flag } from '@/service/flags'

/** A plan to buy or to renew, or a stored-value card to apply for. */
export interface CardWish {
  type: 'buy' | 'renewal' | 'apply'
  plan_id?: string
  first_price?: string
  renew_price?: string
  /** The service's code for the device that orders. */
  order_from?: string
  card_id?: string
  recharge_amount?: string
  plan_name?: string
}

const plans = { view: () => import('./plans/Plans.vue') }
const holderHomeLoader = { view: () => import('./home/HolderHomeLoader.vue') }

export const cardPages = {
  landing: page('pagesA/qlm/staticIndex/index', { view: () => import('./Landing.vue') }),
  plans: page('pagesA/qlm/index/index', plans),
  plansOlder: page('pages/qlm/index/index', plans),
  holderForm: page<CardWish>('pagesA/qlm/qlmchikaren/index', { view: () => import('./plans/HolderForm.vue') }),
  holderHome: page<{ qlm_status?: string; card_status?: string }>('pagesA/qlm/vip/index', {
    view: () => import('./home/HolderHome.vue'),
  }),
  /** These two ask the service which cards the member holds. */
  holderHomeOlder: page('pages/qlm/vip/index', holderHomeLoader),
  cardOlder: page('pagesA/qlm/qlm/index', holderHomeLoader),
  charter: page('pagesA/qlm/zhangcheng/index', { view: () => import('./Charter.vue') }),
  rights: page('pagesA/qlm/quanyi/index', { view: () => import('./Rights.vue') }),
  payPassword: page<{ inputQlmPwdStatus?: string; title?: string; newback?: string }>('pagesA/user/verfiy/index', {
    bar: 'standard',
    title: 'setPaymentPin',
    view: () => import('./pin/NewPin.vue'),
  }),
  payPasswordAgain: page<{ firstPassword: string }>('pagesA/user/verfiy_2/index', {
    view: () => import('./pin/NewPinAgain.vue'),
  }),
}

/** The fields about the two cards that the member's record and the finance record share. */
export interface HeldCards {
  qlm: { qmx_status?: Flag }
  qlm_entitlement_card: { card_status?: Flag }
}

/** The cards in the member's record. */
export const cardsOf = (record: HeldCards['qlm'] & Partial<HeldCards>): HeldCards => ({
  qlm: record,
  qlm_entitlement_card: record.qlm_entitlement_card ?? {},
})

/** Opens the member's cards, or the introduction if they have none. */
export const openCard = (cards?: HeldCards) => {
  const qlm_status = cards?.qlm?.qmx_status
  const card_status = cards?.qlm_entitlement_card?.card_status ?? 0
  if (is(qlm_status, 1) || is(card_status, 1)) openPage(cardPages.holderHome, { qlm_status, card_status })
  else openPage(cardPages.landing)
}
