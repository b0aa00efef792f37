import { cardsOf, openCard as openHeldCard, type HeldCards } from '@/card/pages'
import { listen } from '@/phone/events'
import { askMemberFinance } from '@/service/finance'
import { noAnswer, succeeded } from '@/service/requests'
import { loginStatus, token, userInfo } from '@/service/session'

/** The cards of the member who is signed in, as they were last heard of. */
let cards: HeldCards | undefined
listen('sessionEnded', () => {
  cards = undefined
})

export const refreshCards = async () => {
  const asker = token.get()
  if (Number(loginStatus.get()) !== 1) return
  const answer = await askMemberFinance('0').catch(noAnswer)
  if (answer && succeeded(answer) && token.get() === asker) cards = answer.data
}

/** Until the finance record has come, the member's own record counts. */
export const openCard = () => {
  const record = userInfo.get()
  openHeldCard(cards ?? (record ? cardsOf(record) : undefined))
}
