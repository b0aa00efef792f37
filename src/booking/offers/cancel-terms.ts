import type { TextKey } from '@/locales'

/** How something can be cancelled, and the tone in which that is said. */
export const cancelLabels = {
  free: { text: 'FreeCancellation', tone: 'good' },
  conditional: { text: 'ConditionsToCancel', tone: 'care' },
  none: { text: 'CannotBeCancelled', tone: 'bad' },
} as const satisfies Record<string, { text: TextKey; tone: string }>
