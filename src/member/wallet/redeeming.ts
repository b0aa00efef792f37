import { askMemberFinance } from '@/service/finance'
import { hundredths } from '@/service/money'
import { noAnswer, succeeded } from '@/service/requests'
import { showAnswerFault } from '@/service/sign-in'
import { askWallet } from './service'

const askBalance = async () => {
  const answer = await askMemberFinance('0').catch(noAnswer)
  return answer && succeeded(answer) ? hundredths(answer.data.user_money) : NaN
}

/** Redeems gift cards, or shows why not. After a lost answer, a higher balance means that the card was redeemed. */
export const useRedeeming = () => {
  const before = askBalance()
  let lost: string | undefined

  return async (card_secret: string) => {
    const answer = await askWallet('CONVERION_BALANCE_RECHARGE_CARD', { card_secret }).catch(noAnswer)
    if (answer && succeeded(answer)) return true
    if (!answer) lost = card_secret
    if (lost === card_secret && (await askBalance()) > (await before)) return true
    void showAnswerFault(answer)
    return false
  }
}
