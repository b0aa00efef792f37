import { $t } from '@/locales'
import type { Covered } from './car/car-offer'

/** Lists have no codes for what a price includes: free cancellation is known by its text, and is green as everywhere else. */
export const includedTerm = (title: string): Covered =>
  [$t('FreeCancellation'), '免费取消'].includes(title) ? { title, tone: 'good' } : { title }

/** The cancellation policy of the Chinese channel, which comes as markup. */
export const policyTerms = (policy: { title: string; content: string }[]): Covered[] =>
  policy.map(({ title, content }) => ({
    title,
    markup: content,
    ...(/[^不]可免费取消/.test(content) && { tone: 'good' as const }),
  }))
