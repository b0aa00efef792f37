import { beforeAll, beforeEach, expect, it } from 'vitest'
import { acceptGroups } from '../../../sandbox/community/groups/groups'
import { reachSandbox } from '../../../sandbox/for-tests'
import { setUpTexts } from '@/locales'
import { askPosts, changePosts } from '../posts/service'
import { askGroups, changeGroups } from './service'

beforeAll(() => setUpTexts())
beforeEach(() => reachSandbox())

const named = async (keyword: string) => (await askGroups('CIRCLES_SEARCH', { keyword })).data[0]
const application = {
  circles_name: 'Rain players',
  logo: '/rain.png',
  introduction: 'Bring a towel',
  owner_name: 'Lin',
  owner_phone: '13800000001',
  circles_type: '1',
  area_id: '2',
}

it('shows a new group after its review; members can join it, post to the group alone, and leave', async () => {
  expect(await changeGroups('ADD_CIRCLES')({ ...application, area_id: '' })).toBeUndefined()
  await changeGroups('ADD_CIRCLES')(application)
  expect(await named('rain pl')).toBeUndefined()
  acceptGroups()
  const { circles_id } = (await askGroups('FOLLOW_CIRCLES_LIST', {})).data.manage.at(-1)!
  expect(await changeGroups('QUIT_CIRCLES')({ circles_id })).toBeUndefined()

  reachSandbox('member-2')
  expect(await named('rain pl')).toMatchObject({ circles_id, is_join: false })
  await changeGroups('JOIN_CIRCLES')({ circles_id })
  const group = String(circles_id)
  await changePosts('ADD_QUESTION')({ video_url: '', content: 'Which umbrella?', image_list: [], circles_id: group })
  const { data, filter } = await askGroups('CIRCLES_CONTENT_LIST', { circles_id, page: 1, page_size: 10 })
  expect([data[0]!.content!.content, data[0]!.is_owner, filter.count]).toEqual(['Which umbrella?', false, 1])
  const everywhere = await askPosts('GET_INDEX_FIND', { page: 1, page_size: 10, keywords: 'Which umbrella' })
  expect(everywhere.data).toEqual([])
  expect((await askGroups('CIRCLES_DETAIL', { circles_id })).data).toMatchObject({ is_join: true })
  await changeGroups('QUIT_CIRCLES')({ circles_id })
  expect(await named('rain pl')).toMatchObject({ is_join: false })
})
