import { stored } from '@/phone/storage'

/** Without an account, orders are found by the number that they were made with. The code that it was sent proves whose it is. */
export const guestLookup = stored<{ phoneNumber: string; sms_code: string }>('checkPhone', 'personal', {
  phoneNumber: '',
  sms_code: '',
})
