import type { Component } from 'vue'
import type { TextKey } from '@/locales'
import ArticleList from './articles/ArticleList.vue'
import Discover from './Discover.vue'
import GroupPane from './groups/GroupPane.vue'
import GuideList from './guides/GuideList.vue'
import Ranking from './ranking/Ranking.vue'

/** A pane of the community tab. It is rendered when first opened, and kept until the language changes. */
interface Pane {
  /** Its number in `tabBarData`. */
  tabIndex: number
  title: TextKey
  view: Component
}

export const panes: Pane[] = [
  { tabIndex: 0, title: 'COMMUNITY_FIND', view: Discover },
  { tabIndex: 1, title: 'COMMUNITY_HOT', view: ArticleList },
  { tabIndex: 2, title: 'TOP100_TEXT4', view: Ranking },
  { tabIndex: 3, title: 'mapGuide_TEXT1', view: GuideList },
  { tabIndex: 4, title: 'COMMUNITY_GROUP', view: GroupPane },
]
