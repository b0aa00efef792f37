import { createHmac, randomUUID } from 'node:crypto'
import type { UploadPolicy } from '@/service/upload'
import { settings } from '@/service/settings'
import { store } from './kept-files'

/** The booking service signs upload policies, which the object store verifies with a shared secret. */

const accessId = 'sandbox-uploads'
const secret = randomUUID()
const lifetime = 30 * 60_000

const sign = (policy: string) => createHmac('sha1', secret).update(policy).digest('base64')
const encode = (record: object) => Buffer.from(JSON.stringify(record)).toString('base64')

interface Terms {
  expiration: string
  conditions: [string, string, string][]
}

export const issuePolicy = (origin: string): UploadPolicy => {
  const dir = 'uploads/'
  const policy = encode({
    expiration: new Date(Date.now() + lifetime).toISOString(),
    conditions: [['starts-with', '$key', dir]],
  } satisfies Terms)
  const callbackUrl = `${origin}${settings.appApi}oss-service/web/callback.php`
  return {
    host: origin + store,
    dir,
    policy,
    accessid: accessId,
    signature: sign(policy),
    callback: encode({ callbackUrl, callbackBody: 'filename=${object}' }),
    callbackUrl,
  }
}

const parts = 'key name policy OSSAccessKeyId signature success_action_status callback callbackUrl file'

/** The error code for a refused form; undefined if it is accepted. */
export const faultOf = (form: [name: string, value: FormDataEntryValue][]) => {
  if (form.map(([name]) => name).join(' ') !== parts) return 'InvalidArgument'
  const field = Object.fromEntries(form) as Record<string, string>
  if (field.OSSAccessKeyId !== accessId) return 'InvalidAccessKeyId'
  if (field.signature !== sign(field.policy!)) return 'SignatureDoesNotMatch'
  const { expiration, conditions } = JSON.parse(Buffer.from(field.policy!, 'base64').toString()) as Terms
  if (Date.parse(expiration) < Date.now()) return 'AccessDenied'
  if (!conditions.every(([, , start]) => field.key!.startsWith(start))) return 'AccessDenied'
}
