import { prefetchHome } from './home/first-requests'
import { systemInfo } from './locales/interface-settings'
import { systemLanguage } from './locales/languages'
import { yieldToMain } from './phone/idle'
import { launchArguments } from './phone/outside'
import { setUpPhone } from './phone/set-up'
import { needsPrivacy } from './privacy'
import { pushedPage } from './service/pushed-page'

/** Sends the home tab's requests while the rest of the app is still loading. */
const start = async () => {
  await setUpPhone()
  if (!systemInfo.get()) systemInfo.set({ language: systemLanguage(), currency: 'CNY', currency_val: '1' })
  if (!needsPrivacy() && !launchArguments.get() && !pushedPage.get()) prefetchHome()
  // Let the requests go out before the rest of the app is parsed.
  await yieldToMain()
  const { startApp } = await import('./app')
  await startApp()
}

void start()
