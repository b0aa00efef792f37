import { computed, proxyRefs, ref, shallowRef } from 'vue'
import { $t } from '@/locales'
import { askMemberFinance } from '@/service/finance'
import { loginStatus, refreshUserInfo, token, userInfo, type UserInfo } from '@/service/session'
import { useRecord } from '@/ui/list/record'

/** What the phone remembers of the member shows at once; what the service says of them follows. */
export const useMember = () => {
  const signedIn = ref(false)
  const record = shallowRef<UserInfo>()
  const finance = useRecord(() => askMemberFinance('0'), { waits: true })

  const recall = () => {
    signedIn.value = Number(loginStatus.get()) === 1
    record.value = userInfo.get() || undefined
  }
  const refresh = async () => {
    recall()
    const refreshed = token.get() && refreshUserInfo().then(recall)
    // A sign-in that left its last step to this page is completed first.
    if (!signedIn.value) await refreshed
    if (signedIn.value) await finance.load()
  }

  return proxyRefs({
    signedIn,
    record,
    finance: computed(() => finance.record),
    /** Why the service did not say what the member holds. */
    fault: computed(() => (finance.fault === undefined ? undefined : finance.fault || $t('noNetwork'))),
    refresh,
  })
}

export type Member = ReturnType<typeof useMember>
