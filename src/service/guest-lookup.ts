import { stored } from '@/phone/storage'

/** Without an account, orders are found by the number that they were made with. The code that it was sent proves whose it is. */
export const guestLookup = stored<{ phoneNumber: string; sms_code: string }>('checkPhone', 'personal', {
  phoneNumber: '',
  sms_code: '',
})

/** The code that was last sent for that, and to which number. */
export const guestCode = stored<{ to: string; nextAt: number }>('checkcodeTime', 'personal', { to: '', nextAt: 0 })

export const forgetGuest = () => {
  guestLookup.remove()
  guestCode.remove()
}
