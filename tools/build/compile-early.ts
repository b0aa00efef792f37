import type { Plugin } from 'vite'

/**
 * Chromium compiles a file that begins with this comment eagerly, while it downloads. That pays off for files whose
 * functions are mostly called at once.
 */
export const compileEarly = (...files: string[]): Plugin => ({
  name: 'compile-early',
  generateBundle: {
    order: 'post',
    handler: (_, bundle) => {
      for (const file of Object.values(bundle))
        if (file.type === 'chunk' && files.includes(file.name)) file.code = `//# allFunctionsCalledOnLoad\n${file.code}`
    },
  },
})
