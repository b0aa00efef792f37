/*
 * Checks offers and their prices across the first sixty hotels and all their suppliers. The stays
 * are counted from today, because `readStay` refuses past days and fixed ones would expire.
 */
import { expect, it } from 'vitest'
import { addDays, dayText, today } from '@/service/days'
import { hotelOf, hotels } from './hotels'
import { costOf, offerNamed, offersFor, readStay } from './stay-cost'
import { suppliersOf } from './suppliers'

/**
 * The assertion hides that `readStay` can return undefined, which one test below expects for a
 * stay that began three days ago.
 */
const stayFrom = (ahead: number, nights: number, party = {}) =>
  readStay({
    start_date: dayText(addDays(today(), ahead)),
    end_date: dayText(addDays(today(), ahead + nights)),
    room_count: '1',
    adults: '2',
    ...party,
  })!

const everyOffer = (stay = stayFrom(3, 2)) =>
  hotels.slice(0, 60).flatMap(hotel => suppliersOf(hotel).flatMap(({ id }) => offersFor(hotel, id, stay)))

it('the nights and the card discount add up to the totals', () => {
  const stay = stayFrom(3, 3)
  for (const offer of everyOffer(stay)) {
    const { nights, total, perNight, cardOff, cardOffPerNight } = costOf(offer, stay)
    expect(nights).toHaveLength(3)
    expect(nights.reduce((sum, { price }) => sum + price, 0)).toBeCloseTo(total, 5)
    // `perNight` is rounded to hundredths, so it is off by at most 0.005 a night, or 0.015 over
    // three nights.
    expect(Math.abs(perNight * 3 - total)).toBeLessThan(0.03)
    expect(cardOff).toBe(cardOffPerNight * 3)
    // Offers aren't stored: the ID must lead to an equal offer generated anew.
    expect(offerNamed(offer.hotel.id, offer.id)).toEqual(offer)
  }
})

it('offers no room for more people than it sleeps, and nothing for past days', () => {
  const crowd = everyOffer(stayFrom(3, 1, { adults: '4' }))
  expect(crowd.length).toBeGreaterThan(0)
  expect(Math.min(...crowd.map(({ room }) => room.sleeps))).toBe(4)
  expect(everyOffer(stayFrom(3, 1, { adults: '9' }))).toEqual([])
  expect(stayFrom(-3, 1)).toBeUndefined()
  expect(offerNamed(3, 'nothing')).toBeUndefined()
})

it('some hotels are full on some days, and some prices rise before booking', () => {
  // One-night stays on 90 successive days, with the rooms that the hotel itself sells.
  const days = Array.from({ length: 90 }, (_, ahead) => offersFor(hotelOf(3)!, 11, stayFrom(ahead, 1)).length)
  expect(days).toContain(0)
  expect(days.filter(Boolean).length).toBeGreaterThan(70)
  const stay = stayFrom(3, 2)
  const risen = everyOffer(stay).filter(offer => costOf(offer, stay, true).total > costOf(offer, stay).total)
  expect(risen.length).toBeGreaterThan(0)
  expect(risen.length).toBeLessThan(everyOffer(stay).length / 5)
})
