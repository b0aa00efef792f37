import { readFileSync, readdirSync } from 'node:fs'
import { basename, resolve } from 'node:path'
import type { Plugin } from 'vite'
import { settings } from '../../src/service/settings.ts'

type Texts = Record<string, string | undefined>
const catalogues = /\/src\/locales\/[\w-]+\.json$/
const ownFolder = resolve('src/locales/own')

/** Some texts contain the sandbox's phone number and mail address. The build replaces them by the service's. */
const withContacts = (texts: string, { VITE_SERVICE_PHONE, VITE_SERVICE_EMAIL }: Record<string, string>) =>
  texts
    .replaceAll(settings.servicePhone, VITE_SERVICE_PHONE ?? settings.servicePhone)
    .replaceAll(settings.serviceEmail, VITE_SERVICE_EMAIL ?? settings.serviceEmail)

/**
 * Merges `locales/own/`, where each text has all its translations side by side, into the catalogue of each language. The
 * app loads only the catalogue of the current language.
 */
export const ownTexts = (): Plugin => ({
  name: 'own-texts',
  enforce: 'pre',
  transform: {
    filter: { id: catalogues },
    handler(catalogue, id) {
      const texts = JSON.parse(catalogue) as Texts
      for (const file of readdirSync(ownFolder).filter(name => name.endsWith('.json'))) {
        const path = resolve(ownFolder, file)
        this.addWatchFile(path)
        const own = Object.entries(JSON.parse(readFileSync(path, 'utf8')) as Record<string, Texts>)
        for (const [key, translations] of own) {
          if (key in texts) this.error(`"${key}" in ${file} already exists: use that text, or another key`)
          texts[key] = translations[basename(id, '.json')]
        }
      }
      return { code: withContacts(JSON.stringify(texts), this.environment.config.env), map: null }
    },
  },
})

const quotedWords = (file: string) =>
  readFileSync(resolve('src', file), 'utf8').match(/(?<=['"])[^'"\n]+(?=['"])/g) ?? []

/** Drops the texts whose keys occur in no source file: the vocabulary has unused ones, and every start loads the catalogue. */
export const usedTexts = (): Plugin => {
  let named: Set<string>
  return {
    name: 'used-texts',
    apply: 'build',
    enforce: 'pre',
    buildStart() {
      const sources = readdirSync('src', { recursive: true, encoding: 'utf8' }).filter(file => /\.(vue|ts)$/.test(file))
      named = new Set(sources.flatMap(quotedWords))
    },
    transform: {
      filter: { id: catalogues },
      handler: catalogue => ({
        code: JSON.stringify(
          Object.fromEntries(Object.entries(JSON.parse(catalogue) as Texts).filter(([key]) => named.has(key))),
        ),
        map: null,
      }),
    },
  }
}
