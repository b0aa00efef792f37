/** Bundled into one file that loads after the start. */
export { followArrows } from './arrow-keys'
export { followBackSwipe } from './back-swipe'
export { replaceLostFocus } from './lost-focus'
export { moveFocus } from './page-focus'
