import { afterEach, beforeAll, beforeEach, expect, it, vi } from 'vitest'
import { endReviews } from '../../../sandbox/community/posts/posts'
import { reachSandbox } from '../../../sandbox/for-tests'
import { setUpTexts } from '@/locales'
import { changeSystemInfo } from '@/locales/interface-settings'
import { openReply } from './comments'
import { ageOf, countOr, toShownPosts, type ShownPost } from './post'
import { like } from './likes'
import { askPosts, changePosts, toISO88591, type FeedEntry } from './service'

beforeAll(() => setUpTexts())
beforeEach(() => reachSandbox())
afterEach(() => {
  vi.useRealTimers()
  changeSystemInfo({ language: '4' })
})

it('formats the age of a post', () => {
  vi.useFakeTimers({ now: new Date(2026, 4, 20, 12) })
  const [minute, hour, day] = [60, 3600, 86_400]
  const ages = [-5, 59, minute, hour - 1, hour, day - 1, day, 2 * day, 30 * day, 365 * day, 730 * day]
  expect(ages.map(age => ageOf(Date.now() / 1000 - age))).toEqual([
    'Just now',
    'Just now',
    '1 minute ago',
    '59 minutes ago',
    '1 hour ago',
    '23 hours ago',
    'Yesterday',
    '2 days ago',
    '1 month ago',
    '1 year ago',
    '2024-05-20 12:00',
  ])
  changeSystemInfo({ language: '7' })
  expect(ageOf(Date.now() / 1000 - 5 * minute)).toBe('vor 5 Minuten')
})

const entry = (relation_type: FeedEntry['relation_type'], content: Partial<FeedEntry['content']> = {}): FeedEntry => ({
  community_id: 7,
  relation_type,
  time: '1700000000',
  like_count: 0,
  comment_count: '0',
  content: {
    avatar: 'undefined',
    user_name: 'Ann',
    content: 'a &lt; b',
    img_list: ['1.png'],
    lan_type: '4',
    ...content,
  },
})
const video = { url: 'a.mp4', snapshot_url: 'a.png' }

it('converts each kind of post for the list', () => {
  const shown = (...given: Parameters<typeof entry>) => toShownPosts(entry(...given))[0]
  expect(shown('3', { video_list: [] })).toMatchObject({
    avatar: '',
    rich: true,
    maxPictures: 8,
    videos: [],
    liked: false,
  })
  expect(shown('3')).toMatchObject({ maxPictures: 9 })
  expect(shown('1', { video_list: [video] })).toMatchObject({ maxPictures: 9, videos: [] })
  expect(shown('5', { video_list: [video, { url: '', snapshot_url: '' }] })).toMatchObject({
    videos: [video],
    pictures: [],
  })
  expect(shown('6', { title: 'T', status: '3', best_answer: [] })).toMatchObject({
    title: '',
    rich: false,
    solved: true,
    answer: undefined,
  })
  expect(toShownPosts({ ...entry('3'), content: undefined })).toEqual([])
  // A post that was just written is plain text.
  expect(toShownPosts({ ...entry('3', { content: '<b>' }), community_id: undefined })[0]).toMatchObject({
    id: '',
    rich: false,
  })
  expect([0, '', '0', 1208].map(count => countOr(count, 'COMMUNITY_FIND_LIKE'))).toEqual(['Like', 'Like', '0', '1,208'])
})

const firstPost = async (keywords = '') => {
  const { data } = await askPosts('GET_INDEX_FIND', { page: 1, page_size: 10, keywords })
  return toShownPosts(data[0]!)[0] as ShownPost
}

it('shows a like at once, sends taps one after the other, and reverts refused ones', async () => {
  const post = await firstPost()
  if (post.liked) await like(post)
  const before = Number(post.likes)
  const sent = like(post)
  expect([post.liked, post.likes]).toEqual([true, before + 1])
  void like(post)
  void like(post)
  void like(post)
  await sent
  expect([post.liked, post.likes, (await firstPost()).likes]).toEqual([false, before, String(before)])

  reachSandbox('')
  await like(post)
  expect([post.liked, post.likes]).toEqual([false, before])
})

it('shows a new note to its author at once, and to others after its review', async () => {
  const content = { travel_content: toISO88591('风 < 雨\n晴'), title: toISO88591('三亚 é') }
  await changePosts('ARTICLETRAVELS_WORD_ADD')({ content, upload_img_list: [], is_uni: 1 })
  const own = await firstPost('三亚 é')
  expect(own).toMatchObject({ title: '三亚 é', text: '风 &lt; 雨\n晴', awaitsReview: true })
  reachSandbox('member-2')
  expect((await firstPost()).id).not.toBe(own.id)
  endReviews()
  expect(await firstPost()).toMatchObject({ id: own.id, awaitsReview: false })
  await openReply({ community_id: own.id, community_type: '3' })('Fine 👍 day')
  const { data } = await askPosts('COMMENT_LIST', { community_id: own.id, page: 1, page_size: 10 })
  expect(data[0]).toMatchObject({ user_name: 'Chen Bo', comment_content: 'Fine  day' })
})
