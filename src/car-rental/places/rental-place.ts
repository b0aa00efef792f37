/** Where a car is taken or left, as both channels show it. */
export interface RentalPlace {
  /** Tells it from the others that were chosen before. */
  id: string
  name: string
  /** What it lies in. */
  where: string
  icon: string
  /** The service's own record: it is stored as it came. */
  record: object
}
