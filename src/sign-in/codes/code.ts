import { computed, proxyRefs, shallowRef } from 'vue'
import { $t } from '@/locales'
import { showToast } from '@/phone/notices'
import { usePage } from '@/phone/pages'
import { stored, type StoredKey } from '@/phone/storage'
import { serviceNow } from '@/service/clock'
import { useClock } from '@/ui/count-down'
import { useSubmit } from '@/ui/submit'
import { askSignIn, granted, type CodeSent } from '../service'

export const codeLength = 6
export const digitsOf = (typed: string, most = codeLength) => typed.replace(/\D/g, '').slice(0, most)

/** The latest code that was sent. */
interface Sent {
  to: string
  /** When another one may be asked for. */
  nextAt: number
  salt?: string
}

const sentCode = (name: string) => stored<Sent>(name, 'kept', { to: '', nextAt: 0 })

/** They are kept so that the wait outlives the page: the service would refuse another code. */
export const sentCodes = {
  account: sentCode('codeTime'),
  guest: sentCode('checkcodeTime'),
  phoneToBind: sentCode('checkbindPhoneTime'),
  emailToBind: sentCode('checkbindEmailTime'),
}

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
  sent?: () => void
}

/** Sends codes, and counts down until another one may follow. Whoever corrects their number need not wait. */
export const useCode = ({ kept, to, fault, send, waiting, notice, sent }: Way) => {
  const now = useClock()
  const latest = shallowRef(kept.get())
  usePage().onShow(() => {
    latest.value = kept.get()
  })

  const left = computed(() => {
    if (!latest.value || (to() && to() !== latest.value.to)) return 0
    return Math.min(wait - 1, Math.max(0, Math.ceil((latest.value.nextAt - now.value) / 1000)))
  })
  const begin = (salt?: string) => {
    kept.set({ to: to(), nextAt: serviceNow() + wait * 1000, salt })
    latest.value = kept.get()
  }

  const request = useSubmit(async () => {
    const wrong = fault(to())
    if (wrong) return showToast(wrong)
    const answer = await granted(send(to()))
    if (!answer) return
    begin(answer.salt)
    showToast(notice || answer.msg || answer.reason || $t('verificationCodeHasBeenSentTips'), 'success')
    sent?.()
  }, waiting)

  const salt = computed(() => (latest.value && latest.value.salt) || '')
  return proxyRefs({ left, salt, request })
}

export type Code = ReturnType<typeof useCode>

/** To a phone, with which people then sign in. */
export const bySms = {
  fault: (phone: string) => (phone ? undefined : $t('pleaseFillPhone')),
  send: (phone: string) => askSignIn('GET_SMS_LOGIN_CODE', { phone }),
}

/** To an address that has no account yet. */
export const byEmail = {
  fault: (account: string) => (account ? undefined : $t('pleaseEnterEmail')),
  send: (account: string) => askSignIn('GET_EMAIL_CODE', { account }),
}
