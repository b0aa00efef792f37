import { Capacitor } from '@capacitor/core'
import { Directory, Filesystem } from '@capacitor/filesystem'
import type { DownloadOptions } from './files'
import { defaultTimeout } from './http'

/** Saved files on phones. Loaded on phones only. */

/** Not backed up: every file can be downloaded again, also after the phone has removed it to make room. */
const directory = Directory.Cache
const folder = 'saved'
const at = (name: string) => ({ path: `${folder}/${name}`, directory })

/** Ignores the error when the folder exists already. */
const makeFolder = () => Filesystem.mkdir({ path: folder, directory }).catch(() => {})

export const download = async (url: string, name: string, { timeout = defaultTimeout, progress }: DownloadOptions) => {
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

/** Rejects if the file doesn't exist. */
export const pathOf = async (name: string) => (await Filesystem.stat(at(name))).uri

export const address = async (name: string) => {
  try {
    return Capacitor.convertFileSrc(await pathOf(name))
  } catch {
    /* The file doesn't exist. */
  }
}

export const list = async () => {
  await makeFolder()
  return (await Filesystem.readdir({ path: folder, directory })).files.map(file => file.name).sort()
}

/** Ignores a file that doesn't exist. */
export const remove = (name: string) => Filesystem.deleteFile(at(name)).catch(() => {})
