import { ref, type Ref } from 'vue'
import { $t } from '@/locales'
import { askModal, showToast } from '@/phone/notices'
import { noAnswer, reasonOf, succeeded, type Outcome } from '@/service/requests'
import { endSession, token } from '@/service/session'
import { tellFault } from '@/service/sign-in'
import { useSubmit } from '@/ui/submit'
import { isRepeated, type NewPassword } from '../fields/new-password'

interface Way {
  send: (newPwd: string) => Promise<Outcome>
  /** The password is changed. */
  goOn: () => unknown
  /** To try the new password. */
  signIn: () => unknown
}

/** Milliseconds, long enough to read what the service says. */
const timeToRead = 1500

/** The step that changes a password. It ends the member's session, on this phone too; guests keep what is theirs. */
export const useChange = (password: Ref<NewPassword>, { send, goOn, signIn }: Way) => {
  const done = ref(false)
  /** After a lost answer, a refusal may only mean that the old password or the code no longer counts. */
  let lost = false

  const finish = (said: string) => {
    done.value = true
    showToast(said)
    if (token.get()) endSession()
    setTimeout(goOn, timeToRead)
  }
  const submit = useSubmit(async () => {
    if (!isRepeated(password.value)) return
    const answer = await send(password.value.again).catch(noAnswer)
    if (answer && succeeded(answer)) return finish(reasonOf(answer) || $t('setSucceed'))
    lost ||= !answer
    if (!lost) return tellFault(answer)
    const content = [answer?.reason, $t('passwordMaybeSaved')].filter(Boolean).join('\n')
    if (await askModal({ content, confirmText: $t('LoginImmediately') })) signIn()
  })
  return { done, submit }
}
