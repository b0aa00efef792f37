import { stored } from '@/phone/storage'
import { noAnswer, createAsk, succeeded, type Answer } from './requests'
import { token } from './session-record'
import { settings } from './settings'

/** By this the payment apps know who pays. */
export const openId = stored<string>('open_id', 'personal', '')

export interface OpenIdCommands {
  GET_SESSION_ID: { sends: { app_id: string; code: string }; answers: Answer<{ open_id: string }> }
}

const ask = createAsk<OpenIdCommands>({ GET_SESSION_ID: { data: {} } })

export const askOpenId = async () => {
  const answer = await ask('GET_SESSION_ID', { app_id: settings.wechatAppId, code: '' }).catch(noAnswer)
  return answer && succeeded(answer) ? answer.data.open_id : undefined
}

/** For the member who is signed in now, and for no later one. */
export const renewOpenId = async (asked = askOpenId()) => {
  const member = token.get()
  const given = await asked
  if (given && token.get() === member) openId.set(given)
}
