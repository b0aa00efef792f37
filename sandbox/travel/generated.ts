/*
 * Makes up holidays for towns with a golf course: a golf package for each, a package without golf
 * for every second one and a sale for every fifth. Ids are the town id times ten plus 1, 2 or 3,
 * so the three kinds can't collide. The id is also part of the seed for the holiday's draws.
 */
import { courses } from '../golf/courses'
import { seededRandom } from '../random.mjs'
import { towns, type Place } from '../places'
import type { HolidayDraft, SaleDraft } from './examples'
import { golfNames, namedAfter, plainNames, saleNames, subtitleOf } from './names'

/** Generated holidays in every town with golf courses. */

const golfTowns = towns.filter(town => courses.some(course => course.town.id === town.id))

/**
 * A place can have several towns; the first one decides the landscape.
 */
const landOf = ({ towns: [town] }: Place) => town!.land

export const golfPackages = golfTowns.map((place): HolidayDraft => {
  const id = place.id * 10 + 1
  const { whole, pick } = seededRandom(`golf and hotel ${id}`)
  const [nights, land] = [whole(2, 6), landOf(place)]
  // Needs `nights` drawn first: the upper limit is 2 for 2 nights, but 4 for 6 nights.
  const rounds = whole(1, Math.min(nights, 4))
  return {
    id,
    town: place.id,
    nights,
    rounds,
    name: namedAfter(place.name, pick(golfNames[land])),
    subtitle: subtitleOf(nights, rounds, id),
    picture: `golf-${land}-${id}`,
  }
})

export const plainPackages = golfTowns
  .filter((_, position) => position % 2)
  .map((place): HolidayDraft => {
    const id = place.id * 10 + 2
    const { whole, pick } = seededRandom(`package ${id}`)
    const nights = whole(1, 7)
    return {
      id,
      town: place.id,
      nights,
      rounds: 0,
      name: namedAfter(place.name, pick(plainNames)),
      subtitle: subtitleOf(nights, 0, id),
      picture: `town-${id}`,
    }
  })

/**
 * Takes positions 2, 7, 12 and so on, counted from 0.
 */
export const sales = golfTowns
  .filter((_, position) => position % 5 === 2)
  .map((place): SaleDraft => {
    const id = place.id * 10 + 3
    const { whole, pick } = seededRandom(`sale ${id}`)
    const rounds = whole(1, 3)
    return {
      id,
      town: place.id,
      nights: 0,
      rounds,
      name: namedAfter(place.name, pick(saleNames)),
      subtitle: subtitleOf(0, rounds, 2),
      picture: `golf-${landOf(place)}-${id}`,
      hours: whole(5, 240),
    }
  })
