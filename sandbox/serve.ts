import { getRequestListener } from '@hono/node-server'
import { createReadStream, existsSync } from 'node:fs'
import { createServer, type IncomingMessage, type RequestListener, type Server, type ServerResponse } from 'node:http'
import { extname, join, normalize } from 'node:path'
import { createGzip } from 'node:zlib'
import { service } from './service'

/** Serves the app and the sandbox on one port. The app comes from a build or from its sources. */

const types: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript',
  '.css': 'text/css',
  '.json': 'application/json',
  '.svg': 'image/svg+xml',
  '.png': 'image/png',
  '.webp': 'image/webp',
  '.woff2': 'font/woff2',
  '.ico': 'image/x-icon',
}

const built =
  (folder: string): RequestListener =>
  (request, response) => {
    const asked = normalize(decodeURIComponent(new URL(request.url ?? '/', 'http://app').pathname))
    const file = join(folder, asked === '/' ? 'index.html' : asked)
    if (!existsSync(file) || !extname(file)) return void response.writeHead(404).end()
    const zipped =
      ['.html', '.js', '.css', '.json', '.svg'].includes(extname(file)) &&
      request.headers['accept-encoding']?.includes('gzip')
    response.writeHead(200, {
      'content-type': types[extname(file)] ?? 'application/octet-stream',
      'cache-control': asked.startsWith('/assets/') ? 'max-age=31536000, immutable' : 'no-cache',
      ...(zipped && { 'content-encoding': 'gzip' }),
    })
    const stream = createReadStream(file)
    if (zipped) stream.pipe(createGzip()).pipe(response)
    else stream.pipe(response)
  }

const fromSources = async (server: Server): Promise<RequestListener> => {
  const { createServer: createVite } = await import('vite')
  const vite = await createVite({ server: { middlewareMode: true, hmr: { server } }, appType: 'spa' })
  return (request, response) => vite.middlewares(request, response)
}

const ofService = /^\/(vantoro_app|api|sandbox\/|vantoro_wap|policy|[\w-]+\.php)/

const answerService = getRequestListener(service.fetch)

const toService = async (request: IncomingMessage, response: ServerResponse) => {
  // Node would send the real time, even where stories shift `Date`.
  response.setHeader('date', new Date().toUTCString())
  const writeHead = response.writeHead.bind(response)
  response.writeHead = ((status: number, headers?: Record<string, string>) => {
    if (headers?.['x-sandbox'] !== 'drop') return writeHead(status, headers)
    // Break off after the headers: without any answer, the browser would retry the request itself.
    writeHead(200, { 'content-length': 2 }).write(' ')
    request.socket.destroySoon()
    return response
  }) as typeof response.writeHead
  await answerService(request, response)
}

const listen = (server: Server, port: number, host?: string) =>
  new Promise<void>((resolve, reject) => {
    server.once('error', reject).listen(port, host, resolve)
  })

interface ServerOptions {
  /** Default: any free port. */
  port?: number
  /** Also accepts connections from other devices. */
  network?: boolean
  /** The folder of the build. Without it, the app is served from its sources. */
  folder?: string
}

export const serve = async ({ port = 0, network = false, folder }: ServerOptions = {}) => {
  const server = createServer()
  const app = folder ? built(folder) : await fromSources(server)
  server.on('request', (request, response) => {
    if (ofService.test(request.url ?? '')) void toService(request, response)
    else app(request, response)
  })
  // Listen last: a request without a handler would hang forever.
  await listen(server, port, network ? undefined : 'localhost')
  const address = server.address() as { port: number }
  return { url: `http://localhost:${address.port}/`, close: () => server.close() }
}
