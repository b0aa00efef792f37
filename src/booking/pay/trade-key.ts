import { $t } from '@/locales'
import { noAnswer } from '@/service/requests'
import type { ForeignCard } from './foreign-card'
import type { Choice, Refusal } from './pay-page'
import type { PaymentSecret, TradeKey } from './payment-secret'
import { askPay } from './service'

type Sealed = { secret?: PaymentSecret } | { refused: Refusal }

/** The card from abroad that pays. Beside the prepaid card none does. */
export const foreignCardIn = ({ method, wallets, card }: Choice) =>
  method.string === 'ALLINPAY' && !('QLM' in wallets) ? card : undefined

/**
 * Makes a secret of a bank card, or of the prepaid card's password, with a new key of the service. Where there is no
 * key, or too much to say, nothing may be sent. What encrypts is fetched when it is needed.
 */
export const sealedWith = async (
  what: ForeignCard | string | undefined,
  { hasLeft }: Choice,
  askKey: () => Promise<{ data?: TradeKey; reason?: string }>,
): Promise<Sealed> => {
  if (!what) return {}
  const [{ cardSecret, passwordSecret }, answer] = await Promise.all([
    import('./payment-secret'),
    askKey().catch(noAnswer),
  ])
  // No payment was sent yet, so nothing about it is uncertain.
  if (!answer) return { refused: { reason: $t('noNetwork') } }
  if (hasLeft?.()) return { refused: {} }
  const { data: key, reason } = answer
  if (!key?.public_key) return { refused: { reason: reason || $t('payFailed') } }
  const secret = typeof what === 'string' ? passwordSecret(what, key) : cardSecret(what, key)
  return secret ? { secret } : { refused: { reason: 'Code:2003' } }
}

export const sealed = (what: ForeignCard | string | undefined, choice: Choice, order_id: string, order_type: number) =>
  sealedWith(what, choice, () => askPay('SECRET_TRADE_KEY', { order_id, order_type }))
