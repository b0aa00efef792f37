import '@/ui/styles/tokens.css'
import '@/ui/styles/kit.css'
import { createApp } from 'vue'
import App from './App.vue'
import { launch } from './launch'
import { loadOtherTexts, setUpTexts } from './locales'
import { setUpDevice } from './phone/device'
import { browserStore, setUpStorage } from './phone/storage'
import { preventReClick } from './ui/prevent-re-click'

const start = async () => {
  await Promise.all([setUpStorage(browserStore), setUpDevice()])
  await setUpTexts()
  if (import.meta.env.MODE !== 'production') await import('./try-out')
  launch()
  createApp(App).directive('preventReClick', preventReClick).mount('#app')
  setTimeout(loadOtherTexts, 3000)
}

void start()
