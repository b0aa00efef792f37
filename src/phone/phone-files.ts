import { Capacitor } from '@capacitor/core'
import { Directory, Filesystem } from '@capacitor/filesystem'

/** The kept files of a phone. Loaded on phones only. */

const directory = Directory.Data
const folder = 'saved'
const at = (name: string) => ({ path: `${folder}/${name}`, directory })

/** Fails when the folder is there already. */
const makeFolder = () => Filesystem.mkdir({ path: folder, directory }).catch(() => {})

export const download = async (url: string, name: string) => {
  await makeFolder()
  await Filesystem.downloadFile({ url, ...at(name), connectTimeout: 60_000, readTimeout: 60_000 })
  return name
}

export const address = async (name: string) => {
  try {
    return Capacitor.convertFileSrc((await Filesystem.stat(at(name))).uri)
  } catch { /* It has gone. */ }
}

export const list = async () => {
  await makeFolder()
  return (await Filesystem.readdir(at(''))).files.map(file => file.name).sort()
}

export const remove = (name: string) => Filesystem.deleteFile(at(name))
