import type { Flag } from '@/service/flags'

/** Some flags come with any value: only nothing, 0 and false say no. */
export const isSet = (flag: Flag | boolean | null | undefined) => !!flag && !['0', 'false'].includes(String(flag))
