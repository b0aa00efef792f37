import { stored } from '@/phone/storage'
import { succeeded } from '@/service/requests'
import { settings } from '@/service/settings'
import { askSignIn } from './service'

/** By this the payment apps know who pays. Each sign-in replaces it. */
export const openId = stored<string>('open_id', 'kept')

/** No sign-in waits for it, or fails without it. */
export const renewOpenId = async (code = '') => {
  const answer = await askSignIn('GET_SESSION_ID', { app_id: settings.wechatAppId, code }).catch(() => undefined)
  if (answer && succeeded(answer) && answer.data?.open_id) openId.set(answer.data.open_id)
}
