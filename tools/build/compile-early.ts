import type { Plugin } from 'vite'

/**
 * Chromium compiles a file that begins with this comment eagerly, while it downloads. That pays off for files whose
 * functions are mostly called at once: the app's own code, but neither texts nor libraries.
 */
const comment = '//# allFunctionsCalledOnLoad\n'
const isOwnCode = (module: string) => /\/src\/(main\.ts|.*\.vue)$/.test(module)

export const compileEarly = (): Plugin => ({
  name: 'compile-early',
  generateBundle: {
    order: 'post',
    handler: (_, bundle) => {
      for (const file of Object.values(bundle))
        if (file.type === 'chunk' && file.moduleIds.some(isOwnCode)) file.code = comment + file.code
    },
  },
})
