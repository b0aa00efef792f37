/*
 * Loads the prompt on demand and runs it as a separate Vue app in its own element; acceptance is
 * stored before either is taken away.
 */
import { createApp } from 'vue'
import { acceptPrivacy } from './privacy'

/** Resolves once the user has accepted. */
export const askPrivacy = async () => {
  const { default: PrivacyPrompt } = await import('./home/PrivacyPrompt.vue')
  const container = document.body.appendChild(document.createElement('div'))
  await new Promise<void>(onAccept => {
    const prompt = createApp(PrivacyPrompt, {
      onAccept: () => {
        acceptPrivacy()
        prompt.unmount()
        onAccept()
      },
    })
    prompt.mount(container)
  })
  container.remove()
}
