import { beforeEach, expect, it, vi } from 'vitest'
import { fileUrl, removeFile, saveFile } from '@/phone/files'
import { forgetViewed, homeCache, keepAtHome, type HomeCache } from './home-cache'
import { keepWithPictures, withSavedFiles } from './saved-pictures'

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

it('does not bring back what a member had looked at when they left meanwhile', async () => {
  const saving = keepWithPictures('historyList', [{ type: 'COURSE', id: 1, name: 'Moon Bay', img: 'a', image: 'a' }])
  expect(homeCache().historyList).toHaveLength(1)
  forgetViewed()
  await saving
  expect(homeCache().historyList).toEqual([])
})
