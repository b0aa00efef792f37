import type { Amount } from '@/service/money'
import type { Shared } from '@/ui/share/share-texts'

/** What the page of any holiday begins with. */
export interface PackageHead {
  title: string
  subtitle?: string
  pictures: string[]
  /** Who offers it, and by which number it goes. */
  facts: string[]
  /** How often it was looked at. */
  seen?: Amount
  /** The lowest price for one guest, in CNY. A note tells how it is reckoned. */
  from?: Amount
  share?: Shared
}
