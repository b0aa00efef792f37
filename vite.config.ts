import vue from '@vitejs/plugin-vue'
import { readFileSync, readdirSync } from 'node:fs'
import { basename } from 'node:path'
import type { Plugin } from 'vite'
import { defineConfig } from 'vitest/config'
import { chunks } from './tools/build/chunks.ts'
import { compileEarly } from './tools/build/compile-early.ts'
import { forPhones } from './tools/build/for-phones.ts'
import { lateViews } from './tools/build/late-views.ts'
import { startAhead } from './tools/build/start-ahead.ts'
import { startSize } from './tools/build/start-size.ts'
import { ownTexts, usedTexts } from './tools/build/texts.ts'

const drawing = (file: string) => readFileSync(`src/ui/icons/${file}`, 'utf8')

const symbolOf = (file: string) =>
  drawing(file)
    .replace(/^<svg xmlns="[^"]*"/, `<symbol id="icon-${basename(file, '.svg')}"`)
    .replace(/<\/svg>\s*$/, '</symbol>')

/** Inlines the icons and the launch logo into index.html, for the first paint. */
const drawings = (): Plugin => ({
  name: 'drawings',
  transformIndexHtml: html =>
    html
      .replace('<!-- launch screen -->', drawing('logo.svg'))
      .replace('<!-- icons -->', `<svg display="none">${readdirSync('src/ui/icons').map(symbolOf).join('')}</svg>`),
})

/** Inline styles are allowed since the map library sets them on elements. */
const policy = [
  "default-src 'self'",
  "script-src 'self'",
  "style-src 'self' 'unsafe-inline'",
  "img-src 'self' data: blob: https: http:",
  "media-src 'self' blob: https: http:",
  "connect-src 'self' blob: https: http:",
  "frame-src 'self' https: http:",
  "worker-src 'self' blob:",
  "object-src 'none'",
  "base-uri 'none'",
].join('; ')

const contentPolicy = (): Plugin => ({
  name: 'content-policy',
  apply: 'build',
  transformIndexHtml: () => [
    { tag: 'meta', attrs: { 'http-equiv': 'Content-Security-Policy', content: policy }, injectTo: 'head-prepend' },
  ],
})

export default defineConfig({
  plugins: [
    vue({ features: { optionsAPI: false } }),
    ownTexts(),
    usedTexts(),
    drawings(),
    contentPolicy(),
    forPhones(),
    lateViews(),
    startAhead(),
    compileEarly(),
    startSize(),
  ],
  resolve: { alias: { '@': new URL('src', import.meta.url).pathname } },
  build: {
    // iOS 16 and the oldest supported Android web view, which `capacitor.config.ts` names too.
    target: ['chrome105', 'safari16'],
    assetsInlineLimit: 0,
    // The map library is this large; it is loaded with the first map.
    chunkSizeWarningLimit: 1000,
    modulePreload: { polyfill: false },
    rolldownOptions: {
      output: {
        codeSplitting: chunks,
        // Web views on phones serve .mjs without a script's MIME type and then refuse to run it.
        assetFileNames: ({ names }) => `assets/[name]-[hash]${names[0]?.endsWith('.mjs') ? '.js' : '[extname]'}`,
      },
    },
  },
  test: {
    projects: [
      // Payment tests generate real RSA keys, which is slow on a busy machine.
      { extends: true, test: { name: 'code', include: ['{src,sandbox,tools}/**/*.test.ts'], testTimeout: 30_000 } },
      {
        extends: true,
        // A failure that doesn't repeat is reported, but doesn't fail the run.
        test: {
          name: 'stories',
          include: ['e2e/*.story.ts'],
          setupFiles: 'e2e/clock.ts',
          expect: { poll: { timeout: 5000 } },
          retry: 1,
        },
      },
    ],
  },
})
