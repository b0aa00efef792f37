import { stored } from '@/phone/storage'

/** Guests find their orders by phone number. A code sent to the number proves that it is theirs. */
export const guestLookup = stored<{ phoneNumber: string; sms_code: string }>('checkPhone', 'personal', {
  phoneNumber: '',
  sms_code: '',
})

/** The number that got the latest code, and when the next one can be sent. */
export const guestCode = stored<{ to: string; nextAt: number }>('checkcodeTime', 'personal', { to: '', nextAt: 0 })

export const forgetGuest = () => {
  guestLookup.remove()
  guestCode.remove()
}
