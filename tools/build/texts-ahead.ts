import type { Plugin } from 'vite'

/** Lets the English texts, which every start needs, come beside the app's code instead of after it. */
export const textsAhead = (): Plugin => ({
  name: 'texts-ahead',
  transformIndexHtml: {
    order: 'post',
    handler: (_, { bundle = {} }) =>
      Object.values(bundle)
        .filter(file => file.type === 'chunk' && file.facadeModuleId?.endsWith('/locales/en.json'))
        .map(({ fileName }) => ({
          tag: 'link',
          attrs: { rel: 'modulepreload', crossorigin: true, href: `/${fileName}` },
        })),
  },
})
