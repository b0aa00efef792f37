/** A search result. */
export interface FoundPlace {
  name: string
  icon?: string
  /** The surrounding region. */
  where?: string
  /** The highlighted part of the name, if not the typed text. */
  marked?: string
  /** Shown above the first result of its kind. */
  heading?: string
}

/** A region in the results of several commands. */
export interface FoundRegion {
  region_id: string
  region_name: string
  /** Includes the surrounding region. */
  region_name_full: string
}

export const regionRow = ({ region_id, region_name, region_name_full }: FoundRegion) => ({
  name: region_name,
  icon: 'pin',
  where: region_name_full,
  place: { id: region_id, name: region_name, type: 'region' as const },
})
