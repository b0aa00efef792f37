import type { Plugin } from 'vite'
import { gzipSync } from 'node:zlib'

const limit = 92

/** Fails the build when the scripts needed for the home tab reach 92 KB, compressed. `npm run bench` counts the same files. */
export const startSize = (): Plugin => ({
  name: 'start-size',
  apply: 'build',
  enforce: 'post',
  generateBundle: {
    order: 'post',
    handler(_, bundle) {
      const page = bundle['index.html']
      const html = page?.type === 'asset' ? String(page.source) : ''
      const size = Object.values(bundle)
        .flatMap(file => (file.type === 'chunk' && html.includes(file.fileName) ? [gzipSync(file.code).length] : []))
        .reduce((sum, bytes) => sum + bytes / 1024, 0)
      if (!size) this.error('index.html names no scripts')
      if (size >= limit)
        this.error(`The scripts needed for the home tab take ${size.toFixed(1)} KB; the limit is ${limit}`)
    },
  },
})
