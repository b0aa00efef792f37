import { sheet, bend, mix } from './pen.mjs'
import { light } from './light.mjs'
import { peak } from './land.mjs'
import { fir } from './plants.mjs'

// The same colours as on the resort page.
const easy = '#66c1ff'
const middle = '#0097ff'
const hard = '#14212e'

// x counts from the centre; half of the pictures are mirrored.
const runsByColour = [
  [
    easy,
    [
      [30, 250],
      [150, 300],
      [230, 370],
      [120, 430],
      [170, 500],
      [60, 560],
    ],
  ],
  [
    easy,
    [
      [-60, 330],
      [-210, 370],
      [-250, 440],
      [-130, 500],
      [-30, 556],
    ],
  ],
  [
    middle,
    [
      [10, 110],
      [90, 180],
      [30, 250],
      [-40, 300],
      [-60, 380],
      [10, 440],
      [0, 550],
    ],
  ],
  [
    middle,
    [
      [10, 110],
      [-80, 190],
      [-60, 260],
      [-150, 310],
      [-120, 400],
      [-60, 470],
      [-20, 552],
    ],
  ],
  [
    hard,
    [
      [10, 110],
      [150, 200],
      [250, 290],
      [300, 400],
      [210, 480],
      [80, 558],
    ],
  ],
]
const lifts = [
  [20, 562, -20, 250],
  [-20, 250, 10, 112],
  [40, 560, 262, 300],
]

/** The piste map of a ski resort, with runs by difficulty, lifts and forest. */
export function pistes(random) {
  const page = sheet(800, 600)
  const day = light(random, ['noon'])
  const mirror = random.side()
  const at = x => 400 + mirror * x
  const scene = { page, random, day, horizon: 300, mirror }
  page.box(
    0,
    0,
    800,
    600,
    page.fade([
      [0, '#a9d8f5'],
      [0.6, '#eaf5fb'],
    ]),
  )
  for (const [x, y, wide, distance] of [
    [-300, 150, 300, 0.5],
    [310, 130, 300, 0.45],
    [20, 40, 420, 0.1],
  ])
    peak(scene, at(x), y, wide, 420, { distance, snow: 0.95, rock: '#9fb0c4' })
  page.path(
    bend([
      [-60, 330],
      [160, 290],
      [400, 330],
      [640, 285],
      [860, 330],
      [860, 700],
      [-60, 700],
    ]),
    page.fade([
      [0, '#fbfdfe'],
      [0.4, '#dde9f2'],
      [1, '#cadbe8'],
    ]),
  )
  const runs = runsByColour.map(([colour, points]) => ({
    colour,
    points: points.map(([x, y]) => [x + random.between(-12, 12), y]),
  }))
  const halves = runs.flatMap(({ points }) =>
    points.flatMap((point, i) =>
      i ? [0.25, 0.5, 0.75, 1].map(share => point.map((v, j) => points[i - 1][j] * (1 - share) + v * share)) : [point],
    ),
  )
  const tree = fir(page, random, day, '#4a7568', true)
  for (let i = 0; i < 120; i++) {
    const [x, y] = [random.between(-400, 400), 325 + i * 2.4]
    if (halves.every(([a, b]) => Math.hypot(a - x, b - y + 12) > 34))
      page.again(tree, at(x), y, random.between(0.28, 0.42) * (0.6 + y / 700))
  }
  const lines = runs.map(({ colour, points }) => [
    colour,
    bend(
      points.map(([x, y]) => [at(x), y]),
      false,
    ),
  ])
  for (const [, line] of lines) page.line(line, '#ffffff', 26, 'stroke-linecap="round"')
  for (const [colour, line] of lines) page.line(line, colour, 7, 'stroke-linecap="round"')
  const steel = mix('#14212e', '#ffffff', 0.25)
  for (const [x1, y1, x2, y2] of lifts) {
    const rope = `M${at(x1)} ${y1}L${at(x2)} ${y2}`
    page.line(rope, steel, 1.5)
    page.line(rope, steel, 5, 'stroke-dasharray="0 22" stroke-linecap="round"')
    for (const [x, y] of [
      [x1, y1],
      [x2, y2],
    ])
      page.box(at(x) - 9, y - 7, 18, 14, steel, 'rx="4" stroke="#fff" stroke-width="2.5"')
  }
  return page.text()
}
