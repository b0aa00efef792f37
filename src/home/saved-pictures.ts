import { idle } from '@/phone/idle'
import { fileUrl, removeFile, saveFile } from '@/phone/files'
import { homeCache, keepAtHome, type HomeCache, type Pictured } from './home-cache'

/** The lists that the phone keeps with their pictures. */
export type KeptList = 'historyList' | 'MapGuideList' | 'imgList'

/** Each picture with its file. Two lists may have saved the same picture, each for itself. */
const savedFiles = () => {
  const { advData, historyList, MapGuideList, imgList } = homeCache()
  const all: Pictured[] = [...(advData.value ?? []), ...historyList, ...MapGuideList, ...imgList]
  return all.flatMap(({ image, imageFile }) => (imageFile ? [[image, imageFile] as const] : []))
}

/** Gives records the files that were saved for the same addresses before. Some have no picture. */
export const withSavedFiles = <T extends Pictured>(records: T[]): T[] => {
  const files = new Map(savedFiles())
  return records.map(record => ({ ...record, image: record.image ?? '', imageFile: files.get(record.image) }))
}

/** An address to show a picture by: the saved file, or where it comes from when that has gone. */
export const pictureUrl = async ({ image, imageFile }: Pictured) =>
  (imageFile && (await fileUrl(imageFile).catch(() => undefined))) || image

/** The file of a picture, fetched unless it is still there; nothing when it cannot be had. */
export const savePicture = async ({ image, imageFile }: Pictured) => {
  try {
    if (imageFile && (await fileUrl(imageFile))) return imageFile
    return image ? await saveFile(image) : undefined
  } catch {
    return
  }
}

/** Keeps a list for the next start, at once, and its pictures when there is time. Those that no list shows any more go. */
export const keepWithPictures = async <List extends KeptList>(list: List, records: HomeCache[List]) => {
  const before = savedFiles().map(([, file]) => file)
  keepAtHome({ [list]: records })
  const files = new Map<string, string | undefined>()
  for (const record of records) {
    await idle()
    files.set(record.image, await savePicture(record))
  }
  // By now the list may be another one, or empty: only what it still holds gets its files.
  keepAtHome({
    [list]: homeCache()[list].map(record => ({ ...record, imageFile: files.get(record.image) ?? record.imageFile })),
  })
  const needed = new Set(savedFiles().map(([, file]) => file))
  for (const file of [...before, ...files.values()]) if (file && !needed.has(file)) removeFile(file).catch(() => {})
}

/** What a member has looked at goes when they leave, with its pictures; the rest of the tab is the same for everybody. */
export const forgetViewed = () => keepWithPictures('historyList', [])
