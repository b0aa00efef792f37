import { createAsk, type Answer } from '@/service/requests'

export interface Country {
  /** The letter under which the country is listed. */
  first_word: string
  country_name: string
  /** Digits without a plus sign. */
  phone_code: string
  country_code: string
}

interface Region {
  region_id: string
  name: string
  language: string | number
}

/** Areas, the provinces under them and their cities, in all languages. */
export interface AreaTree {
  area: { area_name: string; area_type: string | number; language: string | number }[]
  province: { region: (Region & { area_type: string | number })[] }
  city: { region: (Region & { parent_id: string })[] }
}

export type RegionKind = 'skiing_region' | 'car_region' | 'travel_region'

export interface HotRegion {
  region_id: string
  region_name: string
  image: string
}
/** Regions within a part of the world or a country. */
export interface RegionGroup {
  name: string
  child: { id: string; name: string }[]
}

export interface PickerCommands {
  GET_COUNTRY_PHONE_CODE: {
    sends: { language?: string }
    answers: Answer<{ hot_country_list: Pick<Country, 'country_name' | 'phone_code'>[]; phone_code_list: Country[] }>
  }
  GET_AREA_DATA: { sends: { area_type: 1; language: string }; answers: Answer<AreaTree> }
  /** The countries whose regions `GET_HOT_AREA_LIST` returns. */
  GET_HOT_AREA_APP: { sends: { area_type: RegionKind }; answers: Answer<Omit<HotRegion, 'image'>[]> }
  GET_HOT_LIST: { sends: { area_type: RegionKind }; answers: Answer<HotRegion[]> }
  GET_HOT_AREA_LIST: { sends: { area_type: RegionKind; area_type_id: string }; answers: Answer<RegionGroup[]> }
}

export const askPicker = createAsk<PickerCommands>({
  GET_COUNTRY_PHONE_CODE: { data: { hot_country_list: [{}], phone_code_list: [{}] } },
  GET_AREA_DATA: { data: { area: [{}], province: { region: [{}] }, city: { region: [{}] } } },
  GET_HOT_AREA_APP: { data: [{}] },
  GET_HOT_LIST: { data: [{}] },
  GET_HOT_AREA_LIST: { data: [{ child: [{}] }] },
})
