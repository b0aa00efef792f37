import { ref, type Ref } from 'vue'
import { $t } from '@/locales'
import { askModal, showToast } from '@/phone/notices'
import { noAnswer, reasonOf, succeeded, type Outcome } from '@/service/requests'
import { endSession, token } from '@/service/session'
import { showAnswerFault } from '@/service/sign-in'
import { useSubmit } from '@/ui/submit'
import { isUsable, type NewPassword } from '../fields/new-password'

interface PasswordChange {
  send: (newPwd: string) => Promise<Outcome>
  onChanged: () => unknown
  /** Opens the sign-in page, to try the new password. */
  signIn: () => unknown
}

/** Milliseconds, long enough to read what the service says. */
const timeToRead = 1500

/** Changes a password. That ends all sessions of the member, including this one. */
export const usePasswordChange = (password: Ref<NewPassword>, { send, onChanged, signIn }: PasswordChange) => {
  const done = ref(false)
  /** After a lost response, a refusal may mean that the password has been changed already. */
  let lost = false

  const finish = (said: string) => {
    done.value = true
    showToast(said)
    if (token.get()) endSession()
    setTimeout(onChanged, timeToRead)
  }
  const submit = useSubmit(async () => {
    if (!isUsable(password.value)) return
    const answer = await send(password.value.again).catch(noAnswer)
    if (answer && succeeded(answer)) return finish(reasonOf(answer) || $t('setSucceed'))
    lost ||= !answer
    if (!lost) return showAnswerFault(answer)
    const content = [answer?.reason, $t('passwordMaybeSaved')].filter(Boolean).join('\n')
    if (await askModal({ content, confirmText: $t('LoginImmediately') })) signIn()
  })
  return { done, submit }
}
