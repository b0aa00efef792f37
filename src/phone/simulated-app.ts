import { shallowRef } from 'vue'
import type { PayMethod } from './pay'
import type { ProgramCard, ShareCard } from './share'
import type { WeChatAccount } from './we-chat'

/**
 * Simulates payment and chat apps in a browser: a sheet shows the request, and the user chooses the answer. No answer
 * means that the user left the app.
 */
interface Apps {
  pay: { shows: { method: PayMethod }; answers: 'pay' | 'fail' }
  signIn: { shows: { accounts: WeChatAccount[] }; answers: WeChatAccount }
  share: { shows: { card: ShareCard | ProgramCard }; answers: never }
}

export type SimulatedApp = {
  [App in keyof Apps]: { app: App; answer: (answer?: Apps[App]['answers']) => void } & Apps[App]['shows']
}[keyof Apps]

export const simulatedApp = shallowRef<SimulatedApp>()

export const askSimulatedApp = <App extends keyof Apps>(app: App, shows: Apps[App]['shows']) =>
  new Promise<Apps[App]['answers'] | undefined>(resolve => {
    simulatedApp.value?.answer()
    const answer = (given?: Apps[App]['answers']) => {
      simulatedApp.value = undefined
      resolve(given)
    }
    simulatedApp.value = { app, ...shows, answer } as SimulatedApp
  })
