/*
 * Checks how moments, days, months and spans are written, with the clock fixed on a leap day and
 * the texts of one language loaded. Each test starts in Chinese and calls speak to switch, which
 * must be awaited before anything is formatted.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest'
import { setUpTexts } from '@/locales'
import { systemInfo } from '@/locales/interface-settings'
import { $date } from './current-dates'
import { dayOf, dayText } from './days'
import {
  $formatTime,
  daySpan,
  formatMonth,
  monthAndDay,
  shownDay,
  weekdayAndDay,
  weekdayOf,
  type DateStyle,
} from './dates'

const speak = async (language: string) => {
  systemInfo.set({ language, currency: '', currency_val: '' })
  await setUpTexts()
}
/**
 * Months count from 0, as in Date: 2024, 1, 29 is 29 February.
 */
const at = (...parts: [number, number, number, number?, number?, number?]) => new Date(...parts)
const [chinese, english] = ['1', '4']

beforeEach(() => {
  // Only the date is faked, so loading the texts isn't held up by stopped timers.
  vi.useFakeTimers({ now: at(2024, 1, 29, 9, 7, 4), toFake: ['Date'] })
  return speak(chinese)
})
afterEach(() => {
  vi.useRealTimers()
})

it('writes a moment in each style', async () => {
  // The extra 0.9 seconds must be cut off, not rounded: the second style still ends in 04.
  const seconds = at(2024, 2, 5, 9, 7, 4).getTime() / 1000 + 0.9
  const inStyles = () =>
    (['1', '2', '3', '4', '5', '6', '7'] satisfies DateStyle[]).map(style => $formatTime(seconds, style))
  expect(inStyles()).toEqual([
    '2024-03-05 09:07',
    '2024-03-05 09:07:04',
    '03-05',
    '2024-03-05',
    '03月05日',
    '03-05(二)',
    '09:07',
  ])
  await speak(english)
  // Index 5 is style 6, the one with a weekday and so the one that changes with the language.
  expect(inStyles()[5]).toBe('03-05(Tue)')
  expect([$formatTime(''), $formatTime(0)]).toEqual([0, 0])
})

describe('$date', () => {
  it('gives today and the days after it', () => {
    expect([$date.getWeek(0), $date.getNextWeek(), $date.getCurrentDate(), $date.getCurrentNextDate()]).toEqual([
      '周四',
      '五',
      '2024-2-29',
      '2024-3-1',
    ])
    expect($date.getCurrentAfterDate(3)).toEqual({ date: '2024-3-3', otherDate: '3-3', week: '日' })
    // Both steps cross the end of a month: 29 February and 30 April are each followed by day 1.
    expect([
      $date.getNextDate(),
      $date.getNextDate(at(2024, 3, 30).getTime()),
      $date.getAfterTwoDate(at(2024, 3, 30).getTime()),
    ]).toEqual([1, 1, 2])
    expect($date.getAfterTwoDate()).toEqual({ date: 2, time: at(2024, 2, 2, 9, 7, 4).getTime() })
  })

  it('gives the first and the last day of a date wheel', () => {
    // Without a kind the result is today with padded numbers, while current gives it unpadded.
    expect(['start', 'end', 'current', undefined].map($date.getWhereDate)).toEqual([
      '1964-02-29',
      '2026-02-29',
      '2024-2-29',
      '2024-02-29',
    ])
  })

  it('gives the year of tomorrow', () => {
    // At noon on 31 December, 24 hours more lead into 2025, while getYear stays at 2024.
    vi.setSystemTime(at(2024, 11, 31, 12))
    expect([$date.getYear(), $date.getNextYear(), $date.getMonth()]).toEqual([2024, 2025, '12'])
  })
})

it('gives the weekday of a date in a text, or of today if the text has no date', () => {
  // The last two texts hold no valid date, as February has no 30th, so they give the Thursday of
  // the fixed clock.
  expect(['2024-5-1', '2024/05/01 08:00', 'soon', '2024-02-30'].map(weekdayOf)).toEqual([
    '周三',
    '周三',
    '周四',
    '周四',
  ])
})

it('reads the midnight of any time zone as the same day', () => {
  // Midnight at 8 hours ahead of UTC is 16:00 UTC on 4 March, and at 10 hours behind it is 10:00
  // UTC on 5 March. All have to give 5 March.
  const midnights = [-10, 0, 8, 13].map(hours => Date.UTC(2027, 2, 5, -hours) / 1000)
  expect(new Set(midnights.map(seconds => dayText(dayOf(seconds))))).toEqual(new Set(['2027-03-05']))
})

it('writes months as names in English and as numbers in other languages', async () => {
  expect(formatMonth('03')).toBe('03')
  await speak(english)
  expect([formatMonth('03'), formatMonth(12), formatMonth(13)]).toEqual(['Mar', 'Dec', undefined])
})

// Each row holds a language, a day, a span within one month, which names the month once, and a
// span across two months, which names both.
it.each([
  ['1', '3月4日 周四', '3月4日–6日', '3月30日–4月2日'],
  ['2', '3月4日(木)', '3月4日～6日', '3月30日～4月2日'],
  ['3', '3月4日 週四', '3月4日–6日', '3月30日–4月2日'],
  ['4', 'Thu, Mar 4', 'Mar 4–6', 'Mar 30 – Apr 2'],
  ['5', '3월 4일 (목)', '3월 4일~6일', '3월 30일~4월 2일'],
  ['6', 'พฤ. 4 มี.ค.', '4–6 มี.ค.', '30 มี.ค. – 2 เม.ย.'],
  ['7', 'Do, 4. März', '4.–6. März', '30. März – 2. Apr.'],
  ['8', 'jeu. 4 mars', '4–6 mars', '30 mars – 2 avr.'],
  ['9', 'jue, 4 mar', '4–6 mar', '30 mar – 2 abr'],
  ['10', 'tors 4 mars', '4–6 mars', '30 mars – 2 apr.'],
  ['11', 'do 4 mrt', '4–6 mrt', '30 mrt – 2 apr'],
  ['12', 'T5, 4 thg 3', '4–6 thg 3', '30 thg 3 – 2 thg 4'],
  ['13', 'Kha, 4 Mac', '4–6 Mac', '30 Mac – 2 Apr'],
  ['14', 'Kam, 4 Mar', '4–6 Mar', '30 Mar – 2 Apr'],
])('formats days and spans of days in language %s', async (language, day, span, longSpan) => {
  await speak(language)
  const first = at(2027, 2, 4)
  const written = [
    weekdayAndDay(first),
    daySpan(first, at(2027, 2, 6)),
    daySpan(at(2027, 2, 30), at(2027, 3, 2)),
    daySpan(first, first),
  ]
  // No-break spaces are replaced so that the table can use plain ones. The last value shows that a
  // span of one day is written as that day alone.
  expect(written.map(text => text.replaceAll('\u00a0', ' '))).toEqual([
    day,
    span,
    longSpan,
    monthAndDay(first).replace('\u00a0', ' '),
  ])
})

it('formats days with or without a year, and leaves other texts unchanged', async () => {
  await speak(english)
  // The last text starts like a month and a day, but must come back unchanged.
  const texts = ['2027-03-04', '03-04', '3月4日', 'Mar 4', '3-4 days'].map(text =>
    shownDay(text).replace('\u00a0', ' '),
  )
  expect(texts).toEqual(['Mar 4', 'Mar 4', 'Mar 4', 'Mar 4', '3-4 days'])
})
