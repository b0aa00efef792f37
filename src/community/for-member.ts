import { $t } from '@/locales'
import { forMember } from '@/service/sign-in'

/** Asks guests to sign in first. */
export const forCommunityMember = (act: () => unknown) => forMember($t('COMMUNITY_LIGON_TIPS'), act)
