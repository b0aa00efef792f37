import { $t } from '@/locales'
import { forMember } from '@/service/sign-in'

/** Everybody may look around; members book. */
export const asMember = (act: () => unknown) => forMember($t('golfNeedLoginTips'), act)
