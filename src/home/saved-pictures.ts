import { idle } from '@/phone/idle'
import { fileUrl, removeFile, saveFile } from '@/phone/files'
import { homeCache, updateHomeCache, type HomeCache, type Pictured } from './home-cache'

/** The lists that are cached with their pictures. */
export type CachedList = 'historyList' | 'MapGuideList' | 'imgList'

/** Each picture with its file. If two lists have the same picture, each has a file of its own. */
const savedFiles = () => {
  const { advData, historyList, MapGuideList, imgList } = homeCache()
  const all: Partial<Pictured>[] = [...(advData.value ?? []), ...historyList, ...MapGuideList, ...imgList]
  return all.flatMap(({ image, imageFile }) => (image && imageFile ? [[image, imageFile] as const] : []))
}

/** Adds the files that are already saved for the records' pictures. Some records have no picture. */
export const withSavedFiles = <T extends Pictured>(records: T[]): T[] => {
  const files = new Map(savedFiles())
  return records.map(record => ({ ...record, image: record.image ?? '', imageFile: files.get(record.image) }))
}

/** The URL of the saved file, or the picture's own if the file is gone. */
export const pictureUrl = async ({ image, imageFile }: Pictured) =>
  (imageFile && (await fileUrl(imageFile).catch(() => undefined))) || image

/** The picture's file, downloaded if necessary. Undefined if that fails. */
export const savePicture = async ({ image, imageFile }: Pictured) => {
  try {
    if (imageFile && (await fileUrl(imageFile))) return imageFile
    return image ? await saveFile(image) : undefined
  } catch {
    return
  }
}

/** Caches a list at once and its pictures when the app is idle. Removes files that are no longer used. */
export const cacheWithPictures = async <List extends CachedList>(list: List, records: HomeCache[List]) => {
  const before = savedFiles().map(([, file]) => file)
  updateHomeCache({ [list]: records })
  const files = new Map<string, string | undefined>()
  for (const record of records) {
    await idle()
    files.set(record.image, await savePicture(record))
  }
  // The list may have changed meanwhile: only update the records that it still has.
  updateHomeCache({
    [list]: homeCache()[list].map(record => ({ ...record, imageFile: files.get(record.image) ?? record.imageFile })),
  })
  const needed = new Set(savedFiles().map(([, file]) => file))
  for (const file of [...before, ...files.values()]) if (file && !needed.has(file)) removeFile(file).catch(() => {})
}

/** Removes the member's viewing history at the sign-out. The other lists aren't personal. */
export const forgetViewed = () => cacheWithPictures('historyList', [])
