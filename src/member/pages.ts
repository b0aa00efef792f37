import { communityPages } from '@/community/pages'
import { page } from '@/phone/pages'
import type { ChosenField, ProfileOption } from './profile/profile'

/** The current value is under the field's own name. `items` are the options as JSON. */
type ProfileChoiceQuery = { type: ChosenField; title: string; items?: string } & { [Field in ChosenField]?: string }

const dark = { barColor: '#383838', barText: 'white' } as const
const levels = { ...dark, view: () => import('./levels/Levels.vue') }

const languageOrCurrency = { view: () => import('./LanguageOrCurrency.vue') }
const wallet = { view: () => import('./wallet/Wallet.vue') }
const couponWallet = { view: () => import('./coupons/CouponWallet.vue') }

export const memberPages = {
  memberCentre: page('pages/user/index/index', { tab: true, view: () => import('./MemberCentre.vue') }),
  profile: page('pagesA/user/set-1/index', { view: () => import('./profile/Profile.vue') }),
  profileChoice: page<ProfileChoiceQuery, ProfileOption>('pagesA/user/set-other/index', {
    view: () => import('./profile/ProfileChoice.vue'),
  }),
  languageOrCurrency: page<{ type: 'language' | 'currency' }>('pagesA/user/set-choose1/index', languageOrCurrency),
  /** The pages named `…Sample` are older addresses that no page links to. */
  currencySample: page('pagesA/user/choose/index', languageOrCurrency),
  settings: page('pagesA/user/set/index', { bar: 'standard', title: 'setUp', view: () => import('./Settings.vue') }),
  closeAccount: page('pagesA/user/set/cancel', {
    bar: 'standard',
    title: 'account.del',
    view: () => import('./account/CloseAccount.vue'),
  }),
  about: page('pagesA/user/aboutus/index', {
    bar: 'standard',
    title: 'aboutLumero',
    view: () => import('./about/About.vue'),
  }),
  company: page('pagesA/user/aboutus/companyProfile', {
    bar: 'standard',
    title: 'aboutUs',
    view: () => import('./about/Company.vue'),
  }),
  invest: page('pagesA/user/aboutus/invest', {
    bar: 'standard',
    title: 'investInVantoro',
    view: () => import('./about/Invest.vue'),
  }),
  contact: page('pagesA/user/contentus/index', {
    bar: 'standard',
    title: 'contactUs',
    view: () => import('./about/Contact.vue'),
  }),
  messageSample: page('pagesA/user/message/index', { view: () => import('./profile/Profile.vue') }),
  noticesSample: page('pagesA/user/messagenotice/index', {
    bar: 'standard',
    title: 'messages',
    view: communityPages.notices.view,
  }),
  feedback: page('pagesA/user/advantge/index', { view: () => import('./feedback/Feedback.vue') }),
  feedbackList: page('pagesA/user/advantgeList/index', {
    bar: 'standard',
    title: 'feedbackHistory',
    view: () => import('./feedback/FeedbackList.vue'),
  }),
  levels: page('pagesA/user/vip_zc/index', levels),
  levelProgress: page('pagesA/user/vip_zs/index', levels),
  growthLog: page('pagesA/user/vip_czz/index', { ...dark, view: () => import('./levels/GrowthLog.vue') }),
  levelRules: page('pagesA/user/vipshuoming/index', { ...dark, view: () => import('./levels/LevelRules.vue') }),
  platinumSample: page('pagesA/user/vip_bj/index', levels),
  goldSample: page('pagesA/user/vip_jp/index', levels),
  silverSample: page('pagesA/user/vip_yp/index', levels),
  bronzeSample: page('pagesA/user/vip_tp/index', levels),
  couponWallet: page('pagesA/user/quan_tab/index', couponWallet),
  couponWalletOlder: page('pagesA/user/quan/index', couponWallet),
  bindCoupon: page('pagesA/user/bangding/index', { view: () => import('./coupons/BindCoupon.vue') }),
  topUp: page('pagesA/user/chongzhi/index', { view: () => import('./wallet/TopUp.vue') }),
  redeemCard: page('pagesA/user/exchange/exchange', { view: () => import('./wallet/RedeemCard.vue') }),
  wallet: page('pagesA/user/yueandmingxi/index', wallet),
  walletOlder: page('pagesA/user/my-yue/index', wallet),
  points: page('pagesA/user/my-jifen/index', { view: () => import('./points/PointsLog.vue') }),
  /** `integralNum` is the points balance. */
  pointsTasks: page<{ integralNum?: string }>('pagesA/user/my-jifen/task', {
    view: () => import('./points/PointsTasks.vue'),
  }),
  favourites: page('pagesA/user/my-shoucang/index', { view: () => import('./favourites/Favourites.vue') }),
  friends: page('pagesA/user/my-qiuyou/index', { view: () => import('./friends/Friends.vue') }),
  addFriend: page('pagesA/user/add-qiuyou/index', { view: () => import('./friends/AddFriend.vue') }),
  editFriend: page<{ friend_id: string }>('pagesA/user/bianji-qiuyou/index', {
    view: () => import('./friends/EditFriend.vue'),
  }),
}
