import createPurifier from 'dompurify'
import { settings } from '@/service/settings'

/** Markup from the service and from members may shape its text, and nothing else: no scripts, no forms, no classes or styles with which it could lie over the page. */

const tags = [
  'a',
  'b',
  'blockquote',
  'br',
  'caption',
  'center',
  'code',
  'dd',
  'del',
  'div',
  'dl',
  'dt',
  'em',
  'figcaption',
  'figure',
  'font',
  'h1',
  'h2',
  'h3',
  'h4',
  'h5',
  'h6',
  'hr',
  'i',
  'img',
  'ins',
  'li',
  'ol',
  'p',
  'pre',
  's',
  'section',
  'small',
  'span',
  'strong',
  'sub',
  'sup',
  'table',
  'tbody',
  'td',
  'tfoot',
  'th',
  'thead',
  'tr',
  'u',
  'ul',
]
const attributes = ['align', 'alt', 'color', 'colspan', 'height', 'href', 'id', 'rowspan', 'src', 'style', 'width']
const styles = ['text-align', 'color', 'background-color', 'font-weight', 'font-style', 'text-decoration-line']

/** Stands in place of a picture from elsewhere. */
const pictureLink = 'picture-link'

const harmless = ({ style }: HTMLElement) =>
  styles
    .filter(name => style.getPropertyValue(name))
    .map(name => `${name}:${style.getPropertyValue(name)}`)
    .join(';')

const isOwn = ({ src }: HTMLImageElement) => {
  const { protocol, hostname } = new URL(src || '.', location.href)
  const hosts = [location.hostname, ...settings.ownHosts]
  return protocol === 'data:' || hosts.some(host => hostname === host || hostname.endsWith('.' + host))
}

/** A picture that loads tells its host who reads, and its address can carry out what was said. */
let byStranger = false
/** A button can hold no links, so only their words stay. */
let inButton = false

/** The address can still be opened, but only by a tap. */
const linkTo = ({ src, alt, ownerDocument }: HTMLImageElement) =>
  Object.assign(ownerDocument.createElement('a'), {
    ...(!inButton && { href: src }),
    className: pictureLink,
    textContent: alt || src,
  })

const purifier = createPurifier(window)
purifier.addHook('uponSanitizeAttribute', (element, attribute) => {
  if (attribute.attrName === 'style') attribute.attrValue = harmless(element as HTMLElement)
  if (attribute.attrName === 'href' && inButton) attribute.keepAttr = false
  attribute.forceKeepAttr = attribute.attrName === 'class' && attribute.attrValue === pictureLink
})
purifier.addHook('afterSanitizeAttributes', element => {
  if (byStranger && element.tagName === 'IMG' && !isOwn(element as HTMLImageElement))
    element.replaceWith(linkTo(element as HTMLImageElement))
})

const purify = (markup: string) =>
  purifier.sanitize(markup, {
    ALLOWED_TAGS: tags,
    ALLOWED_ATTR: attributes,
    SANITIZE_NAMED_PROPS: true,
    ALLOW_DATA_ATTR: false,
    ALLOW_ARIA_ATTR: false,
  })

export interface MarkupPlace {
  /** Written by members or the assistant: only pictures of the service's own hosts load, others become links. */
  stranger?: boolean
  /** It stands in a button: what its links say can be read, but not opened. */
  inButton?: boolean
}

/** Without a tag there is nothing to clean. */
export const cleanMarkup = (markup: string, place: MarkupPlace = {}) => {
  byStranger = !!place.stranger
  inButton = !!place.inButton
  return markup.includes('<') ? purify(markup) : markup
}
