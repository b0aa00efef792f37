import { beforeEach, expect, it, vi } from 'vitest'
import { fileUrl, removeFile, saveFile } from '@/phone/files'
import { homeCache, keepAtHome, type HomeCache } from './home-cache'
import { forgetViewed, keepWithPictures, withSavedFiles } from './saved-pictures'

vi.mock('@/phone/files', () => ({ fileUrl: vi.fn(), saveFile: vi.fn(), removeFile: vi.fn(async () => {}) }))

const guide = (image: string): HomeCache['MapGuideList'][number] => ({ id: 1, map_name: 'Kyoto', image })
const keep = (...images: string[]) => keepWithPictures('MapGuideList', withSavedFiles(images.map(guide)))
const files = () => homeCache().MapGuideList.map(({ imageFile }) => imageFile)

beforeEach(() => {
  keepAtHome({ MapGuideList: [], historyList: [] })
  vi.mocked(saveFile)
    .mockReset()
    .mockImplementation(async url => `file of ${url}`)
  vi.mocked(fileUrl)
    .mockReset()
    .mockImplementation(async name => `blob:${name}`)
})

it('saves a picture once, and again when its file has gone', async () => {
  await keep('a')
  await keep('b', 'a')
  expect(files()).toEqual(['file of b', 'file of a'])
  expect(saveFile).toHaveBeenCalledTimes(2)
  vi.mocked(fileUrl).mockResolvedValue(undefined)
  await keep('a')
  expect(saveFile).toHaveBeenCalledTimes(3)
})

it('removes the files that no list shows any more', async () => {
  await keep('a', 'b')
  vi.mocked(removeFile).mockClear()
  await keep('b', 'c')
  expect(vi.mocked(removeFile).mock.calls).toEqual([['file of a']])
})

it('leaves each of two lists the file that it has of the same picture', async () => {
  vi.mocked(removeFile).mockClear()
  vi.mocked(saveFile).mockResolvedValueOnce('of the guide').mockResolvedValueOnce('of the course')
  const viewed = { type: 'COURSE', id: 1, name: 'Moon Bay', img: 'a', image: 'a' }
  await Promise.all([keep('a'), keepWithPictures('historyList', [viewed])])
  expect(removeFile).not.toHaveBeenCalled()
})

it('tries a picture again that could not be saved', async () => {
  vi.mocked(saveFile).mockRejectedValueOnce(new Error('no room'))
  await keep('a')
  expect(files()).toEqual([undefined])
  await keep('a')
  expect(files()).toEqual(['file of a'])
})

it('forgets what a member had looked at with its pictures, also with those that come when they have left', async () => {
  const view = (image: string) =>
    keepWithPictures('historyList', [{ type: 'COURSE', id: 1, name: 'Moon Bay', img: image, image }])
  await view('a')
  const saving = view('b')
  expect(homeCache().historyList).toHaveLength(1)
  vi.mocked(removeFile).mockClear()
  await Promise.all([forgetViewed(), saving])
  expect(homeCache().historyList).toEqual([])
  expect(new Set(vi.mocked(removeFile).mock.calls.flat())).toEqual(new Set(['file of a', 'file of b']))
})
