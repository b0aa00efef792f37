/** A page of a list; both numbers come as texts, and pages count from 1. */
export const pageOf = <T>(things: T[], page: string, size: string) =>
  things.slice((Number(page) - 1) * Number(size), Number(page) * Number(size))
