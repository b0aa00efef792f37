import { $t } from '@/locales'
import { forMember } from '@/service/sign-in'

/** Everybody may look around; members book cars. */
export const asMember = (act: () => unknown) => forMember($t('carNeedLoginTips'), act)
