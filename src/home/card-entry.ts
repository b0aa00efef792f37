import { cardsOf, openCard as openHeldCard, type HeldCards } from '@/card/pages'
import { listen } from '@/phone/events'
import { askMemberFinance } from '@/service/finance'
import { noAnswer, succeeded } from '@/service/requests'
import { loginStatus, token, userInfo } from '@/service/session'

/** The signed-in member's cards, from the last finance record. */
let cards: HeldCards | undefined
listen('sessionEnded', () => {
  cards = undefined
})

export const refreshCards = async () => {
  const askedBy = token.get()
  if (Number(loginStatus.get()) !== 1) return
  const answer = await askMemberFinance('0').catch(noAnswer)
  if (answer && succeeded(answer) && token.get() === askedBy) cards = answer.data
}

/** Falls back to the member's record until the finance record has loaded. */
export const openCard = () => {
  const record = userInfo.get()
  openHeldCard(cards ?? (record ? cardsOf(record) : undefined))
}
