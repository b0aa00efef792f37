import type { PickerCommands } from '@/pickers/service'
import type { Answers } from '../commands'
import { areaTree } from './area-tree'
import { sayIn } from '../words'
import { countriesIn, popularCountriesIn } from './country-names'
import { countriesFor, groupsIn, hotRegionsFor } from './hot-regions'

export const pickers: Answers<PickerCommands> = {
  GET_COUNTRY_PHONE_CODE: (_, { language }) => ({
    succeed: 1,
    data: { hot_country_list: popularCountriesIn(language), phone_code_list: countriesIn(language) },
  }),
  GET_AREA_DATA: () => ({ succeed: 1, data: areaTree }),
  GET_HOT_AREA_APP: ({ area_type }, { language }) => ({ succeed: 1, data: countriesFor(area_type, sayIn(language)) }),
  GET_HOT_LIST: ({ area_type }, { language }) => ({ succeed: 1, data: hotRegionsFor(area_type, sayIn(language)) }),
  GET_HOT_AREA_LIST: ({ area_type, area_type_id }, { language }) => ({
    succeed: 1,
    data: groupsIn(area_type_id, area_type, sayIn(language)),
  }),
}
