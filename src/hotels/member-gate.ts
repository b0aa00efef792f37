import { $t } from '@/locales'
import { forMember } from '@/service/sign-in'

/** Everybody may choose where and when; members look for hotels. */
export const asMember = (act: () => unknown) => forMember($t('hotelNeedLoginTips'), act)
