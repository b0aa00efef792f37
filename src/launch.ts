import { setUpAppPages } from './booking/app-pages'
import { whenInterruptible } from './booking/uninterrupted'
import { cardPages } from './card/pages'
import { checkoutPages } from './checkout/pages'
import { communityPages } from './community/pages'
import { prefetchHome } from './home/first-requests'
import { loadExecution } from './home/launch-flag'
import { forgetViewed } from './home/saved-pictures'
import { golfPages } from './golf/pages'
import { homePages } from './home/pages'
import { hotelsPages } from './hotels/pages'
import { $t } from './locales'
import { memberPages } from './member/pages'
import { ordersPages } from './orders/pages'
import { linkTarget, pushTarget } from './deep-links'
import { allPages } from './pages'
import { followAppLife } from './phone/app-life'
import { listen } from './phone/events'
import { cancelQuestions } from './phone/notices'
import { launchArguments, onPushMessage } from './phone/outside'
import {
  goBack,
  openAddress,
  openPage,
  redirectToAddress,
  relaunchAddress,
  setUpPages,
  stackDepth,
  startAt,
  startAtAddress,
  switchTab,
  topPage,
} from './phone/pages'
import { followSystemBack, leaveApp } from './phone/system-back'
import { tabBar } from './phone/tab-bar'
import { pushedPage } from './service/pushed-page'
import { setUpLinkPages } from './service/link-pages'
import { setUpSignIn } from './service/sign-in'
import { signInPages, guestPages } from './sign-in/pages'
import { skiPages } from './ski/pages'
import { travelPages } from './travel/pages'

/** Leads to the home tab from pages opened from outside, and if there is no page to go back to. */
const back = () => {
  if (!pushedPage.get() && stackDepth() > 1) return void goBack()
  switchTab(homePages.home)
  pushedPage.remove()
}

const followPush = (payload: unknown) => {
  const target = pushTarget(payload)
  if (target === undefined) return
  pushedPage.set(target)
  if (redirectToAddress(target)) cancelQuestions()
}

const show = () => {
  const target = linkTarget(launchArguments.get())
  launchArguments.clear()
  if (!target) return
  if (relaunchAddress(target)) cancelQuestions()
  pushedPage.set(target)
}

const hide = () => loadExecution.remove()

/** Reopens the page from outside that an earlier run left, or else the home tab. A link that started the app wins. */
const openFirstPage = (pushedBefore: string) => {
  if (pushedBefore && startAtAddress(pushedBefore)) return
  prefetchHome()
  startAt(homePages.home)
}

/** In a browser, #/pagesB/… opens that page. The address is then removed from the address bar, as it may contain secrets. */
const openFromAddressBar = () => {
  const address = location.hash.slice(1)
  if (!address) return
  history.replaceState(null, '', location.pathname + location.search)
  if (!openAddress(address)) relaunchAddress(address)
}

export const launch = () => {
  setUpPages(allPages, { back, leaveApp })
  setUpAppPages({
    home: homePages.home,
    myOrders: ordersPages.myOrders,
    bookingTerms: homePages.policy,
    payPassword: cardPages.payPassword,
    bindCoupon: memberPages.bindCoupon,
    topUp: memberPages.topUp,
    bankPage: checkoutPages.bankPage,
    cashierPage: checkoutPages.cashierPage,
  })
  setUpLinkPages({
    home: homePages.home,
    article: communityPages.articleDetail,
    course: golfPages.courseDetail,
    golfPackage: travelPages.golfPackage,
    plainPackage: travelPages.plainPackage,
    combo: travelPages.combo,
    hotel: hotelsPages.hotelDetail,
    resort: skiPages.resortDetail,
  })
  setUpSignIn(
    () => openPage(signInPages.phoneSignIn),
    () => !!topPage.value && guestPages.includes(topPage.value.row),
  )
  tabBar.tabs = [
    { row: homePages.home, icon: 'home', text: () => $t('Home') },
    { row: communityPages.community, icon: 'community', text: () => $t('COMMUNITY_NAME') },
    { row: communityPages.assistant, icon: 'assistant', text: () => $t('AI_TEXT') },
    { row: ordersPages.myOrders, icon: 'orders', text: () => $t('myOrders') },
    { row: memberPages.memberCentre, icon: 'member', text: () => $t('memberCenter') },
  ]
  loadExecution.set(true)
  // A message that merely arrives must not interrupt the user.
  onPushMessage((payload, kind) =>
    kind === 'click' ? followPush(payload) : whenInterruptible(() => followPush(payload)),
  )
  listen('sessionEnded', forgetViewed)

  const pushedBefore = pushedPage.get()
  show()
  openFirstPage(pushedBefore)
  openFromAddressBar()
  void followAppLife({ show, hide })
  void followSystemBack()
}
