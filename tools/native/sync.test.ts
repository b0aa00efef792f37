import { spawnSync } from 'node:child_process'
import { cpSync, mkdirSync, mkdtempSync, readdirSync, readFileSync, rmSync, symlinkSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join, resolve } from 'node:path'
import { afterAll, beforeAll, expect, it } from 'vitest'

/** Adds and syncs native projects with the installed Capacitor, in a folder beside the repository's own projects. */

const project = mkdtempSync(join(tmpdir(), 'native-'))

afterAll(() => rmSync(project, { recursive: true }))

const settings = {
  VITE_APP_API: 'https://service.test/app/',
  VITE_HOTEL_API: 'https://service.test/hotel/',
  VITE_WEB_HOST: 'https://service.test/',
  VITE_POLICY_HOST: 'https://service.test/',
  VITE_PICTURE_HOST: 'https://service.test/',
  VITE_MAP_HOST: 'https://maps.test',
  VITE_TRANSLATION_HOST: 'https://words.test',
  VITE_ASSISTANT_HOST: 'https://answers.test',
  VITE_PASSWORD_KEY: 'MIIB',
  VITE_PROOF_MARKER: 'golf-proof1',
  VITE_TRADE_MARKER: 'TRADE_SECRETS',
  VITE_TRADE_DIGITS: '0815',
  VITE_SERVICE_PHONE: '+49 30 123456',
  VITE_SERVICE_EMAIL: 'help@service.test',
}
const inShop = { VITE_SHOP: 'on', VITE_STORE_ADDRESS: 'https://shop.test/app' }

/** Runs a script in the project after a build with these settings. Returns what it printed if it failed. */
const run = (script: string[], changed: Record<string, string>, platform?: string) => {
  writeFileSync(join(project, 'dist/build.json'), JSON.stringify({ ...settings, ...changed }))
  const env = { ...process.env, ...(platform && { CAPACITOR_PLATFORM_NAME: platform }) }
  const { status, stdout, stderr } = spawnSync(process.execPath, script, { cwd: project, env, encoding: 'utf8' })
  return status === 0 ? '' : stdout + stderr
}
/** The command `cap` itself refuses to run with the oldest Node that the other scripts support. */
const cap = (command: string, platform: string, changed: Record<string, string> = {}) =>
  expect(run(['-e', "require('@capacitor/cli/dist/index.js').run()", 'cap', command, platform], changed)).toBe('')

/** All texts of a native project, by file. */
const textsOf = (folder: string) =>
  Object.fromEntries(
    readdirSync(join(project, folder), { recursive: true, encoding: 'utf8' })
      .filter(file =>
        /\.(xml|java|gradle|plist|strings|pbxproj|storyboard|xcprivacy)$|(Delegate\.swift|config\.json)$/.test(file),
      )
      .map(file => [file, readFileSync(join(project, folder, file), 'utf8')]),
  )

beforeAll(() => {
  for (const shared of ['node_modules', 'tools', 'native', 'src']) symlinkSync(resolve(shared), join(project, shared))
  for (const file of ['package.json', 'capacitor.config.ts']) cpSync(file, join(project, file))
  mkdirSync(join(project, 'dist'))
  writeFileSync(join(project, 'dist/index.html'), '')
  cap('add', 'android')
  cap('add', 'ios', inShop)
}, 60_000)

it('completes Android projects for their own builds: only outside shops, the app may install its updates', () => {
  const first = textsOf('android')
  const manifest = 'app/src/main/AndroidManifest.xml'
  expect(first[manifest]).toContain('REQUEST_INSTALL_PACKAGES')
  expect(first[manifest]).not.toContain('ACCESS_FINE_LOCATION')
  expect(first['app/build.gradle']).toMatch(/versionCode \d+\n/)

  cap('sync', 'android', { ...inShop, VITE_BUILD_NUMBER: '7001' })
  const inShops = textsOf('android')
  expect(inShops[manifest]).not.toContain('REQUEST_INSTALL_PACKAGES')
  expect(inShops['app/build.gradle']).toContain('versionCode 7001\n')

  cap('sync', 'android')
  expect(textsOf('android')).toEqual(first)
})

it('completes iOS projects, with the answer about encryption and the number of each build', () => {
  const first = textsOf('ios')
  expect(first['App/App/Info.plist']).not.toContain('ITSAppUsesNonExemptEncryption')
  expect(first['App/App/capacitor.config.json']).not.toContain('errorPath')

  cap('sync', 'ios', { ...inShop, VITE_BUILD_NUMBER: '7001', VITE_EXEMPT_ENCRYPTION: 'on' })
  const changed = textsOf('ios')
  expect(changed['App/App/Info.plist']).toContain('<key>ITSAppUsesNonExemptEncryption</key><false/>')
  expect(changed['App/App.xcodeproj/project.pbxproj']!.match(/CURRENT_PROJECT_VERSION = 7001;/g)).toHaveLength(2)

  cap('sync', 'ios', inShop)
  expect(textsOf('ios')).toEqual(first)
})

it.each([
  ['android', { VITE_APP_API: '' }, 'VITE_APP_API'],
  ['android', { VITE_WEB_HOST: 'https://service.test' }, 'VITE_WEB_HOST'],
  ['android', { VITE_TRADE_DIGITS: '815' }, 'VITE_TRADE_DIGITS'],
  ['android', { VITE_SHOP: 'yes' }, 'VITE_SHOP'],
  ['android', { VITE_SHOP: 'on' }, 'VITE_STORE_ADDRESS'],
  ['ios', {}, 'VITE_STORE_ADDRESS'],
  ['android', { VITE_BUILD_NUMBER: '6.5' }, 'VITE_BUILD_NUMBER'],
  ['android', { VITE_PUSH_SERVICE: 'on' }, 'google-services.json'],
])('refuses to sync a build for %s with %o', (platform, changed: Record<string, string>, named) => {
  expect(run(['tools/native/check.mjs'], changed, platform)).toContain(named)
})
