import { $t } from '@/locales'
import { noAnswer } from '@/service/requests'
import type { ForeignCard } from './foreign-card'
import type { Refusal } from './pay-page'
import type { PaymentSecret, TradeKey } from './payment-secret'
import { askPay } from './service'

type Sealed = { secret: PaymentSecret } | { refused: Refusal }

/**
 * Makes a secret of a bank card, or of the prepaid card's password, with a new key of the service. Where there is no
 * key, or too much to say, nothing may be sent. What encrypts is fetched when it is needed.
 */
export const sealedWith = async (
  what: ForeignCard | string,
  askKey: () => Promise<{ data?: TradeKey; reason?: string }>,
): Promise<Sealed> => {
  const [{ cardSecret, passwordSecret }, answer] = await Promise.all([
    import('./payment-secret'),
    askKey().catch(noAnswer),
  ])
  // No payment was sent yet, so nothing about it is uncertain.
  if (!answer) return { refused: { reason: $t('noNetwork') } }
  const { data: key, reason } = answer
  if (!key?.public_key) return { refused: { reason: reason || $t('payFailed') } }
  const secret = typeof what === 'string' ? passwordSecret(what, key) : cardSecret(what, key)
  return secret ? { secret } : { refused: { reason: 'Code:2003' } }
}

export const sealed = (what: ForeignCard | string, order_id: string, order_type: number) =>
  sealedWith(what, () => askPay('SECRET_TRADE_KEY', { order_id, order_type }))
