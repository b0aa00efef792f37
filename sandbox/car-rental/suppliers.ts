import { wordmark } from '../marks'
import { seededRandom } from '../random.mjs'

/** Car rental companies. All are invented. */
export interface Supplier {
  id: number
  name: string
  logo: string
  /** Relative to the prices of the first supplier. */
  priceFactor: number
  /** Ages of accepted drivers. */
  ages: [from: number, to: number]
  /** From 0 to 5. */
  score: number
  international: boolean
}

const names = [
  ...['Merula', 'Tavo', 'Ostra', 'Pellin', 'Corvio', 'Halden'],
  ...['Miro', 'Lanza', 'Quill', 'Sunda', 'Norrby', 'Keystone'],
]

export const suppliers = names.map((name, index): Supplier => {
  const { between, pick } = seededRandom(`supplier ${name}`)
  return {
    id: index + 1,
    name,
    logo: wordmark(name),
    priceFactor: index ? Number(between(0.86, 1.2).toFixed(2)) : 1,
    ages: [index ? pick([18, 21, 23, 25]) : 18, pick([70, 75, 80])],
    score: Number(between(3.9, 4.9).toFixed(1)),
    international: index < 6,
  }
})
