import { sheet, mix, ridge, below, bend } from './pen.mjs'

const width = 856
const height = 540

/** The colours of the land on each card, and of its sun. */
const looks = [
  { sky: ['#0b2547', '#1d5f95', '#74b4d3'], lands: ['#1f5a86', '#14446b', '#0c2c4b'], foil: '#fdf6e3', sea: true },
  { sky: ['#bfe0dc', '#e4f3ee', '#fbfdf8'], lands: ['#8cc4bb', '#4f9c92', '#1f6f68'], foil: '#ffffff', steep: true },
  { sky: ['#f2b98a', '#f7d3a6', '#fdeccf'], lands: ['#e08a5a', '#c4603a', '#8e3a24'], foil: '#fff4dd', soft: true },
  { sky: ['#123c31', '#2f6a54', '#9cc6a4'], lands: ['#3f7f62', '#245a45', '#12392d'], foil: '#f3f1c9', steep: true },
  { sky: ['#eef0ec', '#f7f4ea', '#fbf7ec'], lands: ['#d9d3bd', '#b9b48f', '#7f8a5c'], foil: '#f0b64a', soft: true },
  { sky: ['#3d2a52', '#a8577a', '#f6b79a'], lands: ['#8a4a70', '#5c3560', '#33234a'], foil: '#ffe3c2', sea: true },
]

/** A membership card: a landscape with a low sun, and a green with its flag, always at the same position. */
export function membership(random) {
  const { sky, lands, foil, sea, steep, soft } = random.pick(looks)
  const page = sheet(width, height)
  const [x, y, size] = [random.between(560, 700), random.between(120, 200), random.between(44, 70)]
  page.box(
    0,
    0,
    width,
    height,
    page.fade([
      [0, sky[0]],
      [0.45, sky[1]],
      [0.8, sky[2]],
    ]),
  )
  const halo = page.glow([
    [0, foil, 0.5],
    [0.4, foil, 0.16],
    [1, foil, 0],
  ])
  page.dot(x, y, size * 4.2, halo)
  page.dot(x, y, size, foil)
  if (sea) shine(page, random, { x, size, foil, tones: [mix(sky[2], lands[0], 0.45), lands[1]] })
  lands.forEach((tone, place) => {
    const ground = page.fade([
      [0, mix(tone, '#ffffff', 0.12)],
      [0.6, tone],
    ])
    const rise = (steep ? 110 : 44) * [1, 0.8, 0.5][place]
    const line = place === 2 ? green : land(random, { y: [sea ? 352 : 330, 410][place], rise, soft, sea, place })
    page.path(steep && place < 2 ? below(line, 560) : bend([...line, [width + 60, 620], [-60, 620]]), ground)
  })
  page.dot(402, 497, 9, mix(lands[2], '#000000', 0.4), 3)
  page.line('M402 497V370', '#ffffff', 5, 'stroke-linecap="round"')
  page.path('M404 372l58 19-58 19z', '#ff7a3d')
  const edge = page.fade(
    [
      [0, '#ffffff', 0.1],
      [1, '#ffffff', 0.01],
    ],
    [0, 0, 1, 1],
  )
  page.path(`M0 0H${width}L360 ${height}H0z`, edge)
  return page.text()
}

const green = [
  [-90, 524],
  [120, 508],
  [330, 488],
  [560, 474],
  [720, 478],
  [860, 494],
  [960, 500],
]

/** Next to the sea, the land slopes down into it. */
const land = (random, { y, rise, soft, sea, place }) =>
  ridge(random, { x0: -90, x1: width + 90, y, rise, rough: soft ? 0.34 : 0.5, steps: soft ? 3 : 5 }).map(([px, py]) => [
    px,
    sea ? py + Math.max(0, (px - 330 - place * 90) / (place ? 6 : 3.2)) : py,
  ])

function shine(page, random, { x, size, foil, tones: [far, near] }) {
  const water = page.fade([
    [0, far],
    [1, near],
  ])
  page.box(0, 330, width, 210, water)
  for (let row = 0; row < 7; row++) {
    const half = size * (0.5 + row * 0.26) * random.between(0.7, 1.1)
    const start = Math.round(x - half + random.between(-14, 14))
    const look = `opacity="${(0.85 - row * 0.1).toFixed(2)}" stroke-linecap="round"`
    page.line(`M${start} ${342 + row * 15}h${Math.round(half * 2)}`, foil, 3.4, look)
  }
}
