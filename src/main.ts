import '@/ui/styles/tokens.css'
import '@/ui/styles/kit.css'
import { createApp } from 'vue'
import App from './App.vue'
import { launch } from './launch'
import { setUpTexts } from './locales'
import { report } from './phone/faults'
import { followPush } from './phone/push'
import { setUpPhone } from './phone/set-up'
import { needPrivacy } from './privacy-prompt'
import { settings } from './service/settings'
import { preventReClick } from './ui/prevent-re-click'

const start = async () => {
  await setUpPhone()
  await setUpTexts()
  if (import.meta.env.MODE !== 'production') await import('./try-out')
  await needPrivacy()
  launch()
  const app = createApp(App).directive('preventReClick', preventReClick)
  app.config.errorHandler = report
  app.mount('#app')
  if (settings.pushService) void followPush()
}

void start()
