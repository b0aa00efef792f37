import { shallowRef } from 'vue'
import type { PayMethod } from './pay'
import type { ProgramCard, ShareCard } from './share'
import type { WeChatAccount } from './we-chat'

/**
 * Apps that only phones have, as a browser plays them: a sheet shows what the phone would hand over, and the person
 * answers in the app's place. Answering nothing is to leave that app again.
 */
interface Plays {
  pay: { shows: { method: PayMethod }; answers: 'pay' | 'fail' }
  signIn: { shows: { accounts: WeChatAccount[] }; answers: WeChatAccount }
  share: { shows: { card: ShareCard | ProgramCard }; answers: never }
}

export type SimulatedApp = {
  [App in keyof Plays]: { app: App; answer: (answer?: Plays[App]['answers']) => void } & Plays[App]['shows']
}[keyof Plays]

export const simulatedApp = shallowRef<SimulatedApp>()

export const askSimulatedApp = <App extends keyof Plays>(app: App, shows: Plays[App]['shows']) =>
  new Promise<Plays[App]['answers'] | undefined>(resolve => {
    simulatedApp.value?.answer()
    const answer = (given?: Plays[App]['answers']) => {
      simulatedApp.value = undefined
      resolve(given)
    }
    simulatedApp.value = { app, ...shows, answer } as SimulatedApp
  })
