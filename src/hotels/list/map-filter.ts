import { stored, type Sparse } from '@/phone/storage'
import type { OptionGroup } from '../service'

/** The last choice on the map's filter page, with the options offered there. */
export interface MapFilter {
  rangeValues: number[]
  sortBy: number
  filter_options: string[]
  /** Index of the chosen order in `sorts`. */
  active?: number
  optionList: Sparse<OptionGroup>[]
}

export const mapFilter = stored<MapFilter | ''>('_hotel_filter', 'personal', {
  rangeValues: [0],
  sortBy: 0,
  filter_options: [''],
  optionList: [{}],
})

/** The part of the choice that the map needs for its search. */
export interface MapFilterChoice {
  sortBy: number
  price_from: number
  /** 0 for no limit. */
  price_to: number
  filter_options: string[]
}
