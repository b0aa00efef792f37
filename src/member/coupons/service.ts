import { createChange } from '@/service/change'
import { askMemberFinance } from '@/service/finance'
import { adds } from '@/service/lost-changes'
import { dataOf, type Outcome } from '@/service/requests'

export interface CouponCommands {
  /** Adds the coupon with this code to the account. */
  BIND_COUPON: { sends: { type: '0'; coupon_no: string; course_id: '0' }; answers: Outcome }
}

export const changeCoupons = createChange<CouponCommands>({
  BIND_COUPON: adds({
    latest: async () => dataOf(await askMemberFinance('1')).coupon_list,
    keyOf: ({ serial_num }) => serial_num,
    // Coupons don't show the code that they were added with.
    isSent: () => true,
    secret: true,
  }),
})
