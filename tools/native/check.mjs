import { existsSync } from 'node:fs'
import { version } from './identity.mjs'
import { forShop, settings } from './settings.mjs'

/** Runs before each `cap sync`, and stops it if the build can't work on a phone or a shop would reject it. */

const platform = process.env.CAPACITOR_PLATFORM_NAME

const folder = [/^https:\/\/.+\/$/, 'an https address that ends with "/"']
const host = [/^https:\/\/.+[^/]$/, 'an https address that doesn’t end with "/"']
const needed = {
  VITE_APP_API: folder,
  VITE_HOTEL_API: folder,
  VITE_WEB_HOST: folder,
  VITE_POLICY_HOST: folder,
  VITE_PICTURE_HOST: folder,
  VITE_MAP_HOST: host,
  VITE_TRANSLATION_HOST: host,
  VITE_ASSISTANT_HOST: host,
  VITE_PASSWORD_KEY: [/./, 'the service’s public key'],
  VITE_PROOF_MARKER: [/^[!-~]{11}$/, '11 characters'],
  VITE_TRADE_MARKER: [/^[A-Z_]{13}$/, '13 capital letters and underscores'],
  VITE_TRADE_DIGITS: [/^\d{4}$/, 'four digits'],
  VITE_SERVICE_PHONE: [/\d/, 'a phone number'],
  VITE_SERVICE_EMAIL: [/.@./, 'a mail address'],
  ...((platform === 'ios' || forShop) && { VITE_STORE_ADDRESS: [/^https:/, 'the address of the app in the shop'] }),
}

const choice = [/^(on|off)$/, '"on" or "off"']
const optional = {
  VITE_SHOP: choice,
  VITE_PUSH_SERVICE: choice,
  VITE_EXEMPT_ENCRYPTION: choice,
  VITE_BUILD_NUMBER: [/^[1-9]\d{0,8}$/, 'a whole number of up to nine digits'],
}

const faults = Object.entries({ ...optional, ...needed })
  .filter(([name, [form]]) => (name in needed || settings[name]) && !form.test(settings[name] ?? ''))
  .map(([name, [, meaning]]) => `${name} must be ${meaning}.`)

if (!/^\d{1,3}(\.\d{1,3}){2}$/.test(version))
  faults.push(`The version in package.json must be three numbers, such as 6.5.0: the shops refuse ${version}.`)

const firebase = 'android/app/google-services.json'
if (platform === 'android' && settings.VITE_PUSH_SERVICE === 'on' && !existsSync(firebase))
  faults.push(`${firebase} is missing: with VITE_PUSH_SERVICE=on, the app would crash at each start.`)

if (faults.length) {
  console.error(`
This build can’t go on phones:
  ${faults.join('\n  ')}
Correct this (README.md, "On a phone"), then run: npm run build && npx cap sync ${platform}
`)
  process.exit(1)
}
