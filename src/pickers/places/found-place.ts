/** What a search for places shows of each that it finds. */
export interface FoundPlace {
  name: string
  icon?: string
  /** Where it lies. */
  where?: string
  /** What stands out in the name, where that is not the typed text. */
  marked?: string
  /** Stands above the first of its kind. */
  heading?: string
}

/** A region as several searches of the service find it. */
export interface FoundRegion {
  region_id: string
  region_name: string
  /** With what it lies in. */
  region_name_full: string
}

export const regionRow = ({ region_id, region_name, region_name_full }: FoundRegion) => ({
  name: region_name,
  icon: 'pin',
  where: region_name_full,
  place: { id: region_id, name: region_name, type: 'region' as const },
})
