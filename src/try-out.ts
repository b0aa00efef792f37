import { setUpPages } from './phone/pages'
import { phonePlayer } from './phone/play'
import { askPrivacy } from './privacy-prompt'
import { showcasePages } from './showcase/pages'

/** What only trial builds and the development server have. */
setUpPages(Object.values(showcasePages), {})
phonePlayer.askPrivacy = askPrivacy
