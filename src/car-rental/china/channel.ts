/*
 * Connects the Chinese service to the views that work with a `Channel`.
 */
import { openPage } from '@/phone/pages'
import { noAnswer, succeeded } from '@/service/requests'
import type { Channel } from '../channels'
import { carRentalPages } from '../pages'
import { useChineseCar } from './car'
import { buildSearch, chineseCars } from './cars'
import { chinesePlaces } from './places'
import { askChina } from './service'

export const chinaChannel: Channel = {
  places: chinesePlaces,
  pages: { pickUp: carRentalPages.pickUpPlaceChina, dropOff: carRentalPages.dropOffPlaceChina },
  startSearch: async search => {
    // Without an answer, the `{}` leaves `clid` undefined, and the search is refused with an empty
    // reason.
    const { clid, refused = '' } = (await buildSearch(search).catch(noAnswer)) ?? {}
    return clid === undefined ? { refused } : { open: () => openPage(carRentalPages.carListChina, { clid }) }
  },
  finder: chineseCars,
  useCar: useChineseCar,
  explain: async group => {
    const { data, ...answer } = await askChina('ZUCHEMATERIAL', {})
    if (!succeeded(answer)) return answer
    // Anything but 'fixed', including a missing group, gets the text for similar cars.
    const { title, content } = data[group === 'fixed' ? 'carGroupFixed' : 'carGroupSimilar']
    return { ...answer, data: { title, markup: content } }
  },
}
