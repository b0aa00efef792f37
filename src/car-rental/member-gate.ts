import { $t } from '@/locales'
import { forMember } from '@/service/sign-in'

/** Everybody may look around; members search for cars. */
export const asMember = (act: () => unknown) => forMember($t('carNeedLoginTips'), act)
