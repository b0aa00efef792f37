import vue from '@vitejs/plugin-vue'
import { readFileSync, readdirSync } from 'node:fs'
import { basename } from 'node:path'
import type { Plugin } from 'vite'
import { defineConfig } from 'vitest/config'
import { compileEarly } from './tools/build/compile-early.ts'
import { files } from './tools/build/files.ts'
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

/** Puts the icons and the launch screen's logo into the page itself, so that they are there at the first paint. */
const drawings = (): Plugin => ({
  name: 'drawings',
  transformIndexHtml: html =>
    html
      .replace('<!-- launch screen -->', drawing('logo.svg'))
      .replace('<!-- icons -->', `<svg display="none">${readdirSync('src/ui/icons').map(symbolOf).join('')}</svg>`),
})

/** The release build runs no script but its own files. Styles may be inline: the map sets them on elements. */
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
    compileEarly('first', 'start'),
    startSize(),
  ],
  resolve: { alias: { '@': new URL('src', import.meta.url).pathname } },
  build: {
    // iOS 16, and the oldest web view that runs the app on Android: `capacitor.config.ts` names it, too.
    target: ['chrome105', 'safari16'],
    assetsInlineLimit: 0,
    // The engine of the maps is as large; it comes with the first map.
    chunkSizeWarningLimit: 1000,
    modulePreload: { polyfill: false },
    rolldownOptions: {
      output: {
        codeSplitting: files,
        // Phones do not know what kind of file a .mjs is, and then refuse to run it.
        assetFileNames: ({ names }) => `assets/[name]-[hash]${names[0]?.endsWith('.mjs') ? '.js' : '[extname]'}`,
      },
    },
  },
  test: {
    projects: [
      // Real keys are made for payments: that takes its time on a busy machine.
      { extends: true, test: { name: 'code', include: ['{src,sandbox}/**/*.test.ts'], testTimeout: 30_000 } },
      {
        extends: true,
        test: { name: 'stories', include: ['e2e/*.story.ts'], expect: { poll: { timeout: 5000 } } },
      },
    ],
  },
})
