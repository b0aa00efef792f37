import { createApp } from 'vue'
import { acceptPrivacy } from './privacy'

/** Completes when the person has accepted. */
export const askPrivacy = async () => {
  const { default: PrivacyPrompt } = await import('./home/PrivacyPrompt.vue')
  const place = document.body.appendChild(document.createElement('div'))
  await new Promise<void>(onAccept => {
    const prompt = createApp(PrivacyPrompt, {
      onAccept: () => {
        acceptPrivacy()
        prompt.unmount()
        onAccept()
      },
    })
    prompt.mount(place)
  })
  place.remove()
}
