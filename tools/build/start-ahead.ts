import type { HtmlTagDescriptor, Plugin, Rolldown } from 'vite'

/** What every start needs beside its first file. */
const needed = /\/src\/(app\.ts|locales\/en\.json)$/

const tags = ({ fileName, imports, viteMetadata }: Rolldown.OutputChunk): HtmlTagDescriptor[] => [
  ...[fileName, ...imports].map(file => ({
    tag: 'link',
    attrs: { rel: 'modulepreload', crossorigin: true, href: `/${file}` },
    injectTo: 'head' as const,
  })),
  ...[...(viteMetadata?.importedCss ?? [])].map(file => ({
    tag: 'link',
    attrs: { rel: 'stylesheet', crossorigin: true, href: `/${file}` },
    // After those of the first file, which all others build on.
    injectTo: 'head' as const,
  })),
]

/** Lets the app and the English texts come beside the first file instead of after it. */
export const startAhead = (): Plugin => ({
  name: 'start-ahead',
  transformIndexHtml: {
    order: 'post',
    handler: (_, { bundle = {} }) =>
      Object.values(bundle)
        .filter(file => file.type === 'chunk')
        .filter(({ moduleIds }) => moduleIds.some(id => needed.test(id)))
        .flatMap(tags),
  },
})
