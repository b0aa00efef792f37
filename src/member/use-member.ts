import { computed, proxyRefs, ref, shallowRef } from 'vue'
import { $t } from '@/locales'
import { askMemberFinance } from '@/service/finance'
import { loginStatus, refreshUserInfo, token, userInfo, type UserInfo } from '@/service/session'
import { useRecord } from '@/ui/list/record'

/** The member's stored record at once, and the service's records once they have loaded. */
export const useMember = () => {
  const signedIn = ref(false)
  const record = shallowRef<UserInfo>()
  const finance = useRecord(() => askMemberFinance('0'), { manual: true })

  const recall = () => {
    signedIn.value = Number(loginStatus.get()) === 1
    record.value = userInfo.get() || undefined
  }
  const refresh = async () => {
    recall()
    const refreshed = token.get() && refreshUserInfo().then(recall)
    // This completes a sign-in that left its last step to this page.
    if (!signedIn.value) await refreshed
    if (signedIn.value) await finance.load()
  }

  return proxyRefs({
    signedIn,
    record,
    finance: computed(() => finance.record),
    /** Why the finance record couldn't be loaded. */
    fault: computed(() => (finance.fault === undefined ? undefined : finance.fault || $t('noNetwork'))),
    refresh,
  })
}
