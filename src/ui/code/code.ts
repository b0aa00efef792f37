import { computed, proxyRefs, shallowRef } from 'vue'
import { $t } from '@/locales'
import { showFault, showToast } from '@/phone/notices'
import { usePage } from '@/phone/pages'
import { stored, type StoredKey } from '@/phone/storage'
import { serviceNow } from '@/service/clock'
import { successOrShowFault } from '@/service/success-or-fault'
import type { Outcome } from '@/service/requests'
import { useClock } from '../count-down'
import { useSubmit } from '../submit'

export const codeLength = 6
/** The digits of a code as it is typed. A whole new one, from the clipboard or the keyboard, replaces the one before. */
export const digitsOf = (typed: string, before: string, most = codeLength) => {
  const digits = typed.replace(/\D/g, '')
  const added = digits.startsWith(before) ? digits.slice(before.length) : ''
  return (added.length < most ? digits : added).slice(0, most)
}

export interface CodeSent extends Outcome {
  /** Goes into the proofs of some requests that come with the code. */
  salt?: string
}

/** The latest code that was sent. */
interface Sent {
  to: string
  /** When another one may be asked for. */
  nextAt: number
  salt?: string
}

/** Kept so that the wait outlives the page: the service would refuse another code. */
export const sentCode = (name: string) => stored<Sent>(name, 'personal', { to: '', nextAt: 0 })

const wait = 60

interface Way {
  kept: StoredKey<Sent>
  /** The number or address; empty while nothing is typed. */
  to: () => string
  /** What is wrong with it, if the phone can tell. */
  fault: (to: string) => string | undefined
  send: (to: string) => Promise<CodeSent>
  /** What the page says while the code is asked for. */
  waiting?: string
  /** In place of the service's own words. */
  notice?: string
  sent?: () => unknown
}

/** Requests for codes that are not answered yet: another one would end the first code. */
const unanswered = new Map<StoredKey<Sent>, { to: string; answer: Promise<CodeSent> }>()

const sendFor = ({ kept, send }: Way, to: string) => {
  const running = unanswered.get(kept)
  if (running?.to === to) return running.answer
  const answer = send(to).finally(() => unanswered.delete(kept))
  unanswered.set(kept, { to, answer })
  return answer
}

/** Sends codes, and counts down until another one may follow. A corrected number need not wait. */
export const useCode = (way: Way) => {
  const { kept, to, fault, waiting, notice, sent } = way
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
    // The page may have asked when it was last open.
    latest.value = kept.get()
    if (left.value) return sent?.()
    const answer = await successOrShowFault(sendFor(way, account))
    if (!answer) return
    kept.set({ to: account, nextAt: serviceNow() + wait * 1000, salt: answer.salt })
    latest.value = kept.get()
    showToast(notice || answer.msg || answer.reason || $t('verificationCodeHasBeenSentTips'), 'success')
    sent?.()
  }, waiting)

  const salt = computed(() => (latest.value && latest.value.salt) || '')
  return proxyRefs({ left, salt, request })
}

export type Code = ReturnType<typeof useCode>
