import { page, switchTab, type NoQuery } from '@/phone/pages'
import { stored } from '@/phone/storage'
import { areaChooser } from '@/pickers/pages'
import type { Place } from '@/pickers/places/area-tree'
import type { GroupType } from './groups/service'
import type { PostFigures } from './posts/likes'
import type { FeedEntry } from './posts/service'

/** `relation_type` can be left out, since the post itself contains it. */
interface PostQuery {
  community_id: string
  relation_type?: string
}
/** The group to post in. */
interface ForGroup {
  circles_id?: string
}

const onePost = { view: () => import('./posts/PostPage.vue') } as const
const writing = { view: () => import('./writing/WritePage.vue') } as const

const interactions = { view: () => import('./own/InteractionList.vue') }

export const communityPages = {
  community: page('pages/community/index', { tab: true, view: () => import('./CommunityTab.vue') }),
  assistant: page('pages/AI/chat/index', {
    tab: true,
    view: () => import('./assistant/Assistant.vue'),
  }),
  chatHistory: page('pagesG/AI/index/index', { bar: 'standard', view: () => import('./assistant/ChatHistory.vue') }),
  /** `type` 1 starts a conversation, 2 opens a past one. */
  pastChat: page<{ type?: string; conversation?: string; user?: string }>('pagesG/AI/chat/index', {
    view: () => import('./assistant/PastChat.vue'),
  }),
  communityOlder: page('pagesG/community/index/index', { view: () => import('./CommunityRedirect.vue') }),
  articleDetail: page<{ news_id: string }>('pagesG/community/detail/index', {
    view: () => import('./articles/ArticlePage.vue'),
  }),
  postDetail: page<PostQuery, PostFigures>('pagesG/community/findDetail/index', onePost),
  questionDetail: page<PostQuery, PostFigures>('pagesG/community/question/index', onePost),
  /** Hands back the new post, for the list to show until it is reloaded. */
  writePost: page<ForGroup, FeedEntry>('pagesG/community/travels/index', writing),
  postVideo: page<ForGroup, FeedEntry>('pagesG/community/videoComment/index', writing),
  /** Only hands back that a question was posted. */
  askQuestion: page<ForGroup, 'asked'>('pagesG/community/questionComment/index', writing),
  writePostOlder: page<NoQuery, FeedEntry>('pagesG/community/releaseComment/index', writing),
  postPlace: page('pagesG/community/selectLocation/index', {
    bar: 'standard',
    title: 'choosePostPlace',
    view: () => import('./writing/PostPlace.vue'),
  }),
  notices: page('pagesG/community/remind/index', {
    bar: 'standard',
    title: 'MY_NOTICE',
    view: () => import('./own/Notices.vue'),
  }),
  commentsReceived: page('pagesG/community/comment/index', interactions),
  likesReceived: page('pagesG/community/likes/index', interactions),
  myPosts: page('pagesG/community/myPost/index', { view: () => import('./own/MyPosts.vue') }),
  myLikes: page('pagesG/community/myLikes/index', interactions),
  myComments: page('pagesG/community/myComment/index', interactions),
  myQuestions: page('pagesG/community/myQuestion/index', { view: () => import('./own/MyQuestions.vue') }),
  myGroups: page('pagesG/community/myGroup/index', {
    bar: 'standard',
    title: 'COMMUNITY_GROUP',
    view: () => import('./groups/MyGroups.vue'),
  }),
  searchGroups: page('pagesG/community/searchGroup/index', {
    bar: 'standard',
    title: 'COMMUNITY_SEARCH_GROUP',
    view: () => import('./groups/GroupSearch.vue'),
  }),
  groupHome: page<{ circles_id: string }>('pagesG/community/groupIndex/index', {
    view: () => import('./groups/GroupHome.vue'),
  }),
  createGroup: page('pagesG/community/createGroup/index', {
    bar: 'standard',
    title: 'createGroup',
    view: () => import('./groups/CreateGroup.vue'),
  }),
  /** `id` is the type chosen so far. */
  groupType: page<{ id?: string }, GroupType>('pagesG/community/classificationGroup/index', {
    bar: 'standard',
    title: 'applyForGroup',
    view: () => import('./groups/GroupType.vue'),
  }),
  groupArea: page<NoQuery, Place>('pagesG/community/shuru_address/index', areaChooser),
  guideRegions: page<{ currentRegion?: string }>('pagesC/mapGuide/area/index', {
    view: () => import('./guides/GuideRegions.vue'),
  }),
  /** `type` "area" shows the guides of a region, "search" a search field. */
  guideSearch: page<{ type: string; regionName?: string; regionId?: string }>('pagesC/mapGuide/searchMapGuide/index', {
    view: () => import('./guides/GuideSearch.vue'),
  }),
  moreGuides: page<{ key: string }>('pagesC/mapGuide/area/more', {
    bar: 'standard',
    view: () => import('./guides/MoreGuides.vue'),
  }),
  /** `communityTab` is set if the community tab opened it. */
  guideMap: page<{ id: string; mapName?: string; communityTab?: string }>('pagesC/mapGuide/map/index', {
    bar: 'standard',
    view: () => import('./guides/GuideMap.vue'),
  }),
  guideRedirect: page<{ type: string; id?: string; mapName?: string }>('pagesC/mapGuide/map/map', {
    bar: 'standard',
    view: () => import('./guides/GuideRedirect.vue'),
  }),
}

/** The pane that the community tab shows when it next opens. The tab then removes the key. */
export const tabBarData = stored<{ tabIndex: number }>('tabBarData', 'kept', { tabIndex: 0 })

const parts = { hotTopics: 1, ranking: 2, mapGuides: 3 }

/** Makes the community tab show a pane when the user returns to it. */
export const returnTo = (part: keyof typeof parts) => tabBarData.set({ tabIndex: parts[part] })

export const openCommunity = (part: keyof typeof parts) => {
  returnTo(part)
  switchTab(communityPages.community)
}

/** For `onBack`. */
export const backToGuides = () => {
  returnTo('mapGuides')
  return false
}
