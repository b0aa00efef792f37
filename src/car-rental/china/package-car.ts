import type { CarFacts } from '../rented-car'
import type { PackageBase } from './service'

/** The car of a package, on its way to an order and in it. */
export const carIn = (car?: PackageBase['car']): CarFacts => ({
  name: car?.carName ?? '',
  group: car?.groupType,
  groupText: car?.groupTypeCn,
  picture: car?.carImages,
  features: car?.attributes.map(({ value }) => ({ text: value })) ?? [],
})
