/*
 * Takes a tap on the booking button through to an order request. book sets tried, which lets the
 * computed faults report a missing name or number; when both are present it stores the contact and
 * calls send inside asMember. A refusal comes back through explain, which ends either in
 * tellRefusal or in a dialog followed by refused.
 */
import { computed, ref } from 'vue'
import type { OrderRefusal } from '@/booking/order/ordering'
import { useOrdering } from '@/booking/order/use-ordering'
import { tellRefusal } from '@/booking/pay/refusal'
import { $t } from '@/locales'
import { askModal } from '@/phone/notices'
import { isSessionOver } from '@/service/session'
import { asMember } from '../member-gate'
import type { PlanQuery } from '../service'
import { rememberContact } from './contact'
import type { NewOrder } from './new-order'
import { ticketsForm } from './tickets-form'

/** From the tap on the button to the page where the order goes on. */
export const useBooking = (
  { booking_date, skiing_id, skiing_plan_id, price_id }: PlanQuery,
  order: NewOrder,
  refused: () => void,
) => {
  /** Somebody has tried to go on: what is missing is marked until it is there. */
  const tried = ref(false)
  const faults = computed(() => {
    const { contact_name, contact_phone } = order.contact
    return {
      name: tried.value && !contact_name ? $t('pleaseEnterContactName') : undefined,
      number: tried.value && !contact_phone ? $t('pleaseEnterContactNumber') : undefined,
    }
  })

  // A session that is over goes to tellRefusal alone, and refused is not called. Otherwise refused
  // waits until the dialog's promise has resolved.
  const explain = async (refusal: OrderRefusal) => {
    if (isSessionOver(refusal.reason)) return tellRefusal(refusal)
    await askModal({ title: $t('warnTips'), content: refusal.reason || $t('systemError'), cancel: false })
    refused()
  }
  const send = useOrdering(ticketsForm, { refused: explain })

  const book = () => {
    // This must come before faults is read: while tried is false both faults are undefined, and an
    // empty contact would pass the check below.
    tried.value = true
    if (faults.value.name || faults.value.number) return
    rememberContact({ ...order.contact })
    return asMember(() =>
      send({
        plan: { booking_date, skiing_id, skiing_plan_id, price_id },
        count: order.count,
        contact: { ...order.contact },
        coupon_no: order.coupon.serial_num,
        points: order.points,
      }),
    )
  }
  return { faults, book }
}
