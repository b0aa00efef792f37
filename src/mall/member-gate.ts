import { $t } from '@/locales'
import { forMember } from '@/service/sign-in'

/** Everybody may look around; members buy. */
export const asMember = (act: () => unknown) => forMember($t('rechangeNeedLoginTips'), act)
