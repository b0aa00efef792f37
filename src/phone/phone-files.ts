import { Capacitor } from '@capacitor/core'
import { Directory, Filesystem } from '@capacitor/filesystem'
import type { DownloadOptions } from './files'

/** The kept files of a phone. Loaded on phones only. */

const directory = Directory.Data
const folder = 'saved'
const at = (name: string) => ({ path: `${folder}/${name}`, directory })

/** Fails when the folder is there already. */
const makeFolder = () => Filesystem.mkdir({ path: folder, directory }).catch(() => {})

export const download = async (url: string, name: string, { timeout = 60_000, progress }: DownloadOptions) => {
  await makeFolder()
  const following =
    progress &&
    (await Filesystem.addListener('progress', status => {
      if (status.url === url) progress(status.bytes, status.contentLength)
    }))
  try {
    await Filesystem.downloadFile({
      url,
      ...at(name),
      progress: !!progress,
      connectTimeout: timeout,
      readTimeout: timeout,
    })
  } finally {
    await following?.remove()
  }
}

/** Fails when the file has gone. */
export const pathOf = async (name: string) => (await Filesystem.stat(at(name))).uri

export const address = async (name: string) => {
  try {
    return Capacitor.convertFileSrc(await pathOf(name))
  } catch {
    /* It has gone. */
  }
}

export const list = async () => {
  await makeFolder()
  return (await Filesystem.readdir({ path: folder, directory })).files.map(file => file.name).sort()
}

/** One that has gone already is as good as removed. */
export const remove = (name: string) => Filesystem.deleteFile(at(name)).catch(() => {})
