import { expect, it } from 'vitest'
import { initialChoices, customisedPackage, faultIn, maxRooms, sumOf } from './choices'
import { packageMoney } from './package-money'
import type { OptionalService, PackageOffer } from './service'

const service = (unit_price: string, selected = 0): OptionalService => ({
  type_name: '',
  service_name: '',
  unit_count: 2,
  total_unit: 2,
  unit_price,
  selected,
})
const hotel = (travel_hotel_id: string, room_num_min: string, room_num_price: Record<string, string>) =>
  ({
    travel_hotel_id,
    room_num_min,
    room_num_max: 3,
    room_num_price,
  }) as unknown as PackageOffer['hotel_list']['hotel'][0]

const offer = {
  total_price: '7999.50',
  hotel_list: { hotel: [hotel('A', '2', { 2: '0', 3: '600' }), hotel('B', '1', { 1: '0', 2: '450' })] },
  course_list: [
    { travel_course_id: 'C', tee_time: [{ time_name: '07:40' }] },
    { travel_course_id: 'D', tee_time: [] },
  ],
  service_arr: {
    give: [],
    product: [{ ...service('150'), travel_service_id: 'S', total_price: '300', add_time: 7 }],
  },
  service_city: [
    { city_name: 'Sanya', service_list: [{ ...service('59.95'), city_id: 'X' }] },
    { city_name: 'Wanning', service_list: [{ ...service('80.10', 2), city_id: 'Y' }] },
  ],
} as unknown as PackageOffer

it('adds chosen rooms and services to the price, and subtracts deselected ones', () => {
  const choices = initialChoices(offer)
  expect(sumOf(offer, choices)).toBe(7999.5)
  Object.assign(choices, { rooms: [3, 2], products: [true] })
  expect(sumOf(offer, choices)).toBe(9349.5)
  choices.rooms[0] = 2
  expect(sumOf(offer, choices)).toBe(8749.5)
  choices.extras[0]!.taken = true
  choices.extras[1]!.taken = false
  expect(sumOf(offer, choices)).toBe(8709.2)
  expect(sumOf({ ...offer, total_price: 100 }, { ...initialChoices(offer), extras: [] })).toBe(0)
  expect(sumOf({ ...offer, total_price: 0 }, { ...choices, products: [true] })).toBe(0)
})

it('limits the rooms to the numbers that have a price', () => {
  const limits = [hotel('A', '2', { 2: '0', 3: '600' }), hotel('B', '1', { 1: '0', 3: '900' })].map(maxRooms)
  expect(limits).toEqual([3, 1])
})

it('requires tee times and dates, and sends each service under its index over all towns', () => {
  const choices = initialChoices(offer)
  expect(faultIn(choices)).toBe('pleaseImproveThePlayingTime')
  choices.teeTimes[0] = '07:40'
  expect(faultIn(choices)).toBe('pleasePerfectTheUseTime')
  choices.extras[1]!.day = '2027-03-15'
  expect(faultIn(choices)).toBeUndefined()
  expect(customisedPackage('9', offer, choices)).toEqual({
    tourism_id: '9',
    total_price: 7999.5,
    uuid: '1',
    hotel: ['A', 'B'],
    hotel_num: [2, 1],
    hotel_price: [0, 0],
    course: ['C', 'D'],
    course_time: ['07:40', ''],
    product: '',
    product_num: '',
    product_price: '',
    product_date: '',
    city: { 1: 'Y' },
    city_num: { 1: 2 },
    city_price: { 1: 160.2 },
    city_date: { 1: '2027-03-15' },
  })
  choices.extras[1]!.taken = false
  expect(customisedPackage('9', offer, choices)).toMatchObject({ city: { 1: 'Y' }, city_num: { 1: 0 }, city_date: '' })
  const bare = {
    ...offer,
    hotel_list: { hotel: [] },
    course_list: [],
    service_arr: { give: [], product: [] },
    service_city: [],
  }
  expect(customisedPackage('9', bare, initialChoices(bare))).toMatchObject({
    hotel: [''],
    hotel_num: [''],
    hotel_price: [0],
    course: [''],
    course_time: [''],
    product: '',
    city_date: '',
  })
})

it('subtracts a coupon and whole thousands of points, but never more than the price or the balance', () => {
  const less = (price: string, coupon: number, points: number, held: number | string = 2500) => {
    const { due, points: used, maxPoints } = packageMoney(price, { coupon, points, held })
    return [due, used, maxPoints]
  }
  expect(less('8749.50', 200, 2000)).toEqual([8529.5, 2000, 2000])
  expect(less('215', 200, 2000)).toEqual([5, 1000, 1000])
  expect(less('150', 200, 2000)).toEqual([0, 0, 0])
  expect(less('8749.50', 0, 1000, 999)).toEqual([8749.5, 0, 0])
  expect(less('8,749.50', 0, 1000, '23,000')).toEqual([8739.5, 1000, 23000])
})
