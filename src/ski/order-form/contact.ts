import { lastContact } from '@/booking/form/last-contact'

/** The key names another form, but existing installations have the contact stored under it. */
export const { recall: recallContact, remember: rememberContact } = lastContact('_hotel_input')
