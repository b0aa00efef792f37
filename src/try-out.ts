import { setUpPages } from './phone/pages'
import { phoneSimulator } from './phone/simulator'
import { askPrivacy } from './privacy-prompt'
import { showcasePages } from './showcase/pages'

/** Only in trial builds and on the development server. */
setUpPages(Object.values(showcasePages), {})
phoneSimulator.askPrivacy = askPrivacy
