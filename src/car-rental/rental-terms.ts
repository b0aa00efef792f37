import { $t } from '@/locales'

/** Something that a rental includes or excludes. */
export interface RentalTerm {
  title: string
  excluded?: boolean
  markup?: string
  tone?: 'good'
}

/** Search results have no codes for included terms: free cancellation is recognised by its text, and shown in green as everywhere. */
export const includedTerm = (title: string): RentalTerm =>
  [$t('FreeCancellation'), '免费取消'].includes(title) ? { title, tone: 'good' } : { title }

/** The cancellation policy of the Chinese channel. Only its markup tells whether cancelling is free. */
export const policyTerms = (policy: { title: string; content: string }[]): RentalTerm[] =>
  policy.map(({ title, content }) => ({
    title,
    markup: content,
    ...(/[^不]可免费取消/.test(content) && { tone: 'good' as const }),
  }))
