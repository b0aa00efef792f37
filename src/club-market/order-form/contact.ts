import { lastContact } from '@/booking/form/last-contact'

export const { recall: recallContact, remember: rememberContact } = lastContact('_member_input')
