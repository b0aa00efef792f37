import { spawn } from 'node:child_process'
import { mkdirSync, writeFileSync } from 'node:fs'

/**
 * `npm test`: all checks in parallel, then the stories if they passed. A check that fails prints its output.
 * At the end, it names the commands of the service that no test has sent.
 */

const cache = ['--cache', '--cache-location', 'node_modules/.cache/prettier']
const vitest = ['vitest/vitest.mjs', 'run', '--project']
const checks = {
  formatting: ['prettier/bin/prettier.cjs', '--check', '.', '--log-level', 'warn', ...cache],
  types: ['vue-tsc/bin/vue-tsc.js', '--noEmit'],
  lint: ['eslint/bin/eslint.js', '.'],
  'code tests': [...vitest, 'code', '--reporter=dot'],
  // The release build plus `window.phone`, which lets the stories simulate the phone.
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
  const output = []
  for (const stream of [child.stdout, child.stderr]) stream.on('data', part => output.push(part))
  const passed = await ended(child)
  console.log(`${passed ? '✓' : '✗'} ${name}, ${Math.round((Date.now() - from) / 1000)} s`)
  if (!passed) process.stdout.write(Buffer.concat(output))
  return passed
}

/** Starts the list in which all tests note the commands that they send: see `sandbox/sent-commands.ts`. */
const listCommands = () => {
  const folder = 'node_modules/.cache'
  process.env.SENT_COMMANDS = `${folder}/sent-commands`
  mkdirSync(folder, { recursive: true })
  writeFileSync(process.env.SENT_COMMANDS, '')
}

/** With words, runs only the tests and stories whose file names contain one of them. */
export const test = async words => {
  if (!words.length) listCommands()
  const names = words.length ? ['trial build'] : Object.keys(checks)
  console.log(`In parallel: ${names.join(', ')}`)
  const passed = await Promise.all(names.map(check))
  if (!passed.every(Boolean)) return false
  console.log(words.length ? 'Tests and stories' : 'Stories, in a browser with the trial build')
  if (!(await ended(start([...vitest, words.length ? '*' : 'stories', ...words], 'inherit')))) return false
  return words.length > 0 || ended(start(['tsx/dist/cli.mjs', 'tools/never-sent.ts'], 'inherit'))
}
