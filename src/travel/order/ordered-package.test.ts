/*
 * Checks how `stopsOn` turns the attributes of a day into stops.
 */
import { expect, it } from 'vitest'
import type { Attribute } from '../service'
import { stopsOn } from './ordered-package'

/**
 * Takes pairs instead of an object because an attribute can occur twice, as the phone number does
 * below.
 */
const attributes = (...pairs: [string, string][]): Attribute[] =>
  pairs.map(([attribute, attribute_value]) => ({ attribute, attribute_value }))

it('lists the courses and hotels of a day with the details that the service sends, in the same order', () => {
  // The empty description and the unknown colour must leave no trace in the stop.
  const course = attributes(
    ['attr_course_teetime', '07:40'],
    ['attr_course_title', 'Moon Bay'],
    ['attr_course_tel', '0898 1'],
    ['attr_course_tel', '0898 2'],
    ['attr_course_desc', ''],
    ['attr_course_colour', 'green'],
  )
  const hotel = attributes(
    ['attr_hotel_type', 'Sea View Room'],
    ['attr_hotel_breakfast', 'Breakfast'],
    ['course_id', '7'],
  )
  expect(stopsOn({})).toEqual([])
  // Hotels are passed first to show that courses still lead. The tee time is matched by its end
  // because a translated label precedes it.
  expect(stopsOn({ class_hotel: [hotel], class_course: [course] })).toEqual([
    {
      icon: 'flag',
      name: ['Moon Bay'],
      facts: [expect.stringMatching(/07:40$/)],
      lines: [
        { icon: 'phone', text: '0898 1' },
        { icon: 'phone', text: '0898 2' },
      ],
    },
    { icon: 'hotel', course: '7', name: [], facts: ['Sea View Room', '(Breakfast)'], lines: [] },
  ])
})
