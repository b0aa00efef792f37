import type { Plugin } from 'vite'

/**
 * Browsers that know this remark compile a file while it comes, and not function by function when it runs. It has to be
 * the first line, and pays for files of which most is used at once.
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
