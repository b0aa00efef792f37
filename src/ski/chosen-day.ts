import { stored } from '@/phone/storage'

/** The day that the ski pages show; they read it each time they appear. */
export const chosenSkiDay = stored<string>('_sel_skiing_date', 'personal', '')
