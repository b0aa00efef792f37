import { systemInfo } from '@/locales/interface-settings'
import { askPicker, type Country } from '../service'

/** Converts dialling codes to strings, since some are sent as numbers. Leaves out countries without one. */
const withDiallingCodes = <Named extends Pick<Country, 'country_name' | 'phone_code'>>(countries: Named[]) =>
  countries
    .filter(({ country_name, phone_code }) => country_name && phone_code)
    .map(country => ({ ...country, phone_code: String(country.phone_code) }))

/** Requested without the session: the country is chosen before signing in. */
export const askCountries = async () => {
  const { language } = systemInfo.get() || { language: '1' }
  const countries = await askPicker('GET_COUNTRY_PHONE_CODE', { language }, { way: 'withoutSession' })
  const { hot_country_list, phone_code_list } = countries.data ?? {}
  if (!phone_code_list) return countries
  return {
    ...countries,
    data: {
      hot_country_list: withDiallingCodes(hot_country_list!),
      phone_code_list: withDiallingCodes(phone_code_list),
    },
  }
}

export interface CountryGroup {
  letter: string
  countries: Country[]
}

export const letters = [...'ABCDEFGHIJKLMNOPQRSTUVWXYZ']

/** Keeps the service's order within each letter. Leaves out countries without a valid letter or a name. */
export const groupByLetter = (countries: Country[]): CountryGroup[] =>
  letters
    .map(letter => ({
      letter,
      countries: countries.filter(({ first_word, country_name }) => first_word === letter && country_name),
    }))
    .filter(group => group.countries.length)

export const findCountries = (groups: CountryGroup[], text: string) =>
  groups
    .flatMap(({ countries }) => countries)
    .filter(({ country_name }) => country_name.toLowerCase().includes(text.toLowerCase()))
