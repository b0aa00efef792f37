/*
 * Plays several searches against the sandbox, one after another on the same object, so each also
 * shows that the previous one leaves nothing behind.
 */
import { expect, it, vi } from 'vitest'
import { reachSandbox } from '../../../sandbox/for-tests'
import { clearSwitches, requests, setSwitch } from '../../../sandbox/switches'
import { addDays, today } from '@/service/days'
import { useRoomSearch } from './room-search'

const travellers = { stay: { from: today(), to: addDays(today(), 1) }, party: { rooms: 1, adults: 2, ages: [] } }
/**
 * The plan is needed: room types with an empty `plan_list` are dropped.
 */
const withRoom = (room_type_id: number) => ({
  code: 1,
  data: { room_type_list: [{ room_type_id, plan_list: [{ is_able_to_cancel: 1 }] }] },
})

it('adds rooms as suppliers answer, ignores those of an earlier search, and tells "no rooms" from a failure', async () => {
  clearSwitches()
  reachSandbox()
  const rooms = useRoomSearch()
  const ids = () => rooms.shown.map(room => room.room_type_id)

  setSwitch('HOTEL_ROOM_BY_SUPPLIER', { answer: withRoom(1), delay: 80 })
  rooms.ask('7', [11], travellers)
  // The slow request must be under way before the switch changes, or it would get the second
  // answer.
  await vi.waitFor(() => expect(requests).toHaveLength(1))
  setSwitch('HOTEL_ROOM_BY_SUPPLIER', { answer: withRoom(2) })
  rooms.ask('7', [11, 12], travellers)
  expect(rooms.status).toBe('waiting')
  await vi.waitFor(() => expect(rooms.pending).toBe(0))
  // Longer than the delay of 80 ms, so the outdated answer has arrived by now. Room 1 would appear
  // below if it weren't ignored.
  await new Promise(resolve => setTimeout(resolve, 120))
  expect(ids()).toEqual([2, 2])

  setSwitch('HOTEL_ROOM_BY_SUPPLIER', { refuse: 'Closed' })
  rooms.ask('7', [11], travellers)
  await vi.waitFor(() => expect(rooms.status).toBe('failed'))
  setSwitch('HOTEL_ROOM_BY_SUPPLIER', { answer: { code: '1', data: { room_type_list: null } } })
  rooms.ask('7', [11, 12], travellers)
  await vi.waitFor(() => expect(rooms.status).toBe('empty'))
  // With nobody to ask, the search is over at once, without waiting.
  rooms.ask('7', [], travellers)
  expect(rooms.status).toBe('empty')
  clearSwitches()
})
