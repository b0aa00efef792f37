import type { Rolldown } from 'vite'
import { viewLoaders } from './late-views.ts'

/**
 * How the release build is split into files: `first` sends the home tab's requests, `start` has the rest of the app's
 * start, `shared` has what pages of several domains use, and each domain has a file for what its own pages share. So a
 * page loads three files at most. Libraries that few pages need are loaded by `import()`, or they end up in `shared`.
 */

const isTable = (module: string) => module === viewLoaders || module.endsWith('/pages.ts')
const domainOf = (file: string) => /\/src\/([^/]+)\//.exec(file)?.[1] ?? 'app'

/** The domains whose pages use a module. */
const usersOf = (module: string, graph: Rolldown.ChunkingContext) => {
  const domains = new Set<string>()
  const met = new Set([module])
  for (const id of met) {
    const { importers, dynamicImporters } = graph.getModuleInfo(id)!
    if (dynamicImporters.some(isTable)) domains.add(domainOf(id))
    importers.forEach(importer => met.add(importer))
  }
  return [...domains]
}

const ownCode = { test: /\/src\//, minShareCount: 2 }

export const chunks: Rolldown.CodeSplittingOptions = {
  groups: [
    { name: 'first', test: /\/src\/main\.ts$/, priority: 3 },
    { name: 'start', test: /\/src\/(app\.ts|home\/HomeTab\.vue)$/, priority: 2 },
    {
      ...ownCode,
      debugName: 'shared',
      name: (id, graph) => (usersOf(id, graph).length > 1 ? 'shared' : null),
      priority: 1,
    },
    { ...ownCode, debugName: 'domains', name: (id, graph) => usersOf(id, graph)[0] },
  ],
}
