/*
 * Hands out a public key with a short code that is remembered with its time and order, and later
 * takes the code back to decrypt and check a secret and return its remaining lines. Codes and the
 * key pair live in memory, so a restart makes earlier keys useless.
 */
import { createHash, generateKeyPairSync, randomUUID, type KeyPairSyncResult } from 'node:crypto'
import type { PaymentSecret, TradeKey } from '@/booking/pay/payment-secret'
import { settings } from '@/service/settings'
import { decrypt } from '../decrypt'

/** Issues the one-time keys for payment secrets, and decrypts the secrets. */

let pair: KeyPairSyncResult<string, string> | undefined
const keys = () =>
  (pair ??= generateKeyPairSync('rsa', {
    modulusLength: 2048,
    publicKeyEncoding: { type: 'spki', format: 'pem' },
    privateKeyEncoding: { type: 'pkcs8', format: 'pem' },
  }))

interface Issued {
  timestamp: string
  order: string
}

const lifetime = 5 * 60
const issued = new Map<string, Issued>()
const now = () => Math.floor(Date.now() / 1000)

export const issueKey = (order: string): TradeKey => {
  const secure_code = randomUUID().slice(0, 8)
  const timestamp = String(now())
  issued.set(secure_code, { timestamp, order })
  return { public_key: keys().publicKey, timestamp, secure_code }
}

/** The lines of a secret without its proof. Undefined if it is forged, expired, for another order or used before. */
export const openSecret = ({ password_enc, verify, secure_code }: PaymentSecret, order: string) => {
  const key = issued.get(secure_code)
  // Deleted before the checks, so a failed attempt uses up the code too.
  issued.delete(secure_code)
  if (!key || key.order !== order || now() - Number(key.timestamp) > lifetime) return
  const text = decrypt(keys().privateKey, password_enc)
  const lines = text.replace(/\n$/, '').split('\n')
  // The hash covers the lines joined without breaks, with the proof still among them.
  if (createHash('md5').update(lines.join('')).digest('hex') !== verify) return
  const proof = [settings.tradeMarker, key.timestamp, secure_code]
  // Without the marker `at` is -1, `lines[-1]` is undefined and the proof fails.
  const at = lines.indexOf(settings.tradeMarker)
  return proof.every((part, position) => lines[at + position] === part) ? lines.toSpliced(at, proof.length) : undefined
}
