/** The service sends flags and states as numbers or as texts: compare them with `is`. */
export type Flag = number | string

/** 1, "1" and true are alike. What the service leaves empty is no 0. */
export const is = (flag: Flag | boolean | null | undefined, value: number) =>
  flag !== null && flag !== '' && Number(flag) === value
