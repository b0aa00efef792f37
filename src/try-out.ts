import './phone/play'
import { setUpPages } from './phone/pages'
import { showcasePages } from './showcase/pages'

/** What only trial builds and the development server have. */
setUpPages(Object.values(showcasePages), {})
