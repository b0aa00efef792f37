import type { Flag } from '@/service/flags'
import { $t } from '@/locales'
import { noAnswer } from '@/service/requests'
import type { ForeignCard } from './foreign-card'
import type { Choice, Refusal } from './pay-page'
import type { PaymentSecret, TradeKey } from './payment-secret'
import { askPay } from './service'

type Sealed = { secret?: PaymentSecret } | { refused: Refusal }

/** The foreign card, unless the prepaid card pays. */
export const foreignCardIn = ({ method, wallets, card }: Choice) =>
  method.string === 'ALLINPAY' && !('QLM' in wallets) ? card : undefined

/**
 * Encrypts a bank card or the prepaid card's password with a new key from the service. The payment must not be sent if that
 * fails. The encryption code is loaded on demand.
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
  // A clear refusal, as no payment was sent yet.
  if (!answer) return { refused: { reason: $t('noNetwork') } }
  if (hasLeft?.()) return { refused: {} }
  const { data: key, reason } = answer
  if (!key?.public_key) return { refused: { reason: reason || $t('payFailed') } }
  const secret = typeof what === 'string' ? passwordSecret(what, key) : cardSecret(what, key)
  return secret ? { secret } : { refused: { reason: 'Code:2003' } }
}

export const sealed = (what: ForeignCard | string | undefined, choice: Choice, order_id: string, order_type: Flag) =>
  sealedWith(what, choice, () => askPay('SECRET_TRADE_KEY', { order_id, order_type }))
