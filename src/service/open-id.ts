import { stored } from '@/phone/storage'
import { noAnswer, createAsk, succeeded, type Answer } from './requests'
import { token } from './session-record'
import { settings } from './settings'

/** Identifies the member to the payment apps. */
export const openId = stored<string>('open_id', 'personal', '')

export interface OpenIdCommands {
  GET_SESSION_ID: { sends: { app_id: string; code: string }; answers: Answer<{ open_id: string }> }
}

const ask = createAsk<OpenIdCommands>({ GET_SESSION_ID: { data: {} } })

export const askOpenId = async () => {
  const answer = await ask('GET_SESSION_ID', { app_id: settings.wechatAppId, code: '' }).catch(noAnswer)
  return answer && succeeded(answer) ? answer.data.open_id : undefined
}

/** Drops the answer if another member has signed in meanwhile. */
export const renewOpenId = async (asked = askOpenId()) => {
  const member = token.get()
  const given = await asked
  if (given && token.get() === member) openId.set(given)
}
