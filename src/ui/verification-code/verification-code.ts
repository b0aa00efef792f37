import { computed, proxyRefs, shallowRef } from 'vue'
import { $t } from '@/locales'
import { showFault, showToast } from '@/phone/notices'
import { usePage } from '@/phone/pages'
import { stored, type StoredKey } from '@/phone/storage'
import { serviceNow } from '@/service/clock'
import { successOrShowFault } from '@/service/success-or-fault'
import type { Outcome } from '@/service/requests'
import { useClock } from '../count-down'
import { digitsIn } from '../form/digits'
import { useSubmit } from '../submit'

export const codeLength = 6
/** The digits of the typed code. A complete new code, pasted or suggested by the keyboard, replaces the old one. */
export const digitsOf = (typed: string, before: string, length = codeLength) => {
  const digits = digitsIn(typed)
  const added = digits.startsWith(before) ? digits.slice(before.length) : ''
  return (added.length < length ? digits : added).slice(0, length)
}

export interface CodeSent extends Outcome {
  /** Part of the signature of some requests that contain the code. */
  salt?: string
}

/** The latest code that was sent. */
interface Sent {
  to: string
  /** When the next code can be requested. */
  nextAt: number
  salt?: string
}

/** Stored, as the service refuses another code even after the page was closed. */
export const sentCode = (name: string) => stored<Sent>(name, 'personal', { to: '', nextAt: 0 })

const wait = 60

interface Options {
  kept: StoredKey<Sent>
  /** The phone number or email address; empty until something is typed. */
  to: () => string
  /** Why the app rejects it. */
  fault: (to: string) => string | undefined
  send: (to: string) => Promise<CodeSent>
  /** Shown while the code is requested. */
  waiting?: string
  /** Shown instead of the service's message. */
  notice?: string
  sent?: () => unknown
}

/** Running requests. Another request would invalidate the first code. */
const unanswered = new Map<StoredKey<Sent>, { to: string; answer: Promise<CodeSent> }>()

const sendFor = ({ kept, send }: Options, to: string) => {
  const running = unanswered.get(kept)
  if (running?.to === to) return running.answer
  const answer = send(to).finally(() => unanswered.delete(kept))
  unanswered.set(kept, { to, answer })
  return answer
}

/** Requests verification codes, and counts down until the next one. A corrected number has no wait. */
export const useVerificationCode = (options: Options) => {
  const { kept, to, fault, waiting, notice, sent } = options
  const now = useClock()
  const latest = shallowRef(kept.get())
  usePage().onShow(() => {
    latest.value = kept.get()
  })

  const left = computed(() => {
    if (!latest.value || (to() && to() !== latest.value.to)) return 0
    return Math.min(wait - 1, Math.max(0, Math.ceil((latest.value.nextAt - now.value) / 1000)))
  })

  const request = useSubmit(async () => {
    const account = to()
    const wrong = fault(account)
    if (wrong) return showFault(wrong)
    // An earlier instance of the page may have requested one.
    latest.value = kept.get()
    if (left.value) return sent?.()
    const answer = await successOrShowFault(sendFor(options, account))
    if (!answer) return
    kept.set({ to: account, nextAt: serviceNow() + wait * 1000, salt: answer.salt })
    latest.value = kept.get()
    showToast(notice || answer.msg || answer.reason || $t('verificationCodeHasBeenSentTips'), 'success')
    sent?.()
  }, waiting)

  const salt = computed(() => (latest.value && latest.value.salt) || '')
  return proxyRefs({ left, salt, request })
}

export type VerificationCode = ReturnType<typeof useVerificationCode>
