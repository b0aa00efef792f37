import { setUpPages } from './phone/pages'
import { phonePlayer } from './phone/play'
import { askPrivacy } from './privacy-prompt'
import { showcasePages } from './showcase/pages'

/** Only in trial builds and on the development server. */
setUpPages(Object.values(showcasePages), {})
phonePlayer.askPrivacy = askPrivacy
