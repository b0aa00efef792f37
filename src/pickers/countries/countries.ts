import { systemInfo } from '@/locales/interface-settings'
import { send } from '@/phone/http'
import { $apiurl } from '@/service/endpoints'
import type { AnswerTo } from '@/service/requests'
import type { Country, PickerCommands } from '../service'

type Countries = AnswerTo<PickerCommands, 'GET_COUNTRY_PHONE_CODE'>

/** All countries and the popular ones, without the session: people choose their country before they have one. */
export const fetchCountries = async () => {
  const { language } = systemInfo.get() || { language: '1' }
  const answer = await send({ url: $apiurl.GET_COUNTRY_PHONE_CODE, method: 'GET', data: { language } })
  const { hot_country_list, phone_code_list } = (answer.data as Countries).data
  return { popular: hot_country_list, groups: fromAToZ(phone_code_list) }
}

interface CountryGroup {
  letter: string
  countries: Country[]
}

const letters = [...'ABCDEFGHIJKLMNOPQRSTUVWXYZ']

/** By their letters, in the service's order within each. What is filed under anything else is left out. */
export const fromAToZ = (countries: Country[]): CountryGroup[] =>
  letters
    .map(letter => ({ letter, countries: countries.filter(({ first_word }) => first_word === letter) }))
    .filter(group => group.countries.length)

/** Upper and lower case count. */
export const findCountries = (groups: CountryGroup[], text: string) =>
  groups.flatMap(({ countries }) => countries).filter(({ country_name }) => country_name.includes(text))
