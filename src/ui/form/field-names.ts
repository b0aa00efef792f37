import { htmlLanguage } from '@/locales/languages'
import type { WheelColumn } from './wheels'

type Field = 'year' | 'month' | 'day' | 'hour' | 'minute'

/** Names the columns in the current language, in the browser's own words. */
export const withFieldNames = (columns: WheelColumn[], ...fields: Field[]): WheelColumn[] => {
  const names = new Intl.DisplayNames(htmlLanguage(), { type: 'dateTimeField' })
  return columns.map((column, place) => ({ ...column, label: names.of(fields[place]!) }))
}
