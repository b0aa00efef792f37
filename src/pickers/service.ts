import { asks, type Answer, type Shapes } from '@/service/requests'

export interface Country {
  /** The letter under which the country is filed. */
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

export interface PickerCommands {
  GET_COUNTRY_PHONE_CODE: {
    sends: { language?: string }
    answers: Answer<{ hot_country_list: Pick<Country, 'country_name' | 'phone_code'>[]; phone_code_list: Country[] }>
  }
  GET_AREA_DATA: { sends: { area_type: 1; language: string }; answers: Answer<AreaTree> }
}

export const pickerShapes: Shapes<PickerCommands> = {
  GET_COUNTRY_PHONE_CODE: { data: { hot_country_list: [{}], phone_code_list: [{}] } },
  GET_AREA_DATA: { data: { area: [{}], province: { region: [{}] }, city: { region: [{}] } } },
}

export const askPicker = asks<PickerCommands>(pickerShapes)
