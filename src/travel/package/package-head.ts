import type { Amount } from '@/service/money'
import type { Shared } from '@/ui/share/share-texts'

/** The top of a holiday's page. */
export interface PackageHead {
  title: string
  subtitle?: string
  pictures: string[]
  /** Provider and product number. */
  facts: string[]
  views?: Amount
  /** The lowest price per guest, in CNY. */
  from?: Amount
  share?: Shared
}
