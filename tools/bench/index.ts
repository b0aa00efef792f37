import { setUpCamera } from './camera'
import { measure } from './measure'

/** Prints the median of several runs for the release build, or for several builds in turn: `npm run bench -- dist-before dist`. */
const runs = Number(process.env.RUNS ?? 5)
const folders = process.argv.length > 2 ? process.argv.slice(2) : ['dist']

const aims = {
  'ms  home tab with its lists': 600,
  'ms  the same at a later start': '',
  'ms  main thread blocked by the start': 60,
  'KB  scripts before the home tab': 90,
  'ms  page change, code not loaded': 250,
  'ms  the same, with its list': '',
  'ms  page change, code loaded': 50,
  'ms  the same, with its list again': '',
  'ms  back': 50,
  'ms  order tab for the first time': 300,
  'ms  the same, with its orders': '',
  'frames a second while pages change': 60,
  'frames a second in a list of 1000': 60,
  'frames a second in 500 posts': 60,
}
type Figures = Record<keyof typeof aims, number>

const median = (values: number[]) => [...values].sort((a, b) => a - b)[Math.floor(values.length / 2)]!

await setUpCamera()
const measured = folders.map((): Figures[] => [])
for (let run = 0; run < runs; run++)
  for (const [place, folder] of folders.entries()) measured[place]!.push(await measure(folder))

const width = Math.max(...folders.map(({ length }) => length), 6) + 2
const columns = (words: string[]) => words.map(word => word.padStart(width)).join('')
console.log(columns([...folders, 'aim']))
for (const name of Object.keys(aims) as (keyof Figures)[])
  console.log(
    columns([...measured.map(all => median(all.map(figures => figures[name])).toFixed(0)), String(aims[name])]) +
      '  ' +
      name,
  )
process.exit()
