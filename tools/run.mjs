import { spawnSync } from 'node:child_process'
import { existsSync, readFileSync } from 'node:fs'
import { test } from './test.mjs'

/** Runs `npm start`, `test`, `build` and `bench`. Each installs missing packages first, so that they work in a fresh clone. */

const run = (command, ...words) => {
  const { status } = spawnSync(command, words, { stdio: 'inherit' })
  if (status !== 0) process.exit(status ?? 1)
}

const packagesIn = list => (existsSync(list) ? JSON.parse(readFileSync(list, 'utf8')).packages : {})

const installPackages = () => {
  // Written by npm when an install has completed.
  const installed = packagesIn('node_modules/.package-lock.json')
  const isThere = ([place, { version, optional }]) => !place || optional || installed[place]?.version === version
  if (!Object.entries(packagesIn('package-lock.json')).every(isThere)) run('npm', 'ci', '--loglevel=error')
}

const browsers = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable']
const found = name => spawnSync('which', [name]).status === 0

/** The stories run in a real browser. It is installed on Debian; on other systems the user has to do that. */
const installBrowser = () => {
  if (process.env.CHROMIUM || browsers.some(found)) return
  const root = process.getuid?.() === 0
  if (found('apt-get') && (root || found('sudo'))) {
    const apt = root ? ['apt-get'] : ['sudo', 'apt-get']
    run(...apt, 'update', '-qq')
    run(...apt, 'install', '-y', '-qq', '--no-install-recommends', 'chromium', 'fonts-noto-cjk', 'fonts-noto-core')
    return
  }
  console.error('The browser stories need Chromium or Chrome: install one, or name its path in CHROMIUM.')
  process.exit(1)
}

const tool = (name, ...words) => run(process.execPath, `node_modules/${name}`, ...words)
const build = () => tool('vite/bin/vite.js', 'build', '--logLevel', 'warn')
const script = (file, ...words) => tool('tsx/dist/cli.mjs', file, ...words)

const tasks = {
  start: () => script('tools/start.ts'),
  build,
  bench: () => {
    installBrowser()
    build()
    script('tools/bench/index.ts', ...process.argv.slice(3))
  },
  test: async () => {
    installBrowser()
    if (!(await test(process.argv.slice(3)))) process.exit(1)
  },
}

installPackages()
await tasks[process.argv[2]]()
