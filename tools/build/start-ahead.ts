import type { Plugin } from 'vite'

/** What every start needs besides its entry file. */
const needed = /\/src\/(app\.ts|locales\/en\.json)$/

const link = (rel: string) => (file: string) => `    <link rel="${rel}" crossorigin href="/${file}">\n`

/**
 * Preloads the app, its styles and the English texts in parallel with the entry file. The links are put below the launch
 * screen, so that the entry file is requested first.
 */
export const startAhead = (): Plugin => ({
  name: 'start-ahead',
  transformIndexHtml: {
    order: 'post',
    handler: (html, { bundle = {} }) => {
      const ahead = Object.values(bundle)
        .filter(file => file.type === 'chunk')
        .filter(({ moduleIds }) => moduleIds.some(id => needed.test(id)))
      const styles = ahead.flatMap(({ viteMetadata }) => [...(viteMetadata?.importedCss ?? [])])
      const scripts = ahead.flatMap(({ fileName, imports }) => [fileName, ...imports])
      const links = [
        ...styles.map(link('preload" as="style')),
        ...scripts.filter(file => !html.includes(file)).map(link('modulepreload')),
      ]
      return html.replace('    <svg display', icons => links.join('') + icons)
    },
  },
})
