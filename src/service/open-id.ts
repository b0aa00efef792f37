import { stored } from '@/phone/storage'
import { noAnswer, asks, succeeded, type Answer } from './requests'
import { settings } from './settings'

/** By this the payment apps know who pays. Each sign-in replaces it. */
export const openId = stored<string>('open_id', 'kept', '')

export interface OpenIdCommands {
  GET_SESSION_ID: { sends: { app_id: string; code: string }; answers: Answer<{ open_id: string }> }
}

const ask = asks<OpenIdCommands>({ GET_SESSION_ID: { data: {} } })

/** No sign-in waits for it, or fails without it. */
export const renewOpenId = async (code = '') => {
  const answer = await ask('GET_SESSION_ID', { app_id: settings.wechatAppId, code }).catch(noAnswer)
  if (answer && succeeded(answer) && answer.data.open_id) openId.set(answer.data.open_id)
}
