import { serveStatic } from '@hono/node-server/serve-static'
import { Hono } from 'hono'
import { fileURLToPath } from 'node:url'

export const flyover = '/sandbox/videos/flyover.webm'

export const videos = new Hono()

/** In the parts that a player asks for. */
videos.get(flyover, serveStatic({ path: fileURLToPath(new URL('flyover.webm', import.meta.url)) }))
