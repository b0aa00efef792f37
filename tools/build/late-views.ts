import { existsSync, readFileSync, readdirSync } from 'node:fs'
import type { Plugin } from 'vite'

/**
 * Moves the `import()` of each page's view out of the page tables, which are loaded at the start, into one file that is
 * loaded with the first page that opens. Otherwise each new page would slow down the start.
 */

export const viewLoaders = 'virtual:view-loaders'
const lateView = 'virtual:late-view'
const modules: Record<string, () => string> = {
  // Once loaded, the list is kept: another `import()` would let the browser render before the page is requested.
  [lateView]: () => `
    let views
    const loadViews = async () => ({ views } = await import('${viewLoaders}'))
    export const lateView = place => () => (views ? views[place]() : loadViews().then(() => views[place]()))`,
  [viewLoaders]: () =>
    `export const views = [${allViews()
      .map(file => `() => import('/${file}')`)
      .join()}]`,
}

const viewImport = /\(\) => import\('\.(\/[^']+\.vue)'\)/g
/** The home tab is part of the start, and the showcase is not in the release. */
const isTable = /\/(src\/(?!(?:home|showcase)\/)[\w-]+)\/pages\.ts$/

/** The tables refer to views by their index in this list, to save bytes. */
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
    // Not `test`: the pattern is global and would keep its `lastIndex`.
    if (!domain || !code.match(viewImport)) return
    const views = allViews()
    const late = code.replace(viewImport, (_, view) => `lateView(${views.indexOf(domain + view)})`)
    return { code: `import { lateView } from '${lateView}'\n${late}`, map: null }
  },
})
