import { systemInfo } from '@/locales/interface-settings'
import { emit } from '@/phone/events'
import { removePersonal, stored } from '@/phone/storage'

/** The member as the service describes them; the member centre reads more of it than is named here. */
export interface UserInfo extends Record<string, unknown> {
  qmx_status?: string | number
  qlm_pwd?: string | number
}

export const token = stored<string>('token', 'personal')
export const userInfo = stored<UserInfo>('userInfo', 'personal')
export const loginStatus = stored<number>('loginStatus', 'personal')

/** A stored record of any content counts. */
export const isSignedIn = () => userInfo.get() !== ''

/** After sign-out or the end of an account: the next member meets nothing of the former one. */
export const endSession = () => {
  removePersonal()
  const settings = systemInfo.get()
  if (settings) systemInfo.set({ ...settings, currency: '', currency_val: '' })
  emit('sessionEnded', undefined)
}
