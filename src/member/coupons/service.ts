import { createAsk, type Outcome } from '@/service/requests'

export interface CouponCommands {
  /** Adds the coupon with this code to the account. */
  BIND_COUPON: { sends: { type: '0'; coupon_no: string; course_id: '0' }; answers: Outcome }
}

export const askCoupon = createAsk<CouponCommands>()
