import { dirname, relative, resolve } from 'node:path'

/**
 * Lint rule for the layers: phone ← locales ← service ← ui ← pickers ← booking ← the domains. A domain may import only
 * `pages.ts` and `service.ts` of another domain; what two domains share moves to a lower layer. The two registries of
 * verticals may also import each `order/` folder. Files directly in `src` may import everything.
 */
const layers = ['phone', 'locales', 'service', 'ui', 'pickers', 'booking']
const publicModules = ['pages', 'service']
const registries = ['orders/listed-orders.ts', 'checkout/verticals.ts']
const source = resolve(import.meta.dirname, '../src')

const placeOf = file => {
  const path = relative(source, file)
  const [folder, ...rest] = path.split('/')
  if (folder === '..' || !rest.length) return
  const layer = layers.includes(folder) ? layers.indexOf(folder) : layers.length
  return { path, folder, layer, inside: rest.join('/').replace(/\.ts$/, '') }
}

const isPublic = (from, to) =>
  publicModules.includes(to.inside) || (registries.includes(from.path) && to.inside.startsWith('order/'))

const faultOf = (from, to) => {
  if (to.layer > from.layer) return `${from.folder} must not import from ${to.folder}, a higher layer.`
  if (to.folder === from.folder || to.layer < layers.length || isPublic(from, to)) return
  return `Other domains may import only pages.ts and service.ts from ${to.folder}. Move shared code to a lower layer.`
}

export default {
  meta: { type: 'problem', schema: [] },
  create(context) {
    const from = placeOf(context.filename)
    if (!from || /\.test\.ts$/.test(from.path)) return {}
    const check = node => {
      const name = node.source?.value
      if (typeof name !== 'string' || !/^(@\/|\.)/.test(name)) return
      const target = name.startsWith('@/') ? resolve(source, name.slice(2)) : resolve(dirname(context.filename), name)
      const to = placeOf(target)
      const isAppsOwn = target.startsWith(source) && !relative(source, target).includes('/')
      if (isAppsOwn && !layers.includes(relative(source, target)))
        context.report({ node, message: 'Files directly in src may be imported only from there.' })
      const fault = to && faultOf(from, to)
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
