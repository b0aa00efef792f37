import { Hono } from 'hono'
import { keepFile, keptFile, store } from './kept-files'
import { picture } from '../pictures/index.mjs'
import { faultOf } from './policy'
import { isStill } from './thumbnails'

/** An object store: accepts files in forms and serves them under their keys. */
export const objectStore = new Hono()

objectStore.post(store + '/', async context => {
  const form = [...(await context.req.formData())]
  const fault = faultOf(form)
  if (fault)
    return context.body(`<?xml version="1.0"?><Error><Code>${fault}</Code></Error>`, 403, {
      'content-type': 'application/xml',
    })
  const { key, file } = Object.fromEntries(form) as { key: string; file: File }
  // The real store gets the ID from the booking service by a callback.
  return context.json({ Status: 'Ok', ResourceId: keepFile(file, new URL(context.req.url).origin, key).id })
})

objectStore.get(store + '/:key{.+}', async context => {
  const file = keptFile(context.req.param('key')!)
  if (!file) return context.notFound()
  if (isStill(context.req.query('x-oss-process')))
    return context.body(picture('golf-sea', file.size), 200, { 'content-type': 'image/svg+xml' })
  return context.body(await file.arrayBuffer(), 200, { 'content-type': file.type })
})
