import { Hono } from 'hono'
import { settings } from '@/service/settings'
import { picture } from './pictures/index.mjs'

/** The service's web pages: policies, notices and the targets of banners. */
const page = (title: string, text: string) => `<!doctype html>
<meta charset="utf-8"><meta name="viewport" content="width=device-width, initial-scale=1">
<title>${title}</title>
<style>body { margin: 24px; font: 16px/1.5 system-ui, sans-serif; color: #14212e } h1 { font-size: 22px }</style>
<h1>${title}</h1><p>${text}</p>`

const sample = 'This page comes from the sandbox. The real one is served by the booking service.'

export const webPages = new Hono()

webPages.get('/vantoro_wap/policy/:name{(service-terms|booking-policy)-[a-z]{2}-[a-z]{2}\\.html}', context => {
  const [what, language] = context.req.param('name').split(/-(?=[a-z]{2}-[a-z]{2}\.)/)
  return context.html(
    page(what === 'service-terms' ? 'Terms of Service' : 'Booking Policy', `${sample} (${language?.slice(0, 5)})`),
  )
})
webPages.get('/policy/:name{[a-z-]+\\.html}', context => context.html(page('Notice', sample)))
/** The app's next version, for the simulated installer in the browser. */
webPages.get('/sandbox/app/:name', context =>
  context.json({ app: 'com.vantoro.app', signer: 'vantoro', version: /[\d.]+\d/.exec(context.req.param('name'))?.[0] }),
)
webPages.get('/index.php', (context, next) => {
  if (context.req.query('act') === 'contract_we')
    return context.html(page('Contact us', `${settings.servicePhone}, service@vantoro.example. ${sample}`))
  if (context.req.query('act') !== 'other_info') return next()
  return context.html(page(context.req.query('type') === 'policy' ? 'Privacy Policy' : 'Terms of Service', sample))
})

/** The map service's pictures of places. */
webPages.get(`${settings.mapHost}/styles/v1/mapbox/streets-v12/static/:pin/:place/:size`, context =>
  context.body(picture('map', context.req.param('place')), 200, {
    'content-type': 'image/svg+xml',
    'cache-control': 'max-age=86400',
  }),
)

/** Map data takes seconds to prepare. Loaded on demand and in steps, so that the sandbox keeps answering. */
const prepareMap = async () => {
  await import('./maps/land')
  await import('./maps/towns')
  await import('./maps/landscape')
  return import('./maps/tiles')
}

webPages.get(`${settings.mapHost}/v4/:map/:zoom/:x/:file{\\d+\\.vector\\.pbf}`, async context => {
  const { mapTile } = await prepareMap()
  const [zoom, x, y] = [context.req.param('zoom'), context.req.param('x'), context.req.param('file')].map(parseFloat)
  return context.body(new Uint8Array(mapTile(zoom!, x!, y!)), 200, {
    'content-type': 'application/x-protobuf',
    'cache-control': 'max-age=86400',
  })
})
