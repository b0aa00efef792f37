import type { Plugin } from 'vite'

/** What every start needs beside its first file. */
const needed = /\/src\/(app\.ts|locales\/en\.json)$/

const link = (rel: string) => (file: string) => `    <link rel="${rel}" crossorigin href="/${file}">\n`

/**
 * Lets the app, its styles and the English texts come beside the first file instead of after it. Their links stand below
 * the launch screen, so that the first file comes first. That one has no styles to wait for: they count with the app.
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
