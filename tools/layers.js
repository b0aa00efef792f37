import { dirname, relative, resolve } from 'node:path'

/**
 * What may use what: phone ← locales ← service ← ui ← pickers ← booking ← the domains. Of another domain a file uses its
 * two front doors only: `pages.ts`, how its pages are opened, and `service.ts`, what it asks the service. What two
 * domains need moves down a floor. The tables that gather the verticals also read their `order/`, and only the app
 * itself (the files directly in src) sees everything.
 */
const floors = ['phone', 'locales', 'service', 'ui', 'pickers', 'booking']
const frontDoors = ['pages', 'service']
const gathering = ['orders/listed-orders.ts', 'checkout/verticals.ts']
const source = resolve(import.meta.dirname, '../src')

const placeOf = file => {
  const path = relative(source, file)
  const [folder, ...rest] = path.split('/')
  if (folder === '..' || !rest.length) return
  const floor = floors.includes(folder) ? floors.indexOf(folder) : floors.length
  return { path, folder, floor, inside: rest.join('/').replace(/\.ts$/, '') }
}

const mayEnter = (from, to) =>
  frontDoors.includes(to.inside) || (gathering.includes(from.path) && to.inside.startsWith('order/'))

const faultOf = (from, to) => {
  if (to.floor > from.floor) return `${from.folder} must not use ${to.folder}, which stands on it.`
  if (to.folder === from.folder || to.floor < floors.length || mayEnter(from, to)) return
  return `Of ${to.folder}, other domains use pages.ts and service.ts only. What two domains need moves down a floor.`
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
      if (isAppsOwn && !floors.includes(relative(source, target)))
        context.report({ node, message: 'Only the app itself uses its own files.' })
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
