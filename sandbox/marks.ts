import { Hono } from 'hono'
import { existsSync, readFileSync } from 'node:fs'
import { join } from 'node:path'

/** Small pictures used in answers: icons of included services, and badges with a few letters. */

export const serviceIcon = (name: string) => `/sandbox/images/ico/${name}.png`
export const markAddress = (letters: string) => `/sandbox/marks/${letters}.svg`

const drawing = { 'content-type': 'image/svg+xml', 'cache-control': 'max-age=86400' }

const mark = (letters: string) => {
  const width = 16 + letters.length * 14
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} 32" width="${width}" height="32"><rect x="1" y="1" width="${width - 2}" height="30" rx="6" fill="#fff" stroke="#c9d6e2" stroke-width="1.5"/><text x="50%" y="21.5" text-anchor="middle" font-family="system-ui,sans-serif" font-size="15" font-weight="600" fill="#14212e">${letters}</text></svg>`
}

/** The logo of a car rental company: its name in colour. */
export const wordmark = (name: string) => `/sandbox/wordmarks/${encodeURIComponent(name)}.svg`
const inks = ['#c2262e', '#0a7f78', '#1b2f63', '#15181c', '#7a3fb0', '#b85c00']
const drawWordmark = (name: string) => {
  const width = 40 + name.length * 17
  const ink = inks[(name.length * 7 + name.charCodeAt(1)) % inks.length]!
  const text = name.replaceAll('&', '&amp;').replaceAll('<', '&lt;')
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} 56" width="${width}" height="56"><path d="M10 44H${width - 10}" stroke="${ink}" stroke-width="4" opacity=".35"/><text x="50%" y="34" text-anchor="middle" font-family="Arial,Helvetica,sans-serif" font-size="28" font-weight="700" fill="${ink}">${text}</text></svg>`
}

export const weatherIcons = '/sandbox/images/weather'

/** The app's own icons, with their colours filled in. */
const iconFile = (name: string) => join(import.meta.dirname, `../src/ui/icons/${name}.svg`)
const coloured = (svg: string) =>
  svg.replaceAll('var(--icon-mark,currentColor)', '#0097ff').replaceAll('currentColor', '#14212e')

export const marks = new Hono()

marks.get('/sandbox/marks/:letters{[A-Z]+\\.svg}', context =>
  context.body(mark(context.req.param('letters').slice(0, -4)), 200, drawing),
)
marks.get('/sandbox/wordmarks/:name{.+\\.svg}', context =>
  context.body(drawWordmark(context.req.param('name').slice(0, -4)), 200, drawing),
)
marks.get(`${weatherIcons}/:name{(sun|fair|cloud|snow)\\.png}`, context => {
  const file = join(import.meta.dirname, `pictures/weather/${context.req.param('name').slice(0, -4)}.svg`)
  return context.body(readFileSync(file, 'utf8'), 200, drawing)
})
marks.get('/sandbox/images/ico/:name{[a-z-]+\\.png}', context => {
  const file = iconFile(context.req.param('name').slice(0, -4))
  return existsSync(file) ? context.body(coloured(readFileSync(file, 'utf8')), 200, drawing) : context.notFound()
})
