import type { PickerCommands } from '@/pickers/service'
import type { Answers } from '../commands'
import { areaTree } from './area-tree'
import { countriesIn, popularCountriesIn } from './country-names'

export const pickers: Answers<PickerCommands> = {
  GET_COUNTRY_PHONE_CODE: (_, { language }) => ({
    succeed: 1,
    data: { hot_country_list: popularCountriesIn(language), phone_code_list: countriesIn(language) },
  }),
  GET_AREA_DATA: () => ({ succeed: 1, data: areaTree }),
}
