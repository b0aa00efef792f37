import { stored } from '@/phone/storage'

/** The day of a plain travel package, as its order form reads it. */
export const chosenTravelDay = stored<string>('_sel_travel_date', 'personal', '')
/** The day of a golf-and-hotel package; its detail page empties it. */
export const chosenPackageDay = stored<string>('choiceTravelDate', 'personal', '')
