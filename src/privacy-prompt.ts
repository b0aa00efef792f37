import { createApp } from 'vue'
import { nativePlatform } from './phone/native'
import { stored } from './phone/storage'

/** A new version of the documents asks everybody again. */
const version = '1'
const accepted = stored<string>('privacyAccepted', 'kept', '')

/** Completes when the person has accepted. */
export const askPrivacy = async () => {
  const { default: PrivacyPrompt } = await import('./home/PrivacyPrompt.vue')
  const place = document.body.appendChild(document.createElement('div'))
  await new Promise<void>(onAccept => {
    const prompt = createApp(PrivacyPrompt, {
      onAccept: () => {
        accepted.set(version)
        prompt.unmount()
        onAccept()
      },
    })
    prompt.mount(place)
  })
  place.remove()
}

/** Android phones ask before the app is first entered. */
export const needPrivacy = async () => {
  if (nativePlatform === 'android' && accepted.get() !== version) await askPrivacy()
}
