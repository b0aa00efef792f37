import { ref } from 'vue'
import { $t } from '@/locales'
import { usePage } from '@/phone/pages'
import { isSessionOver, isSignedIn } from '@/service/session'
import { forMember } from '@/service/sign-in'
import { useRecord } from '@/ui/list/record'

/** Packages are only shown to members. Guests are asked to sign in; the package loads when they return. */
export const useMembersPackage = <T>(ask: Parameters<typeof useRecord<T>>[0]) => {
  const page = useRecord(ask, { manual: true })
  const guest = ref(false)
  usePage().onShow(() => {
    guest.value = !isSignedIn() || isSessionOver()
    void forMember($t('limitedTimeWantToLoginTips'), page.load)
  })
  return { page, guest }
}
