import { golf } from './golf.mjs'
import { shapes } from './goods.mjs'
import { seededRandom } from '../random.mjs'
import { sheet } from './pen.mjs'

/** The goods of each picture, by shape, colour, position and scale, and the blurred golf course behind them. */
const scenes = [
  {
    course: ['sea', 14],
    moved: 'translate(-60 -330) scale(1.72)',
    things: [
      ['umbrella', '#0097ff', 60, -14, 0.8],
      ['bag', '#e5563b', 560, -34, 0.9],
      ['cap', '#ffffff', 380, 250, 0.42],
      ['balls', '#f2b544', 246, 268, 0.36],
    ],
  },
  {
    course: ['forest', 9],
    moved: 'translate(-50 -190) scale(1.4)',
    things: [
      ['driver', '#0097ff', 100, -20, 0.86],
      ['balls', '#27384a', 500, 120, 0.62],
    ],
  },
  {
    course: ['sea', 9],
    moved: 'translate(-50 -190) scale(1.4)',
    things: [
      ['cap', '#e5563b', 90, 40, 0.76],
      ['umbrella', '#f2b544', 480, -20, 0.84],
    ],
  },
]

/** The content of an SVG, with a prefix that keeps its ids unique. */
const inner = (svg, prefix) =>
  svg.replace(/^<svg[^>]*>|<\/svg>$/g, '').replace(/(id="|url\(#|href="#)p/g, `$1${prefix}`)

const drawGoods = (things, random) => {
  const page = sheet(1000, 500)
  for (const [name, colour, x, y, size] of things) {
    page.draw(`<g transform="translate(${x} ${y}) scale(${size})">`)
    shapes[name](page, random, colour)
    page.draw('</g>')
  }
  return page.text()
}

/** Goods in front of a golf course. */
export function mall(random) {
  const { course, moved, things } = random.pick(scenes)
  const [land, seed] = course
  const behind = inner(golf(land, seededRandom(`golf-${land}${seed}`)), 's')
  return `<svg xmlns="http://www.w3.org/2000/svg" width="1000" height="500" viewBox="0 0 1000 500" fill="none"><defs><filter id="far" x="-5%" y="-5%" width="110%" height="110%"><feGaussianBlur stdDeviation="8"/></filter></defs><g filter="url(#far)"><g transform="${moved}">${behind}</g></g>${inner(drawGoods(things, random), 'g')}</svg>`
}
