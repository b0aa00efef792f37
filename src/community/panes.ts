import type { Component } from 'vue'
import type { TextKey } from '@/locales'
import ArticleList from './articles/ArticleList.vue'
import Discover from './Discover.vue'
import GroupPane from './groups/GroupPane.vue'
import GuideList from './guides/GuideList.vue'
import Ranking from './ranking/Ranking.vue'

/** A part of the community tab. It is drawn once somebody looks at it, and stays until another member comes. */
export interface Pane {
  /** What `tabBarData` calls it; panes stand in this order. */
  place: number
  title: TextKey
  view: Component
}

export const panes: Pane[] = [
  { place: 0, title: 'COMMUNITY_FIND', view: Discover },
  { place: 1, title: 'COMMUNITY_HOT', view: ArticleList },
  { place: 2, title: 'TOP100_TEXT4', view: Ranking },
  { place: 3, title: 'mapGuide_TEXT1', view: GuideList },
  { place: 4, title: 'COMMUNITY_GROUP', view: GroupPane },
]
