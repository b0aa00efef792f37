/*
 * Leads from the code of a points task to the page where it is done, or to a notice if a first
 * task has no place in the table.
 */
import { communityPages } from '@/community/pages'
import { $t } from '@/locales'
import { showFault } from '@/phone/notices'
import { openPage, switchTab } from '@/phone/pages'
import type { Flag } from '@/service/flags'
import { memberPages } from '../pages'

/** Where each task is done, by its code. */

const toCommunity = () => switchTab(communityPages.community)
const toProfile = () => openPage(memberPages.profile)

export const doDaily = (task: Flag) => (String(task) === '20' ? openPage(memberPages.feedback) : toCommunity())

/**
 * The keys are strings at run time, so a code of 6 or '6' finds the same entry.
 */
const first: Partial<Record<string, () => unknown>> = { 2: toCommunity, 4: toCommunity, 6: toProfile, 8: toProfile }
export const doFirst = (task: Flag) => (first[task] ?? (() => showFault($t('taskNotYetPossible'))))()
