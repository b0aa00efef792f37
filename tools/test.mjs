import { spawn } from 'node:child_process'

/** All that must hold before a change counts. Whatever fails says why as soon as it has ended; the stories begin when the rest is sound. */

const cache = ['--cache', '--cache-location', 'node_modules/.cache/prettier']
const vitest = ['vitest/vitest.mjs', 'run', '--project']
const checks = {
  formatting: ['prettier/bin/prettier.cjs', '--check', '.', '--log-level', 'warn', ...cache],
  types: ['vue-tsc/bin/vue-tsc.js', '--noEmit'],
  lint: ['eslint/bin/eslint.js', '.'],
  'code tests': [...vitest, 'code', '--reporter=dot'],
  // As the release build, but with window.phone, through which the stories play the phone.
  'trial build': ['vite/bin/vite.js', 'build', '--mode', 'trial', '--outDir', 'dist-trial', '--logLevel', 'warn'],
}

const start = ([tool, ...words], stdio) =>
  spawn(process.execPath, [`node_modules/${tool}`, ...words], {
    stdio,
    env: { ...process.env, ...(process.stdout.isTTY && { FORCE_COLOR: '1' }) },
  })

const ended = child => new Promise(resolve => child.on('close', code => resolve(code === 0)))

const check = async name => {
  const from = Date.now()
  const child = start(checks[name], ['ignore', 'pipe', 'pipe'])
  const said = []
  for (const stream of [child.stdout, child.stderr]) stream.on('data', part => said.push(part))
  const sound = await ended(child)
  console.log(`${sound ? '✓' : '✗'} ${name}, ${Math.round((Date.now() - from) / 1000)} s`)
  if (!sound) process.stdout.write(Buffer.concat(said))
  return sound
}

/** With words, only the tests and stories run whose files have one of them in their names. */
export const test = async words => {
  const names = words.length ? ['trial build'] : Object.keys(checks)
  console.log(`Beside each other: ${names.join(', ')}`)
  const sound = await Promise.all(names.map(check))
  if (!sound.every(Boolean)) return false
  console.log(words.length ? 'Tests and stories' : 'Stories, told to the trial build in a browser')
  return ended(start([...vitest, words.length ? '*' : 'stories', ...words], 'inherit'))
}
