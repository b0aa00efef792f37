import type { Plugin } from 'vite'

/** What every start needs beside its first file. */
const needed = /\/src\/(app\.ts|locales\/en\.json)$/

const styleLink = /<link rel="stylesheet"(.*)>/g
const link = (rel: string) => (file: string) => `    <link rel="${rel}" crossorigin href="/${file}">\n`

/**
 * Lets the app and the English texts come beside the first file instead of after it. Their links stand below the launch
 * screen, so that the first file comes first. Styles are fetched early but count only at the page's end: in the head they
 * would keep the launch screen from showing.
 */
export const startAhead = (): Plugin => ({
  name: 'start-ahead',
  // The styles of pages build on these: they have to stand behind them, not in the head.
  transform: {
    filter: { id: /preload-helper/ },
    handler(code) {
      const moved = code.replace('document.head.appendChild', 'document.body.appendChild')
      if (moved === code) this.error('Later styles would stand before those of the start')
      return { code: moved, map: null }
    },
  },
  transformIndexHtml: {
    order: 'post',
    handler: (html, { bundle = {} }) => {
      const ahead = Object.values(bundle)
        .filter(file => file.type === 'chunk')
        .filter(({ moduleIds }) => moduleIds.some(id => needed.test(id)))
      const scripts = ahead.flatMap(({ fileName, imports }) => [fileName, ...imports])
      const styles = ahead.flatMap(({ viteMetadata }) => [...(viteMetadata?.importedCss ?? [])])
      const page = html.replace('  </head>', end => styles.map(link('stylesheet')).join('') + end)
      const links = (page.match(styleLink) ?? []).map(tag => `    ${tag}\n`)
      return page
        .replace(styleLink, '<link rel="preload" as="style"$1>')
        .replace(
          '    <svg display',
          icons =>
            scripts
              .filter(file => !html.includes(file))
              .map(link('modulepreload'))
              .join('') + icons,
        )
        .replace('  </body>', end => links.join('') + end)
    },
  },
})
