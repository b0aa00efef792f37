import '@/ui/styles/tokens.css'
import '@/ui/styles/kit.css'
import { createApp } from 'vue'
import App from './App.vue'
import { firstAnswersOrTimeout } from './home/first-requests'
import { launch } from './launch'
import { setUpTexts } from './locales'
import { report } from './phone/faults'
import { loadLate } from './phone/idle'
import { followStatusBar } from './phone/status-bar'
import { followTextSize } from './phone/text-size'
import { needsPrivacy } from './privacy'
import { askPrivacy } from './privacy-prompt'
import { settings } from './service/settings'
import { followPictures } from './ui/media/lost-pictures'
import { preventReClick } from './ui/prevent-re-click'

/** Split into steps to keep the main thread responsive. */
export const startApp = async () => {
  void followStatusBar()
  followTextSize()
  followPictures()
  await setUpTexts()
  if (import.meta.env.MODE !== 'production') await import('./try-out')
  if (needsPrivacy()) await askPrivacy()
  launch()
  await firstAnswersOrTimeout()
  const app = createApp(App).directive('preventReClick', preventReClick)
  app.config.errorHandler = report
  app.mount('#app')
  void loadLate(() => import('./phone/keyboard')).then(({ followKeyboard }) => followKeyboard())
  if (settings.pushService) void import('./phone/push').then(({ followPush }) => followPush())
}
