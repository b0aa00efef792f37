import { $t } from '@/locales'
import { forMember } from '@/service/sign-in'

/** Everybody may look for snow; members book. */
export const asMember = (act: () => unknown) => forMember($t('skiNeedLoginTips'), act)
