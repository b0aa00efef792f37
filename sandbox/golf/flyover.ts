import { serveStatic } from '@hono/node-server/serve-static'
import { Hono } from 'hono'
import { join } from 'node:path'

export const flyover = '/sandbox/videos/flyover.webm'

export const videos = new Hono()

/** Supports range requests, which video players need. */
videos.get(flyover, serveStatic({ path: join(import.meta.dirname, 'flyover.webm') }))
