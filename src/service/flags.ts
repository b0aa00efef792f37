/** The service sends flags and states as numbers or as texts: compare them with `is`. */
export type Flag = number | string

/** 1, "1" and true are alike. */
export const is = (flag: Flag | boolean | undefined, value: number) => Number(flag) === value
