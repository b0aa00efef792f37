/*
 * Runs the picture cache against faked files, where each saved file is named after its URL. The
 * tests follow a list through successive calls of `cacheWithPictures` and watch which files are
 * saved, reused and removed, also when two calls overlap.
 */
import { beforeEach, expect, it, vi } from 'vitest'
import { fileUrl, removeFile, saveFile } from '@/phone/files'
import { homeCache, updateHomeCache, type HomeCache } from './home-cache'
import { forgetViewed, cacheWithPictures, withSavedFiles } from './saved-pictures'

// `removeFile` must return a promise, since its caller attaches a `catch` to it.
vi.mock('@/phone/files', () => ({ fileUrl: vi.fn(), saveFile: vi.fn(), removeFile: vi.fn(async () => {}) }))

const guide = (image: string): HomeCache['MapGuideList'][number] => ({ id: 1, map_name: 'Kyoto', image })
/**
 * The files already saved are looked up before the list is replaced, as the argument is evaluated
 * first.
 */
const keep = (...images: string[]) => cacheWithPictures('MapGuideList', withSavedFiles(images.map(guide)))
const files = () => homeCache().MapGuideList.map(({ imageFile }) => imageFile)

beforeEach(() => {
  updateHomeCache({ MapGuideList: [], historyList: [] })
  vi.mocked(saveFile)
    .mockReset()
    .mockImplementation(async url => `file of ${url}`)
  vi.mocked(fileUrl)
    .mockReset()
    .mockImplementation(async name => `blob:${name}`)
})

it('saves a picture once, and again if its file is gone', async () => {
  await keep('a')
  await keep('b', 'a')
  expect(files()).toEqual(['file of b', 'file of a'])
  expect(saveFile).toHaveBeenCalledTimes(2)
  // The record still names a file, but the file has no URL any more, so the picture has to be
  // downloaded again.
  vi.mocked(fileUrl).mockResolvedValue(undefined)
  await keep('a')
  expect(saveFile).toHaveBeenCalledTimes(3)
})

it('removes files that no list uses any more', async () => {
  await keep('a', 'b')
  // Calls from earlier tests would still be counted: `beforeEach` resets only the other two mocks.
  vi.mocked(removeFile).mockClear()
  await keep('b', 'c')
  expect(vi.mocked(removeFile).mock.calls).toEqual([['file of a']])
})

it('keeps both files if two lists have saved the same picture', async () => {
  vi.mocked(removeFile).mockClear()
  // Both calls start before either has a file for "a", so each downloads its own. Removing one as
  // a duplicate would leave the other list without its picture.
  vi.mocked(saveFile).mockResolvedValueOnce('of the guide').mockResolvedValueOnce('of the course')
  const viewed = { type: 'COURSE', id: 1, name: 'Moon Bay', img: 'a', image: 'a' }
  await Promise.all([keep('a'), cacheWithPictures('historyList', [viewed])])
  expect(removeFile).not.toHaveBeenCalled()
})

it('retries a picture that could not be saved', async () => {
  vi.mocked(saveFile).mockRejectedValueOnce(new Error('no room'))
  await keep('a')
  // A failed download leaves the record in the list without a file, which is what makes the next
  // call try again.
  expect(files()).toEqual([undefined])
  await keep('a')
  expect(files()).toEqual(['file of a'])
})

it('removes the viewing history with its pictures, even those still being saved at the sign-out', async () => {
  const view = (image: string) =>
    cacheWithPictures('historyList', [{ type: 'COURSE', id: 1, name: 'Moon Bay', img: image, image }])
  await view('a')
  const saving = view('b')
  // The new list is in the cache at once, before its picture is saved.
  expect(homeCache().historyList).toHaveLength(1)
  vi.mocked(removeFile).mockClear()
  // `forgetViewed` empties the list while "b" is still being saved. The save then finds no record
  // left that needs its file, and removes both that file and the one of "a", which it had noted at
  // its start.
  await Promise.all([forgetViewed(), saving])
  expect(homeCache().historyList).toEqual([])
  expect(new Set(vi.mocked(removeFile).mock.calls.flat())).toEqual(new Set(['file of a', 'file of b']))
})
