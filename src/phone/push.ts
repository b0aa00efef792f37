import { isNative } from './native'
import { deliverPush, type PushKind } from './outside'

/** Our messages carry their target as text, in the field "payload". */
const deliver = (kind: PushKind, message: { data?: { payload?: unknown } }) => deliverPush(message.data?.payload, kind)

let resolveId = (_id: string) => {}
const registered = new Promise<string>(resolve => {
  resolveId = resolve
})

/** Identifies the phone to the push service. Resolves only once the user has allowed notifications. */
export const pushClientId = async () => (isNative ? registered : 'browser')

/** Registers for push messages. Only for builds with push settings, as Android closes an app that lacks them. */
export const followPush = async () => {
  if (!isNative) return
  const { PushNotifications } = await import('@capacitor/push-notifications')
  await PushNotifications.addListener('registration', token => resolveId(token.value))
  await PushNotifications.addListener('pushNotificationReceived', message => deliver('receive', message))
  await PushNotifications.addListener('pushNotificationActionPerformed', ({ notification }) =>
    deliver('click', notification),
  )
  if ((await PushNotifications.requestPermissions()).receive === 'granted') await PushNotifications.register()
}
