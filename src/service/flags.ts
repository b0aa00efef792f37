/** The service sends flags and states as numbers or as texts: compare them with `is`. */
export type Flag = number | string

/** 1 and "1" are alike. */
export const is = (flag: Flag | undefined, value: number) => Number(flag) === value
