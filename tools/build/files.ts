import type { Rolldown } from 'vite'
import { ways } from './late-views.ts'

/**
 * Which script files the release has. What asks the first questions is one, the rest of what the start needs another; what pages of several domains share is another; and
 * each domain has one for what its own pages share. So a page needs three files at most, however many pages there are.
 * Libraries that few pages need are loaded by `import()` where they are needed: else everybody gets them.
 */

const isTable = (module: string) => module === ways || module.endsWith('/pages.ts')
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

export const files: Rolldown.CodeSplittingOptions = {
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
