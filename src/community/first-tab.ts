import { switchTab } from '@/phone/pages'
import { stored } from '@/phone/storage'
import { communityPages } from './pages'

/** Which part the community tab opens with the next time it shows; it removes the key then. */
export const tabBarData = stored<{ tabIndex: number }>('tabBarData', 'kept', { tabIndex: 0 })

const parts = { hotTopics: 1, ranking: 2, mapGuides: 3 }

export const openCommunity = (part: keyof typeof parts) => {
  tabBarData.set({ tabIndex: parts[part] })
  switchTab(communityPages.community)
}
