import { page, switchTab, type NoQuery } from '@/phone/pages'
import { stored } from '@/phone/storage'
import { areaChooser } from '@/pickers/pages'
import type { Place } from '@/pickers/places/area-tree'
import type { GroupType } from './groups/service'
import type { PostFigures } from './posts/replies'
import type { FeedEntry } from './posts/service'

/** A post's kind may be left out: the post itself tells it, too. */
interface PostQuery {
  community_id: string
  relation_type?: string
}
/** The group that a post is for. */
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
  /** 1 begins a conversation, 2 opens an earlier one. */
  pastChat: page<{ type?: string; conversation?: string; user?: string }>('pagesG/AI/chat/index', {
    view: () => import('./assistant/PastChat.vue'),
  }),
  communityOlder: page('pagesG/community/index/index', { view: () => import('./ToCommunity.vue') }),
  articleDetail: page<{ news_id: string }>('pagesG/community/detail/index', {
    view: () => import('./articles/ArticlePage.vue'),
  }),
  postDetail: page<PostQuery, PostFigures>('pagesG/community/findDetail/index', onePost),
  questionDetail: page<PostQuery, PostFigures>('pagesG/community/question/index', onePost),
  /** Gives back what was posted, as lists show it until they come anew. */
  writePost: page<ForGroup, FeedEntry>('pagesG/community/travels/index', writing),
  postVideo: page<ForGroup, FeedEntry>('pagesG/community/videoComment/index', writing),
  /** Gives back only that something was asked. */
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
  /** By what is typed, or with `type` "area" those of a region. */
  guideSearch: page<{ type: string; regionName?: string; regionId?: string }>('pagesC/mapGuide/searchMapGuide/index', {
    view: () => import('./guides/GuideSearch.vue'),
  }),
  moreGuides: page<{ key: string }>('pagesC/mapGuide/area/more', {
    bar: 'standard',
    view: () => import('./guides/MoreGuides.vue'),
  }),
  /** `communityTab` says that the community tab has opened it. */
  guideMap: page<{ id: string; mapName?: string; communityTab?: string }>('pagesC/mapGuide/map/index', {
    bar: 'standard',
    view: () => import('./guides/GuideMap.vue'),
  }),
  guideRedirect: page<{ type: string; id?: string; mapName?: string }>('pagesC/mapGuide/map/map', {
    bar: 'standard',
    view: () => import('./guides/GuideRedirect.vue'),
  }),
}

/** Which part the community tab opens with the next time it shows; it removes the key then. */
export const tabBarData = stored<{ tabIndex: number }>('tabBarData', 'kept', { tabIndex: 0 })

const parts = { hotTopics: 1, ranking: 2, mapGuides: 3 }

export const openCommunity = (part: keyof typeof parts) => {
  tabBarData.set({ tabIndex: parts[part] })
  switchTab(communityPages.community)
}

/** For `onBack`: whoever leaves a guide's page for the community tab finds the guides there again. */
export const backToGuides = () => {
  tabBarData.set({ tabIndex: parts.mapGuides })
  return false
}
