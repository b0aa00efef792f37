/** One file for what comes after the start. */
export { followArrows } from './arrow-keys'
export { followBackSwipe } from './back-swipe'
export { replaceLostFocus } from './lost-focus'
export { moveFocus } from './page-focus'
