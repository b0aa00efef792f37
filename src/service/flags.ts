/** The service sends flags and states as numbers or as strings: compare them with `is`. */
export type Flag = number | string

/** 1, "1" and true are equal. An empty flag is not 0. */
export const is = (flag: Flag | boolean | null | undefined, value: number) =>
  flag !== null && flag !== '' && Number(flag) === value
