/** The service sends identifiers as numbers or as strings: compare them with `sameId` and `hasId`. */
export type Id = number | string

export const sameId = (one: Id | undefined, other: Id | undefined) => one !== undefined && String(one) === String(other)

export const hasId = (ids: readonly (Id | undefined)[], id: Id | undefined) => ids.some(one => sameId(one, id))
