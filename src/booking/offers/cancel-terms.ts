import type { TextKey } from '@/locales'

/** The text and the colour for each kind of cancellation terms. */
export const cancelLabels = {
  free: { text: 'FreeCancellation', tone: 'good' },
  conditional: { text: 'ConditionsToCancel', tone: 'care' },
  none: { text: 'CannotBeCancelled', tone: 'bad' },
} as const satisfies Record<string, { text: TextKey; tone: string }>
