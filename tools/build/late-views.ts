import { existsSync, readFileSync, readdirSync } from 'node:fs'
import type { Plugin } from 'vite'

/**
 * Takes the way to each page's code out of the page tables: they are loaded with the app, which would start the slower
 * the more pages it has. A file that comes with the first page that opens holds them all.
 */

export const ways = 'virtual:ways'
const lateView = 'virtual:late-view'
const modules: Record<string, () => string> = {
  [lateView]: () => `export const lateView = place => () => import('${ways}').then(({ views }) => views[place]())`,
  [ways]: () =>
    `export const views = [${allViews()
      .map(file => `() => import('/${file}')`)
      .join()}]`,
}

const viewImport = /\(\) => import\('\.(\/[^']+\.vue)'\)/g
/** The home tab comes with the app, and pages to try things on are not in the release. */
const isTable = /\/(src\/(?!(?:home|showcase)\/)[\w-]+)\/pages\.ts$/

/** The tables name views by their places in it: names would take as much room as the rest of a row. */
const allViews = () =>
  readdirSync('src')
    .map(domain => `src/${domain}/pages.ts`)
    .filter(table => isTable.test(`/${table}`) && existsSync(table))
    .flatMap(table =>
      [...readFileSync(table, 'utf8').matchAll(viewImport)].map(([, view]) => table.replace('/pages.ts', view!)),
    )

export const lateViews = (): Plugin => ({
  name: 'late-views',
  apply: 'build',
  enforce: 'pre',
  resolveId: id => (id in modules ? id : undefined),
  load: id => modules[id]?.(),
  transform(code, id) {
    const [, domain] = isTable.exec(id) ?? []
    // To test a pattern leaves a mark in it, from which the next search would begin.
    if (!domain || !code.match(viewImport)) return
    const views = allViews()
    const late = code.replace(viewImport, (_, view) => `lateView(${views.indexOf(domain + view)})`)
    return { code: `import { lateView } from '${lateView}'\n${late}`, map: null }
  },
})
