import { $t } from '@/locales'
import { forMember } from '@/service/sign-in'

/** Everybody may look at the market; members look at what is on sale, and buy it. */
export const asMember = (act: () => unknown) => forMember($t('MEMBERSHIP_NOLOGIN'), act)
