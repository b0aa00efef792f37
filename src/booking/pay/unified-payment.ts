import { readAmount } from '@/locales/amounts'
import { languageCode } from '@/locales/languages'
import { hundredths } from '@/service/money'
import { $getSystemInfo } from '@/service/order-origin'
import { $mode } from '@/service/policies'
import { requireServiceAnswer, succeeded } from '@/service/requests'
import { settings } from '@/service/settings'
import { openId } from '@/service/open-id'
import type { Bill, Choice, Reply } from './pay-page'
import {
  askPay,
  isFilled,
  isForBank,
  type Payment,
  type PaymentAnswer,
  type PaymentData,
  type WalletName,
} from './service'
import { foreignCardIn, sealed } from './trade-key'

/** The payment request of most orders. */

interface Differences {
  /** The type of payment secret for the prepaid card's password. */
  password?: number
  /** The type of payment secret for foreign cards. */
  card?: number
  withoutChannel?: true
  /** For cards and top-ups, which have their own header and no channel. */
  purchase?: true
}

/** Each wallet pays as much as it can; the second one is only used if the first doesn't cover the amount. */
const walletEntries = ({ due }: Bill, { wallets }: Choice): Payment['payment']['wallet'] => {
  const entries: { pay_type: WalletName; pay_amount: number }[] = []
  let open = true
  for (const pay_type of ['BALANCE', 'QLM'] as const) {
    const held = wallets[pay_type]
    if (held === undefined || !open) continue
    entries.push({
      pay_type,
      pay_amount: readAmount(due) < Math.trunc(readAmount(held)) ? readAmount(due) : readAmount(held),
    })
    open = hundredths(held) < hundredths(due)
  }
  return entries.length ? entries : undefined
}

const replyOf = ({ succeed, code, reason, data }: PaymentAnswer<PaymentData>): Reply => {
  if (data?.pay_url && isForBank(data)) return { bankPage: data.pay_url }
  if (!succeeded({ succeed }) || isForBank(data))
    return { refused: { wrongPassword: Number(code) === 3010, reason, code } }
  const consume = data?.third_party?.consume
  return isFilled(consume) ? { consume } : { paid: true }
}

export const unifiedPayment =
  ({ purchase, withoutChannel = purchase, ...secretTypes }: Differences = {}) =>
  async (bill: Bill, choice: Choice): Promise<Reply> => {
    const { method, wallets, password } = choice
    const onCard = 'QLM' in wallets
    const type = bill.secretType ?? secretTypes[onCard ? 'password' : 'card'] ?? 1
    const made = await sealed(onCard ? password : foreignCardIn(choice), choice, bill.orderId, type)
    if ('refused' in made) return made
    const byCashier = method.string === 'ALIPAY-17'
    return replyOf(
      requireServiceAnswer(
        await askPay(
          'PAYMENT',
          {
            language: languageCode(),
            order_id: bill.orderId,
            due_amount: bill.due,
            payment: {
              wallet: walletEntries(bill, choice),
              third_party: {
                method: byCashier ? 'CHINAPAY' : method.string,
                mode: $mode,
                ext_params: {
                  openid: openId.get(),
                  app_id: settings.wechatAppId,
                  secret: onCard ? undefined : made.secret,
                },
                pay_channel: byCashier ? 16 : withoutChannel ? undefined : '',
              },
            },
            terminal: $getSystemInfo(),
            is_uniapp: 1,
            secret: onCard ? made.secret : undefined,
          },
          { way: purchase ? 'card' : 'order' },
        ),
      ),
    )
  }
