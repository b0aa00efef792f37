import { dirname, relative, resolve } from 'node:path'

/**
 * What may use what: phone ← locales ← service ← ui ← pickers ← booking ← the domains. A domain may use another domain's
 * types, tables and service calls, never its views. Only the app itself (the files directly in src) sees everything.
 */
const order = ['phone', 'locales', 'service', 'ui', 'pickers', 'booking']
const source = resolve(import.meta.dirname, '../src')

const placeOf = file => {
  const [folder, ...rest] = relative(source, file).split('/')
  if (/\.test\.ts$/.test(file) || folder === '..' || (!rest.length && !order.includes(folder))) return
  return { folder, layer: order.includes(folder) ? order.indexOf(folder) : order.length }
}

const faultOf = (from, to, target) => {
  if (to.layer > from.layer) return `${from.folder} must not use ${to.folder}, which stands on it.`
  if (to.folder !== from.folder && to.layer === order.length && target.endsWith('.vue')) {
    return `Views of ${to.folder} are its own. What two domains show lives in ui.`
  }
}

export default {
  meta: { type: 'problem', schema: [] },
  create(context) {
    const from = placeOf(context.filename)
    const check = node => {
      const name = node.source?.value
      if (!from || typeof name !== 'string' || !/^(@\/|\.)/.test(name)) return
      const target = name.startsWith('@/') ? resolve(source, name.slice(2)) : resolve(dirname(context.filename), name)
      const to = placeOf(target)
      if (!to && target.startsWith(source) && !target.endsWith('package.json'))
        context.report({ node, message: 'Only the app itself uses its own files.' })
      const fault = to && faultOf(from, to, target)
      if (fault) context.report({ node, message: fault })
    }
    return {
      ImportDeclaration: check,
      ImportExpression: check,
      ExportNamedDeclaration: check,
      ExportAllDeclaration: check,
    }
  },
}
