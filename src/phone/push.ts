import { isNative } from './native'
import { deliverPush, type PushKind } from './outside'

/** Our messages carry their target as text, in the field "payload". */
const handOn = (kind: PushKind, message: { data?: { payload?: unknown } }) => deliverPush(message.data?.payload, kind)

let known = (_id: string) => {}
const registered = new Promise<string>(resolve => {
  known = resolve
})

/** By this the push service knows the phone. It comes once the person has allowed messages, if ever. */
export const pushClientId = async () => (isNative ? registered : 'browser')

/** Registers the phone with its push service. Only for builds that have one: Android closes an app that lacks its settings. */
export const followPush = async () => {
  if (!isNative) return
  const { PushNotifications } = await import('@capacitor/push-notifications')
  await PushNotifications.addListener('registration', token => known(token.value))
  await PushNotifications.addListener('pushNotificationReceived', message => handOn('receive', message))
  await PushNotifications.addListener('pushNotificationActionPerformed', ({ notification }) =>
    handOn('click', notification),
  )
  if ((await PushNotifications.requestPermissions()).receive === 'granted') await PushNotifications.register()
}
