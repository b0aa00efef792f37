import type { Plan } from '../course'

/** Plans look almost alike on the cards of the list and on the course's own page. This is what differs. */
export interface PlanLook {
  /** A plan that is not on sale tells how many days are, and leads to them. */
  otherDays?: boolean
  /** The mark of a deal stands with the price, not with the tee time. */
  dealAtPrice?: boolean
  /** What is left of the price once the earned coupon has been spent. */
  rebate?: boolean
  /** The details of a price tell a member's discount also where points take nothing off. */
  everyDiscount?: boolean
}

export const onCard: PlanLook = { otherDays: true, everyDiscount: true }
export const onPage: PlanLook = { dealAtPrice: true, rebate: true }

/** What a sheet can tell more about. */
export type PlanTopic = 'price' | 'services' | 'cancelRule' | 'coupon' | 'points'

/** A plan whose sheet is open. */
export interface ExplainedPlan {
  topic: PlanTopic
  plan: Plan
  localCode: string
  look: PlanLook
}
