import { defaultTimeout } from './http'
import { isNative } from './native'
import { requireNetwork } from './simulated'

/**
 * Saved files. They are identified by name, as the path of their folder changes when the app is updated. Names begin
 * with the time, so that lists begin with the oldest.
 */

export interface DownloadOptions {
  /** In milliseconds; defaults to a minute. */
  timeout?: number
  /** In bytes. `all` is 0 if the size is unknown. */
  progress?: (done: number, all: number) => void
}

/** Keeps the extension, as phones need it to recognise the type. */
const newName = (url: string) => {
  const [extension = ''] = /\.\w{2,5}$/.exec(new URL(url).pathname) ?? []
  const [random] = crypto.getRandomValues(new Uint32Array(1))
  return `${Date.now()}-${random}${extension}`
}

const folder = 'saved'
const phoneFiles = () => import('./phone-files')

let opened: Promise<Cache> | undefined
/** Opened only once, as that is slower than a lookup. Tried again after a failure. */
const cache = () =>
  (opened ??= caches.open(folder).catch(fault => {
    opened = undefined
    throw fault
  }))
const cacheKey = (name: string) => `/${folder}/${name}`
/** The object URLs of saved files, by name. */
const objectUrls = new Map<string, string>()

const countBytes = (all: number, { progress }: DownloadOptions) => {
  let done = 0
  return new TransformStream<Uint8Array, Uint8Array>({
    transform: (bytes, out) => {
      done += bytes.length
      progress?.(done, all)
      out.enqueue(bytes)
    },
  })
}

const fetchFile = async (url: string, options: DownloadOptions) => {
  requireNetwork()
  const answer = await fetch(url, { signal: AbortSignal.timeout(options.timeout ?? defaultTimeout) })
  if (!answer.ok) throw new Error(`${answer.status} for ${url}`)
  const all = Number(answer.headers.get('content-length'))
  return new Response(answer.body?.pipeThrough(countBytes(all, options)), answer)
}

/** Downloads and saves a file. Resolves to its name. */
export const saveFile = async (address: string, options: DownloadOptions = {}) => {
  const url = new URL(address, location.href).href
  const name = newName(url)
  if (isNative) await (await phoneFiles()).download(url, name, options)
  else await (await cache()).put(cacheKey(name), await fetchFile(url, options))
  return name
}

/** A URL that shows the file; undefined if it doesn't exist. */
export const fileUrl = async (name: string) => {
  if (isNative) return (await phoneFiles()).address(name)
  const kept = await (await cache()).match(cacheKey(name))
  if (kept && !objectUrls.has(name)) objectUrls.set(name, URL.createObjectURL(await kept.blob()))
  return kept && objectUrls.get(name)
}

export const listFiles = async () => {
  if (isNative) return (await phoneFiles()).list()
  const kept = await (await cache()).keys()
  return kept.map(({ url }) => url.slice(url.lastIndexOf('/') + 1)).sort()
}

export const removeFile = async (name: string) => {
  if (isNative) return (await phoneFiles()).remove(name)
  await (await cache()).delete(cacheKey(name))
  URL.revokeObjectURL(objectUrls.get(name) ?? '')
  objectUrls.delete(name)
}
