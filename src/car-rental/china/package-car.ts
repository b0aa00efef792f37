/*
 * Turns a package's car into `CarFacts`, with an empty name and no features if it is missing.
 */
import type { CarFacts } from '../found-cars'
import type { PackageBase } from './service'

export const packageCar = (car?: PackageBase['car']): CarFacts => ({
  name: car?.carName ?? '',
  group: car?.groupType,
  groupText: car?.groupTypeCn,
  picture: car?.carImages,
  features: car?.attributes.map(({ value }) => ({ text: value })) ?? [],
})
