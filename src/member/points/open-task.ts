/*
 * Takes the member from a points task to the page where it is done, by one comparison for daily
 * tasks and a table with a fallback notice for newbie tasks.
 */
import { communityPages } from '@/community/pages'
import { $t } from '@/locales'
import { showFault } from '@/phone/notices'
import { openPage, switchTab } from '@/phone/pages'
import type { Flag } from '@/service/flags'
import { memberPages } from '../pages'

/** These open the page where a task is done. */

const toCommunity = () => switchTab(communityPages.community)
const toProfile = () => openPage(memberPages.profile)

/**
 * `String` makes the code 20 match as a number or as text.
 */
export const openDailyTask = (task: Flag) => (String(task) === '20' ? openPage(memberPages.feedback) : toCommunity())

const newbieTasks: Partial<Record<string, () => unknown>> = {
  2: toCommunity,
  4: toCommunity,
  6: toProfile,
  8: toProfile,
}
export const openNewbieTask = (task: Flag) => (newbieTasks[task] ?? (() => showFault($t('taskNotYetPossible'))))()
