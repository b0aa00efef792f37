import { $t, type TextKey } from '@/locales'
import type { Flag } from '@/service/flags'
import type { SkiPlan } from '../resort'

/** What a row of a ticket says in short, and the page in a sheet. */
export interface ExplainedTicket {
  topic: 'services' | 'details' | 'cancelRule'
  plan: SkiPlan
}

/** How a ticket can be cancelled, and the tone in which that is said. Of others nothing is said. */
export const cancelLabel = (type: Flag): { text: TextKey; tone: string } | undefined =>
  ({
    1: { text: 'CannotBeCancelled' as const, tone: 'bad' },
    2: { text: 'ConditionalCancellation' as const, tone: 'care' },
  })[Number(type)]

export const payLabel = (type: Flag) => $t(Number(type) === 1 ? 'prepaid' : 'dueAtResort')
