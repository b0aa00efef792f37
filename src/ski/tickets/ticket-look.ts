import { $t } from '@/locales'
import type { Flag } from '@/service/flags'
import type { SkiPlan } from '../resort'

/** What a row of a ticket says in short, and the page in a sheet. */
export interface ExplainedTicket {
  topic: 'services' | 'details' | 'cancelRule'
  plan: SkiPlan
}

/** How a ticket can be cancelled. Of others nothing is said. */
export const cancelTerms = (type: Flag) => ({ 1: 'none' as const, 2: 'conditional' as const })[Number(type)]

export const payLabel = (type: Flag) => $t(Number(type) === 1 ? 'prepaid' : 'dueAtResort')
