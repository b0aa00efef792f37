import { shallowRef } from 'vue'
import type { ShareCard } from './share'

/**
 * Other apps that only phones have, as a browser plays them: a sheet shows what the phone would hand over, and the
 * person answers in the app's place.
 */
export interface StandIn {
  kind: 'card'
  card: ShareCard
  answer: () => void
}

export const standIn = shallowRef<StandIn>()

export const playCard = (card: ShareCard) => new Promise<void>(resolve => {
  standIn.value?.answer()
  standIn.value = {
    kind: 'card',
    card,
    answer: () => {
      standIn.value = undefined
      resolve()
    },
  }
})
