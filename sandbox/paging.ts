/** A page of a list. Pages start at 1. */
export const pageOf = <T>(things: T[], page: string, size: string) =>
  things.slice((Number(page) - 1) * Number(size), Number(page) * Number(size))
