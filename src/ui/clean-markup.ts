import createPurifier from 'dompurify'
import { settings } from '@/service/settings'

/**
 * Allows only formatting in markup from the service and from members: no scripts or forms, and no classes or styles
 * that could cover the page.
 */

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

/** The class of a link that replaces an external image. */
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

/**
 * External images are replaced in texts by strangers: loading one tells its host who reads, and its address can leak
 * what was written.
 */
let byStranger = false
/** Buttons must not contain links, so only their text is kept. */
let inButton = false

/** The address only opens on a tap. */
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

export interface MarkupOptions {
  /** Written by members or the assistant: images load only from the service's own hosts, others become links. */
  stranger?: boolean
  /** Inside a button: links become plain text. */
  inButton?: boolean
}

/** Without tags there is nothing to sanitise. */
export const cleanMarkup = (markup: string, options: MarkupOptions = {}) => {
  byStranger = !!options.stranger
  inButton = !!options.inButton
  return markup.includes('<') ? purify(markup) : markup
}
