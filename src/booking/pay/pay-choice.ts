import { reactive, ref, shallowRef } from 'vue'
import { $t } from '@/locales'
import { amountText } from '@/locales/amounts'
import { bringIntoView } from '@/phone/layout'
import { askModal } from '@/phone/notices'
import { hundredths } from '@/service/money'
import { isChargedInYuan } from './charged'
import { missingIn, type ForeignCard } from './foreign-card'
import type { PayMethod } from './pay-methods'
import type { Bill, Choice, PayPage } from './pay-page'
import type { WalletName } from './service'
import type { Wallet } from './wallets'

const agreesToCharge = async (bill: Bill, method: PayMethod) =>
  !isChargedInYuan(bill, method) ||
  askModal({
    content: hundredths(bill.inYuan)
      ? $t('chargedInYuan').replace(' ~', '\u00a0' + amountText(bill.inYuan))
      : $t('chargedInSomeYuan'),
  })

/** The payment method, the wallets and the card chosen on a pay page. */
export const useChoice = ({ methods, cardAlone }: PayPage<object, unknown>) => {
  const method = shallowRef(methods[0]!)
  const ticked = ref<WalletName[]>([])
  const card = reactive<ForeignCard>({ number: '', holder: '', expiry: '', code: '' })
  const missing = shallowRef<(keyof ForeignCard)[]>([])

  /** Set while the page asks for the prepaid card's password. Call it without one to cancel. */
  const answerPassword = shallowRef<(password?: string) => void>()
  const askPassword = () =>
    new Promise<string | undefined>(resolve => {
      answerPassword.value = password => {
        answerPassword.value = undefined
        resolve(password)
      }
    })

  /** Asks for the password and checks the card. Undefined if something is missing or the user cancels. */
  const complete = async (bill: Bill, offered: Wallet[]): Promise<Choice | undefined> => {
    const all = offered.filter(({ name, usable }) => usable && ticked.value.includes(name))
    const prepaid = all.filter(({ name }) => name === 'QLM')
    const used = cardAlone && prepaid.length ? prepaid : all
    const choice: Choice = {
      method: method.value,
      wallets: Object.fromEntries(used.map(({ name, held }) => [name, held])),
    }
    if (!(await agreesToCharge(bill, choice.method))) return
    if ('QLM' in choice.wallets) {
      const password = await askPassword()
      return password ? { ...choice, password } : undefined
    }
    if (choice.method.string !== 'ALLINPAY') return choice
    missing.value = missingIn(card)
    if (!missing.value.length) return { ...choice, card }
    await bringIntoView('.gap')
  }

  return { method, ticked, card, missing, answerPassword, complete }
}
