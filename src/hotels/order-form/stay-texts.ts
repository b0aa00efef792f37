/*
 * Words the length and dates of a stay for the booking form.
 */
import { $t } from '@/locales'
import { phrase } from '@/locales/phrase'
import { daySpan } from '@/service/dates'
import { readDay } from '@/service/days'

/**
 * The count may come as text from a query; `$t` gets it as a number to choose the word's form.
 */
export const nightCount = (nights: number | string) => phrase($t('ATotalOf'), nights, $t('night', Number(nights)))

/** "Mar 14–16 · 2 nights" */
export const stayText = (from: string, to: string, nights: number | string) =>
  `${daySpan(readDay(from)!, readDay(to)!)} · ${nightCount(nights)}`

/** The sheets of the booking form. */
export type StayTopic = 'price' | 'rooms' | 'arrival' | 'names'
