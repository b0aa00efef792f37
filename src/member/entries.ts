import { communityPages } from '@/community/pages'
import { $t } from '@/locales'
import { amountText } from '@/locales/amounts'
import type { MemberFinance } from '@/service/finance'
import { invoicesPages } from '@/invoices/pages'
import { openPage } from '@/phone/pages'
import { reviewsPages } from '@/reviews/pages'
import { memberPages } from './pages'

/** The text is a function so that it follows the language. */
export interface Entry {
  icon: string
  text: () => string
  /** The amount or number to show. */
  figure?: string
  open: () => unknown
}

export const holdings = ({ user_money, total_points, coupon_list }: Partial<MemberFinance> = {}): Entry[] => [
  { icon: 'picture', text: () => $t('COMMUNITY_MY_MYPOST'), open: () => openPage(communityPages.myPosts) },
  { icon: 'people', text: () => $t('COMMUNITY_GROUP'), open: () => openPage(communityPages.myGroups) },
  { icon: 'like', text: () => $t('COMMUNITY_MY_GETLIKE'), open: () => openPage(communityPages.myLikes) },
  {
    icon: 'wallet',
    text: () => $t('balance'),
    figure: amountText(user_money),
    open: () => openPage(memberPages.wallet),
  },
  {
    icon: 'points',
    text: () => $t('integral'),
    figure: amountText(total_points),
    open: () => openPage(memberPages.pointsTasks, { integralNum: total_points }),
  },
  {
    icon: 'coupon',
    text: () => $t('coupons'),
    figure: amountText(coupon_list?.length),
    open: () => openPage(memberPages.couponWallet),
  },
  { icon: 'bell', text: () => $t('MY_NOTICE'), open: () => openPage(communityPages.notices) },
  { icon: 'chat', text: () => $t('MY_QUESTION'), open: () => openPage(communityPages.myQuestions) },
]

export const services: Entry[] = [
  { icon: 'star', text: () => $t('myEval'), open: () => openPage(reviewsPages.myReviews) },
  { icon: 'heart', text: () => $t('myCollect'), open: () => openPage(memberPages.favourites) },
  { icon: 'golf', text: () => $t('myBallFriend'), open: () => openPage(memberPages.friends) },
  { icon: 'receipt', text: () => $t('invoiceReceipt'), open: () => openPage(invoicesPages.invoices) },
]

export const aboutUs = (share: () => void): Entry[] => [
  { icon: 'share', text: () => $t('shareLumero'), open: share },
  { icon: 'edit', text: () => $t('feedback'), open: () => openPage(memberPages.feedback) },
  { icon: 'phone', text: () => $t('contactUs'), open: () => openPage(memberPages.contact) },
  { icon: 'info', text: () => $t('aboutLumero'), open: () => openPage(memberPages.about) },
]
