import { htmlLanguage } from '@/locales/languages'
import type { WheelColumn } from './wheels'

type Field = 'year' | 'month' | 'day' | 'hour' | 'minute'

/** Labels the columns in the app's language, with the browser's own names. */
export const withFieldNames = (columns: WheelColumn[], ...fields: Field[]): WheelColumn[] => {
  const names = new Intl.DisplayNames(htmlLanguage(), { type: 'dateTimeField' })
  return columns.map((column, index) => ({ ...column, label: names.of(fields[index]!) }))
}
