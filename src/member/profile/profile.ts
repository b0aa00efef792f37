/*
 * Describes the editable profile fields and turns a stored member into the form to be sent.
 * `profileRows` gives each chosen field its label and, where there is a list, the options. Once an
 * option is picked, `choiceIn` consults the same row to decide whether its value or its name is
 * sent, while the name is what is shown. `formOf` fills the form beforehand, so that fields nobody
 * touched go back with usable values.
 */
import { $t, type TextKey } from '@/locales'
import { phrase } from '@/locales/phrase'
import type { UserInfo } from '@/service/session'
import type { ProfileFields } from '../account/service'

/** The fields of the profile and their options. */

export interface ProfileOption {
  name: string
  /**
   * This is sent only if the field's row has `sendsCode`; otherwise the name is sent.
   */
  value: string
}
/**
 * Codes are places counted from 1, so `coded('male', 'female')` yields '1' and '2'. Reordering the
 * texts, or inserting one before the end, changes the codes that are sent.
 */
const coded = (...texts: TextKey[]) => texts.map((text, place) => ({ name: $t(text), value: String(place + 1) }))
const spans = (unit: string, ...ends: [value: string, name: string][]) =>
  ends.map(([value, name]) => ({ value, name: phrase(name, unit) }))

const decades = () =>
  ['1950~1959', '1960~1969', '1970~1979', '1980~1989', '1990~1999', '2000~2009', '2010~2019', '2020~'].map(name => ({
    name,
    value: name,
  }))
const experience = (): ProfileOption[] => {
  // The unit is looked up on each call, so the names follow the texts in use when the options are
  // requested.
  const year = $t('year', 2)
  return [
    ...spans(year, ['-3', '0~3'], ['4-8', '4~8'], ['9-15', '9~15'], ['16-29', '16~29']),
    { value: '30-', name: `${phrase(30, year)}~` },
  ]
}
const strokes = () =>
  spans(
    '',
    ['-72', '~72'],
    ['73-79', '73~79'],
    ['80-89', '80~89'],
    ['90-99', '90~99'],
    ['100-109', '100~109'],
    ['110-119', '110~119'],
    ['120-', '120~'],
  )
const howOften = () => coded('often', 'EveryYearManyTimes', 'OneTimeEveryYear', 'OnceWhile')

/** The fields that are chosen from a list or typed, each on a page of its own. */
export type ChosenField = Exclude<
  keyof ProfileFields,
  'avatar' | 'nick_name' | 'age' | 'birthday_month' | `is_hobby_${string}`
>

/**
 * `options` is a function, so texts are looked up when a list is requested and not once at import.
 */
interface ProfileRow {
  label: TextKey
  /** Missing for text fields. */
  options?: () => ProfileOption[]
  /** Sends the option's code instead of its text. */
  sendsCode?: true
}

/**
 * `Record` demands a row for every `ChosenField`, so a field added to `ProfileFields` fails to
 * compile until it gets a row here or is excluded above.
 */
export const profileRows: Record<ChosenField, ProfileRow> = {
  real_name: { label: 'name' },
  sex: { label: 'gender', options: () => coded('male', 'female'), sendsCode: true },
  birthday_years: { label: 'sbirth', options: decades },
  golf_age: { label: 'veteran', options: experience, sendsCode: true },
  pole_num: { label: 'TheAverageLeverNumber', options: strokes, sendsCode: true },
  play_freq: {
    label: 'PlayTheFrequency',
    options: () => coded('ManyTimesWeek', 'OnceAweek', 'OnceAmonth', 'SeveralTimesAYear', 'OnceWhile'),
    sendsCode: true,
  },
  skiing_years: { label: 'AgeOfSnow', options: experience },
  skiing_level: { label: 'level', options: () => coded('high', 'InThe', 'low') },
  skiing_frequency: { label: 'frequency', options: howOften },
  travel_frequency: { label: 'frequency', options: howOften },
  travel_type: { label: 'way', options: () => coded('tuxedo', 'independentTravel') },
  travel_every_time_days: {
    label: 'numberOfDays',
    options: () => coded('WithinOneWeek', 'oneToTwoWeek', 'MoreThanTwoWeeks'),
  },
}

/**
 * `satisfies` checks each flag and field against the profile's types, while `as const` keeps the
 * literal names for code that indexes with them.
 */
export const hobbies = [
  { name: 'golf', flag: 'is_hobby_golf', fields: ['golf_age', 'pole_num', 'play_freq'] },
  { name: 'ski', flag: 'is_hobby_skiing', fields: ['skiing_years', 'skiing_level', 'skiing_frequency'] },
  { name: 'travel', flag: 'is_hobby_travel', fields: ['travel_frequency', 'travel_type', 'travel_every_time_days'] },
] as const satisfies { name: TextKey; flag: keyof ProfileFields; fields: ChosenField[] }[]

/** The profile as it is sent if nothing is changed. */
export const formOf = (member: UserInfo): ProfileFields => ({
  avatar: member.avatar ?? '',
  nick_name: member.nick_name ?? '',
  real_name: member.real_name ?? '',
  sex: String(member.sex_tem || '0'),
  age: member.age_tem ?? '',
  golf_age: member.golf_age_tem ?? '',
  pole_num: member.pole_num_tem ?? '',
  play_freq: member.play_freq_tem ?? '',
  birthday_years: member.birthday_years ?? '',
  birthday_month: member.birthday_month ?? '',
  is_hobby_golf: member.is_hobby_golf ?? '0',
  is_hobby_skiing: member.is_hobby_skiing ?? '0',
  is_hobby_travel: member.is_hobby_travel ?? '0',
  skiing_years: member.skiing_years ?? '',
  skiing_level: member.skiing_level ?? '',
  skiing_frequency: member.skiing_frequency ?? '',
  travel_frequency: member.travel_frequency ?? '',
  travel_type: member.travel_type ?? '',
  travel_every_time_days: member.travel_every_time_days ?? '',
})

/** The value to send for an option, and the text to display. */
export const choiceIn = (field: ChosenField, { name, value }: ProfileOption) => ({
  sent: profileRows[field].sendsCode ? value : name,
  shown: name,
})
