import { $t } from '@/locales'
import { openPage } from '@/phone/pages'
import type { Channel } from '../channels'
import { carRentalPages } from '../pages'
import { useInternationalCar } from './car'
import { carSearchRequest, internationalCars } from './cars'
import { internationalPlaces } from './places'

export const internationalChannel: Channel = {
  places: internationalPlaces,
  pages: { pickUp: carRentalPages.pickUpPlace, dropOff: carRentalPages.dropOffPlace },
  startSearch: async search => ({
    open: () => openPage(carRentalPages.carList, { item1: JSON.stringify(carSearchRequest(search)) }),
  }),
  finder: internationalCars,
  useCar: useInternationalCar,
  pricesExpire: true,
  explain: async group => ({
    succeed: 1,
    data: {
      title: $t('CARRENTAL_SELECTCAR_POPUP_TITLE'),
      markup: $t(group === 'fixed' ? 'CARRENTAL_SELECTCAR_POPUP_CONTENT1' : 'CARRENTAL_SELECTCAR_POPUP_CONTENT2'),
    },
  }),
}
