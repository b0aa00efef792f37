/*
 * Sends the payment request for a bill and the chosen method, and turns the service's answer into
 * one of four replies: a bank page to open, data for a payment method, paid, or refused. The card
 * data is sealed first, as the request carries the resulting secret.
 */
import { readAmount } from '@/locales/amounts'
import { languageCode } from '@/locales/languages'
import { $mode } from '@/service/policies'
import { $md5 } from '@/service/identifiers'
import { requireServiceAnswer, succeeded } from '@/service/requests'
import { settings } from '@/service/settings'
import { openId, renewOpenId } from '@/service/open-id'
import type { Bill, Choice, Reply } from './pay-page'
import { askPay, isFilled, isForBank, type AskPaymentData, type PaymentAnswer } from './service'
import { foreignCardIn, sealed } from './trade-key'

/** The payment request for golf orders (type 1) and packages of golf and hotel (type 2). */

/** Proves that the app knows the order and its amount. */
const proofOf = ({ orderId, proof = ['', ''] }: Bill) => $md5([orderId, ...proof, settings.tradeDigits].join(''))

/** Wallets pay whole units. The prepaid card replaces the balance. */
const walletFields = (bill: Bill, { wallets, password = '' }: Choice) => ({
  balance: 'QLM' in wallets ? 0 : Math.trunc(readAmount(wallets.BALANCE ?? 0)),
  gift_card: Math.trunc(readAmount(wallets.QLM ?? 0)),
  ...(Object.keys(wallets).length && { key: proofOf(bill), pay_pwd: password }),
})

/**
 * `pay_pwd_err` stands in as the code only if the answer has no `code` at all.
 */
const replyOf = ({ succeed, data, pay_pwd_err, code = pay_pwd_err, reason }: PaymentAnswer<AskPaymentData>): Reply => {
  // Checked before `succeed`, so a bank's page is opened whatever that says. A bank's answer
  // without a page ends as a refusal below, even with `succeed` set.
  if (data?.pay_url && isForBank(data)) return { bankPage: data.pay_url }
  if (succeeded({ succeed }) && !isForBank(data)) {
    // The other methods' fields may be present, but empty.
    const consume = [data?.wechat_pay, data?.ali, data?.lakala].find(isFilled)
    // The first filled entry wins. If all three are empty, no further step is needed and the bill
    // counts as paid.
    return consume ? { consume } : { paid: true }
  }
  const fault = isFilled(data?.wechat_pay) ? data.wechat_pay.error : undefined
  // Not awaited: this attempt is still refused, and a later one reads the ID anew.
  if (fault?.err_code === 'PARAM_ERROR') void renewOpenId()
  return { refused: { wrongPassword: Number(pay_pwd_err) === 1, reason: reason || fault?.err_code_des, code } }
}

export const askPayment =
  (type: 1 | 2) =>
  async (bill: Bill, choice: Choice): Promise<Reply> => {
    const { method, onForm } = choice
    // A refusal here ends the attempt before `ASK_PAYMENT_S` is sent.
    const made = await sealed(foreignCardIn(choice), choice, bill.orderId, type)
    if ('refused' in made) return made
    return replyOf(
      requireServiceAnswer(
        await askPay(
          'ASK_PAYMENT_S',
          {
            language: languageCode(),
            type,
            order_id: bill.orderId,
            ...walletFields(bill, choice),
            payment: method.code,
            ext_params: { app_id: settings.wechatAppId, mode: $mode, open_id: openId.get() },
            is_uniapp: onForm ? undefined : 1,
            secret: made.secret,
          },
          { way: onForm ? 'fromForm' : 'fromPayPage' },
        ),
      ),
    )
  }
