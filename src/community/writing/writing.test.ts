import { beforeAll, beforeEach, expect, it } from 'vitest'
import { nextTick } from 'vue'
import { reachSandbox } from '../../../sandbox/for-tests'
import { setUpTexts } from '@/locales'
import { removePersonal } from '@/phone/storage'
import { askGroups } from '../groups/service'
import { communityPages } from '../pages'
import { save_draft_object, save_question_object } from './drafts'
import { toISO88591 } from '../posts/service'
import { writingKinds } from './kinds'
import { useWriting } from './writing'

beforeAll(() => setUpTexts())
beforeEach(() => {
  reachSandbox()
  save_draft_object.remove()
  save_question_object.remove()
})

const note = writingKinds[communityPages.writePost.address]!
const question = writingKinds[communityPages.askQuestion.address]!
const video = writingKinds[communityPages.postVideo.address]!
const media = { imgList: ['a', 'b'], media_list: ['a-small', 'b-small'] }

it('converts each byte of a text to a character, and replaces unpaired surrogates', () => {
  expect(toISO88591('aé中')).toBe('a\u00c3\u00a9\u00e4\u00b8\u00ad')
  expect(toISO88591('👍')).toHaveLength(4)
  expect(toISO88591('\ud83d')).toBe(toISO88591('\ufffd'))
})

it('saves drafts, even with only a title, and detects later changes', async () => {
  const first = useWriting(note)
  expect([first.isEmpty, first.changed, first.ready]).toEqual([true, false, false])
  first.title = 'Above the clouds'
  expect([first.isEmpty, first.changed, first.ready]).toEqual([false, true, false])
  await first.save()
  expect(first.changed).toBe(false)
  first.text = ' Fog, and then none.\n'
  await nextTick()
  expect([first.changed, first.ready]).toEqual([true, true])
  await first.save()

  const second = useWriting(note)
  expect(second.content()).toMatchObject({ title: 'Above the clouds', text: 'Fog, and then none.' })
  expect([second.changed, second.ready]).toEqual([false, true])
  expect(useWriting(question).isEmpty).toBe(true)
  removePersonal()
  expect(useWriting(note).isEmpty).toBe(true)
})

it('restores pictures with their thumbnails; a draft can be sent without text until some is typed', async () => {
  save_draft_object.set({ travel_content: '', ...media })
  const writing = useWriting(note)
  expect(writing.content()).toMatchObject({ pictures: ['a', 'b'], thumbnails: ['a-small', 'b-small'] })
  expect(writing.ready).toBe(true)
  writing.text = 'x'
  await nextTick()
  writing.text = ' '
  await nextTick()
  expect(writing.ready).toBe(false)
})

it('sends a video to its group', async () => {
  const content = { title: '', text: '第七洞', pictures: [], thumbnails: [], videos: ['/v.mp4'] }
  expect(await video.open('4')(content)).toMatchObject({ succeed: 1 })
  const { data } = await askGroups('CIRCLES_CONTENT_LIST', { circles_id: 4, page: 1, page_size: 10 })
  expect(data[0]).toMatchObject({ relation_type: '5', content: { content: '第七洞', video_list: [{ url: '/v.mp4' }] } })
})

it('hands back a new post as it was typed', () => {
  const content = { title: 'T', text: '<b>', pictures: ['a'], thumbnails: ['a-small'], videos: ['v.mp4'] }
  expect(note.result(content)).toMatchObject({
    relation_type: '3',
    status: 3,
    like_count: '0',
    content: { title: 'T', content: '<b>', img_list: ['a'], lan_type: '1' },
  })
  const still = 'v.mp4?x-oss-process=video/snapshot,t_50000,f_jpg,w_320,h_240'
  expect(video.result(content)).toMatchObject({
    relation_type: '5',
    content: { video_list: [{ url: 'v.mp4', snapshot_url: still }] },
  })
  expect(video.result({ ...content, videos: [] })).toMatchObject({
    content: { video_list: [{ url: '', snapshot_url: '' }] },
  })
})
