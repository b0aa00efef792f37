import { isNative } from './native'
import { requireNetwork } from './simulated'

/**
 * Files that the app keeps, by name: the folder where phones keep them moves when the app is updated. Names begin with
 * the time, so that the oldest comes first in the list.
 */

export interface DownloadOptions {
  /** Milliseconds of silence after which it fails; a minute unless said otherwise. */
  timeout?: number
  /** Told in bytes; `all` is 0 where the sender does not say. */
  progress?: (done: number, all: number) => void
}

/** The ending stays: phones tell by it what a file is. */
const newName = (url: string) => {
  const [ending = ''] = /\.\w{2,5}$/.exec(new URL(url).pathname) ?? []
  const [random] = crypto.getRandomValues(new Uint32Array(1))
  return `${Date.now()}-${random}${ending}`
}

const folder = 'saved'
const phoneFiles = () => import('./phone-files')

let opened: Promise<Cache> | undefined
/** Opening it takes longer than looking for a file. An opening that failed is tried again. */
const cache = () =>
  (opened ??= caches.open(folder).catch(fault => {
    opened = undefined
    throw fault
  }))
const place = (name: string) => `/${folder}/${name}`
/** A browser can show a kept file only by an address made for it; one for each will do. */
const shown = new Map<string, string>()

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
  const answer = await fetch(url, { signal: AbortSignal.timeout(options.timeout ?? 60_000) })
  if (!answer.ok) throw new Error(`${answer.status} for ${url}`)
  const all = Number(answer.headers.get('content-length'))
  return new Response(answer.body?.pipeThrough(countBytes(all, options)), answer)
}

/** Downloads a file and keeps it; gives its name, and fails when it cannot be had. */
export const saveFile = async (address: string, options: DownloadOptions = {}) => {
  const url = new URL(address, location.href).href
  const name = newName(url)
  if (isNative) await (await phoneFiles()).download(url, name, options)
  else await (await cache()).put(place(name), await fetchFile(url, options))
  return name
}

/** An address to show the file by; nothing when it has gone. */
export const fileUrl = async (name: string) => {
  if (isNative) return (await phoneFiles()).address(name)
  const kept = await (await cache()).match(place(name))
  if (kept && !shown.has(name)) shown.set(name, URL.createObjectURL(await kept.blob()))
  return kept && shown.get(name)
}

export const listFiles = async () => {
  if (isNative) return (await phoneFiles()).list()
  const kept = await (await cache()).keys()
  return kept.map(({ url }) => url.slice(url.lastIndexOf('/') + 1)).sort()
}

export const removeFile = async (name: string) => {
  if (isNative) return (await phoneFiles()).remove(name)
  await (await cache()).delete(place(name))
  URL.revokeObjectURL(shown.get(name) ?? '')
  shown.delete(name)
}
