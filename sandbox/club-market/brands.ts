/*
 * Keeps the club companies and serves their logos as SVG. The list drawn feeds both sides: brands
 * takes the names and gives each a logo address, and the route in brandMarks answers that address
 * with the art from the same place in the list.
 */
import { Hono } from 'hono'
import type { Words } from '../words'

/** Companies that run clubs, with their logos. */
export interface Brand {
  id: number
  name: Words
  mark: string
}

const serif = `font-family="Georgia,'Noto Serif',serif"`
const plain = 'font-family="Arial,Helvetica,sans-serif"'

/**
 * The place in this list becomes the id and the file name, so a new entry belongs at the end; put
 * earlier, it would shift the ids after it.
 */
const drawn: [name: Words, art: string][] = [
  [
    ['Tidewick', '潮威'],
    `<path stroke="#0f3d5c" stroke-width="5" stroke-linecap="round" d="M62 34q10-12 19 0t19 0 19 0 19 0M72 52q9-10 14 0t14 0 14 0 14 0"/><text x="100" y="98" ${serif} font-size="27" fill="#0f3d5c">Tidewick</text>`,
  ],
  [
    ['Pinehythe', '松湾'],
    `<path fill="#1f5a43" d="M100 10l19 26h-9l15 22H75l15-22h-9zM97 58h6v10h-6z"/><text x="100" y="99" ${plain} font-size="18" font-weight="700" letter-spacing="3" fill="#1f5a43">PINEHYTHE</text>`,
  ],
  [
    ['Sandvale', '沙谷'],
    `<circle cx="100" cy="36" r="25" fill="#e2a13c"/><path fill="#b5532f" d="M75 36q14-12 27-2t23 2a25 25 0 0 1-50 0z"/><text x="100" y="98" ${plain} font-size="25" font-weight="700" letter-spacing="-.5" fill="#7a351d">sandvale</text>`,
  ],
  [
    ['Highmere', '高湖'],
    `<path stroke="#27384a" stroke-width="4.5" stroke-linejoin="round" d="M72 58l28-46 28 46zM86 58l14-23 14 23"/><text x="100" y="98" ${serif} font-size="21" letter-spacing="3" fill="#27384a">HIGHMERE</text>`,
  ],
  [
    ['Corvane', '柯凡'],
    `<path fill="#8d1f35" d="M100 10l28 9v20q0 20-28 30-28-10-28-30V19z"/><path stroke="#fff" stroke-width="4" stroke-linecap="round" d="M93 52V26l18 7-18 7"/><text x="100" y="99" ${serif} font-size="25" font-style="italic" fill="#8d1f35">Corvane</text>`,
  ],
  [
    ['Lumarra', '露玛拉'],
    `<path fill="#5a4390" d="M112 12a27 27 0 1 0 13 44A30 30 0 0 1 112 12z"/><circle cx="123" cy="28" r="5" fill="#f0b64a"/><text x="100" y="98" ${plain} font-size="22" letter-spacing="5" fill="#5a4390">lumarra</text>`,
  ],
]

export const brands: Brand[] = drawn.map(([name], place) => ({
  id: place + 1,
  name,
  mark: `/sandbox/brands/${place + 1}.svg`,
}))

export const brandMarks = new Hono()
// parseInt stops at the dot: 3.svg gives 3, and its art is at index 2.
brandMarks.get('/sandbox/brands/:name{\\d+\\.svg}', context => {
  // For 0.svg or 7.svg the index is outside the six entries, and the empty array then leaves art
  // undefined, which leads to the 404.
  const [, art] = drawn[parseInt(context.req.param('name')) - 1] ?? []
  if (!art) return context.notFound()
  // The art inherits the missing fill and the middle anchor, so shapes need their own fill or
  // stroke, and text at x=100 is centred in the width of 200.
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 200 120" fill="none" text-anchor="middle">${art}</svg>`
  // Browsers may keep a logo for a day, so changed art can show up late.
  return context.body(svg, 200, { 'content-type': 'image/svg+xml', 'cache-control': 'max-age=86400' })
})
