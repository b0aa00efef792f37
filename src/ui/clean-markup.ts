import createPurifier from 'dompurify'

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

const harmless = ({ style }: HTMLElement) =>
  styles
    .filter(name => style.getPropertyValue(name))
    .map(name => `${name}:${style.getPropertyValue(name)}`)
    .join(';')

const purifier = createPurifier(window)
purifier.addHook('uponSanitizeAttribute', (element, attribute) => {
  if (attribute.attrName === 'style') attribute.attrValue = harmless(element as HTMLElement)
})

const purify = (markup: string) =>
  purifier.sanitize(markup, {
    ALLOWED_TAGS: tags,
    ALLOWED_ATTR: attributes,
    SANITIZE_NAMED_PROPS: true,
    ALLOW_DATA_ATTR: false,
    ALLOW_ARIA_ATTR: false,
  })

/** Without a tag there is nothing to clean. */
export const cleanMarkup = (markup: string) => (markup.includes('<') ? purify(markup) : markup)
