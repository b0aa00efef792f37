import type { Plan } from '../course'

/** The differences between plans in the list and on the course's page. */
export interface PlanLook {
  /** Plans that are not on sale offer to choose another day. */
  otherDays?: boolean
  /** Shows the tag of a deal beside the price instead of the tee time. */
  dealAtPrice?: boolean
  /** Shows the price less the earned coupon. */
  rebate?: boolean
  /** Price details include the level's discount even without a discount for points. */
  everyDiscount?: boolean
}

export const inList: PlanLook = { otherDays: true, everyDiscount: true }
export const onCoursePage: PlanLook = { dealAtPrice: true, rebate: true }

/** Each has a sheet of its own. */
export type PlanTopic = 'price' | 'services' | 'cancelRule' | 'coupon' | 'points'

/** A plan whose sheet is open. */
export interface ExplainedPlan {
  topic: PlanTopic
  plan: Plan
  localCode: string
  look: PlanLook
}
