import { $t } from '@/locales'
import type { Flag } from '@/service/flags'
import type { SkiPlan } from '../resort'

/** A ticket, and the part of it that a sheet explains. */
export interface ExplainedTicket {
  topic: 'services' | 'details' | 'cancelRule'
  plan: SkiPlan
}

/** Undefined for other types, which show no terms. */
export const cancelTerms = (type: Flag) => ({ 1: 'none' as const, 2: 'conditional' as const })[Number(type)]

export const payLabel = (type: Flag) => $t(Number(type) === 1 ? 'prepaid' : 'dueAtResort')
