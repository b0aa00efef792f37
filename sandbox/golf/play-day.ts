/*
 * Writes a day as its date followed by the weekday in the reader's language.
 */
import { dayText } from '@/service/days'
import type { Say, Text } from '../words'

/**
 * Indexed by getDay(), so Sunday has to come first.
 */
const weekdays: Text[] = ['sunday', 'monday', 'tuesday', 'wednesday', 'thursday', 'friday', 'saturday']

/** 2027-02-01 (Mon) */
export const writtenDay = (day: Date, say: Say) => `${dayText(day)} (${say(weekdays[day.getDay()]!)})`
