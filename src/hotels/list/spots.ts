/*
 * Loads the places by which a list can be narrowed, and brings districts and landmarks into one
 * shape. The type's code picks the request; its ID is sent for landmarks only. The resulting spots
 * carry in `id` what the hotel search later sends as a district or a location.
 */
import type { Amount } from '@/service/money'
import { pageOf, type ListPage } from '@/ui/list/paged-list'
import { askHotel, hotelFields, type LandmarkType } from '../service'
import type { Spot } from './filters'

export const districtType = 'district'

export interface SpotRow {
  spot: Spot
  /** If a landmark has parts, only these can be chosen. */
  parts: Spot[]
}

/**
 * The comma matters: the map's opener splits the ID there to get the coordinates back.
 */
const around = (name: string, latitude: Amount, longitude: Amount): Spot => ({
  id: `${latitude},${longitude}`,
  name,
  isDistrict: false,
})

/** The districts or the landmarks of one type within a region. */
export const loadSpots = async ({ id, code }: LandmarkType, region: string): Promise<ListPage<SpotRow>> => {
  // Districts have no parts, so each row can itself be chosen.
  if (code === districtType)
    return pageOf(await askHotel('GETCITYCHILD', { ...hotelFields(), region_id: region }), ({ data }) =>
      data.map(district => ({
        spot: { id: district.region_id, name: district.region_name, isDistrict: true },
        parts: [],
      })),
    )
  return pageOf(await askHotel('GETLANDMARKBYTYPE', { ...hotelFields(), type_id: id, city_id: region }), ({ data }) =>
    data.map(({ landmark_name, latitude, longitude, child_list }) => ({
      spot: around(landmark_name, latitude, longitude),
      parts: child_list.map(part => around(part.child_name, part.latitude, part.longitude)),
    })),
  )
}
