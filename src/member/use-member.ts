import { proxyRefs, ref, shallowRef } from 'vue'
import { $t } from '@/locales'
import { succeeded } from '@/service/requests'
import { loginStatus, refreshUserInfo, token, userInfo, type UserInfo } from '@/service/session'
import { askMemberFinance, type MemberFinance } from '@/service/finance'

/** What the phone remembers of the member shows at once; what the service says of them follows. */
export const useMember = () => {
  const signedIn = ref(false)
  const record = shallowRef<UserInfo>()
  const finance = shallowRef<MemberFinance>()
  /** Why the service did not say what the member holds. */
  const fault = ref<string>()

  const recall = () => {
    signedIn.value = Number(loginStatus.get()) === 1
    record.value = userInfo.get() || undefined
    if (!signedIn.value) finance.value = fault.value = undefined
  }

  const askFinance = async () => {
    const asker = token.get()
    const answer = await askMemberFinance('0').catch(() => undefined)
    if (token.get() !== asker) return
    const known = answer && succeeded(answer)
    if (known) finance.value = answer.data
    fault.value = known ? undefined : answer?.reason || $t('noNetwork')
  }

  const refresh = async () => {
    recall()
    const refreshed = token.get() && refreshUserInfo().then(recall)
    // A sign-in that left its last step to this page is completed first.
    if (!signedIn.value) await refreshed
    if (signedIn.value) await askFinance()
  }

  return proxyRefs({ signedIn, record, finance, fault, refresh })
}

export type Member = ReturnType<typeof useMember>
