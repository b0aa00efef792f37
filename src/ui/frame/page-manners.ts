/** One file for what comes after the start. */
export { followBackSwipe } from './back-swipe'
export { moveFocus } from './page-focus'
