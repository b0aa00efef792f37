import type { Flag } from '@/service/flags'

/** For flags without fixed values: only empty, 0 and false mean no. */
export const isSet = (flag: Flag | boolean | null | undefined) => !!flag && !['0', 'false'].includes(String(flag))
