import { stored } from '@/phone/storage'
import type { OptionGroup } from '../service'

/** What the hotels on the map were sorted and filtered by last, with the options as they were offered then. */
export interface MapFilter {
  rangeValues: [number, number]
  sortBy: number
  filter_options: string[]
  /** The place of the marked sort. */
  active: number
  optionList: OptionGroup[]
}

export const mapFilter = stored<MapFilter | ''>('_hotel_filter', 'personal', {
  rangeValues: [0],
  sortBy: 0,
  filter_options: [''],
  optionList: [{}],
})

/** What the map searches with. */
export interface MapFilterChoice {
  sortBy: number
  price_from: number
  price_to: number
  filter_options: string[]
}
