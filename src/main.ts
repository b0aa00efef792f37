import { prefetchHome } from './home/first-requests'
import { systemInfo } from './locales/interface-settings'
import { systemLanguage } from './locales/languages'
import { breathe } from './phone/idle'
import { launchArguments } from './phone/outside'
import { setUpPhone } from './phone/set-up'
import { needsPrivacy } from './privacy'
import { pushedPage } from './service/pushed-page'

/** The home tab's questions are on their way while the rest of the app still comes. */
const start = async () => {
  await setUpPhone()
  if (!systemInfo.get()) systemInfo.set({ language: systemLanguage(), currency: 'CNY', currency_val: '1' })
  if (!needsPrivacy() && !launchArguments.get() && !pushedPage.get()) prefetchHome()
  // They leave before the rest of the app is looked at.
  await breathe()
  const { startApp } = await import('./app')
  await startApp()
}

void start()
