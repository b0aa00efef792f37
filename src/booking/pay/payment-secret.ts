import { encrypt } from '@/service/encrypt'
import { $md5 } from '@/service/identifiers'
import { settings } from '@/service/settings'
import type { ForeignCard } from './foreign-card'

/** The service's one-time key for a secret. */
export interface TradeKey {
  public_key: string
  timestamp: number | string
  secure_code: string
}

/** Encrypted payment details, with the proof that they were made with a `TradeKey`. */
export interface PaymentSecret {
  password_enc: string
  verify: string
  secure_code: string
}

const seal = (
  lines: (string | number)[],
  end: string,
  { public_key, secure_code }: TradeKey,
): PaymentSecret | undefined => {
  const password_enc = encrypt(lines.join('\n') + end, public_key)
  return password_enc ? { password_enc, verify: $md5(lines.join('')), secure_code } : undefined
}

/** Encrypts the prepaid card's password. */
export const passwordSecret = (digits: string, key: TradeKey) =>
  seal([settings.tradeMarker, key.timestamp, key.secure_code, digits], '', key)

export const cardSecret = ({ holder, number, expiry, code }: ForeignCard, key: TradeKey) => {
  const [month = '', year = ''] = expiry.split('/')
  return seal([holder, number, month, year, code, settings.tradeMarker, key.timestamp, key.secure_code], '\n', key)
}
