/*
 * Prepares a golf-and-hotel package order for its page: the head, the available actions, the
 * cancellation and the stops of each day. The head and the cancellation both look up the order's
 * state through `stateOf`, while `can` goes by the service's fields. The stops come from lists of
 * attribute and value, which `stopOf` feeds one by one through the `attributes` table into a new
 * stop.
 */
import { packagePay } from './pay'
import { refundOrUnknown, usualCancellation } from '@/booking/order/cancel-commands'
import type { CancelledOrder } from '@/booking/order/cancelling'
import picture from '@/booking/order/fairway.webp'
import type { OrderHead } from '@/booking/order/order-frame'
import type { OrderAction } from '@/booking/order/order-state'
import { $t } from '@/locales'
import { labelled } from '@/locales/phrase'
import { is } from '@/service/flags'
import { changeGolfPackage } from '../golf-package/service'
import type { Attribute, PackageDay, PackageOrder } from '../service'
import { travelOrderStates } from './states'

/** The texts and actions on the page of a golf-and-hotel package order. */

const steps = ['TheDepositPaid', 'payTheBalance', 'bookingSuccess'] as const
/**
 * Gives undefined for a code without an entry, such as 6, so callers need a fallback.
 */
export const stateOf = ({ order_status }: PackageOrder) => travelOrderStates.BALL_AND_HOTEL[order_status]

/**
 * Only state 2 adds the hint and steps, with just the first step reached. In other states the
 * spread of `false` adds nothing.
 */
export const headOf = (order: PackageOrder): OrderHead => ({
  state: order.order_status_str,
  tone: stateOf(order)?.tone ?? 'muted',
  picture,
  ...(is(order.order_status, 2) && {
    hint: $t('weHaveReceivedOrder'),
    steps: steps.map((text, index) => ({ text: $t(text), reached: !index })),
  }),
})

/** The service decides which actions are available. */
export const can = (order: PackageOrder, action: OrderAction) =>
  action === 'cancel'
    ? is(order.cancel_btn_show, 1)
    : action === 'pay'
      ? is(order.order_status, 1) && is(order.pay_btn_show, 1)
      : false

/**
 * The usual cancellation is spread first so that the members below replace its own.
 */
export const cancelPackage = (order: PackageOrder): CancelledOrder => ({
  ...usualCancellation(order.order_id, packagePay),
  loadRefund: () => refundOrUnknown(order.order_id),
  unpaid: stateOf(order)?.tab === 'unpaid',
  // `changeGolfPackage` returns a function, which is called at once with the order and the user's
  // remark. Nothing is sent until `cancel` is called.
  cancel: cancel_remark =>
    changeGolfPackage(
      'CANCEL_RULE',
      { id: order.order_id },
      'orderCancelFailure',
    )({ order_id: order.order_id, cancel_remark }),
})

/** A course or a hotel on one day. */
export interface Stop {
  icon: 'flag' | 'hotel'
  /** The ID of the course, to open its page. */
  course?: string
  /**
   * Lists, because an attribute may be absent or repeated; a stop without a name has an empty
   * list.
   */
  name: string[]
  facts: string[]
  lines: { icon?: 'pin' | 'phone'; text: string }[]
}

/**
 * The result is unknown so that an entry can simply return what `push` gives; `stopOf` ignores it.
 */
type AddDetail = (stop: Stop, value: string) => unknown
/**
 * Supporting another attribute takes just one more entry here. Those without an entry are skipped.
 */
const attributes: Record<string, AddDetail> = {
  attr_course_title: ({ name }, value) => name.push(value),
  attr_hotel_name: ({ name }, value) => name.push(value),
  attr_course_teetime: ({ facts }, value) => facts.push(labelled($t('playTime'), value)),
  attr_hotel_type: ({ facts }, value) => facts.push(value),
  attr_hotel_breakfast: ({ facts }, value) => facts.push(`(${value})`),
  attr_hotel_house_num: ({ facts }, value) => facts.push(`x ${value}`),
  attr_course_desc: ({ lines }, text) => lines.push({ text }),
  attr_course_address: ({ lines }, text) => lines.push({ icon: 'pin', text }),
  attr_hotel_address: ({ lines }, text) => lines.push({ icon: 'pin', text }),
  attr_course_tel: ({ lines }, text) => lines.push({ icon: 'phone', text }),
  // Assigns instead of adding, so the last ID wins if there are several.
  course_id: (stop, value) => {
    stop.course = value
  },
}

/**
 * Takes the icon first so that the returned function can be passed straight to `map`.
 */
const stopOf = (icon: Stop['icon']) => (details: Attribute[]) => {
  const stop: Stop = { icon, name: [], facts: [], lines: [] }
  // Details keep the service's order within each list. An empty value is dropped before the
  // lookup, so '' for `attr_hotel_breakfast` doesn't show as "()".
  details.forEach(({ attribute, attribute_value }) => attribute_value && attributes[attribute]?.(stop, attribute_value))
  return stop
}

/** Courses come first. */
export const stopsOn = ({ class_course = [], class_hotel = [] }: PackageDay): Stop[] => [
  ...class_course.map(stopOf('flag')),
  ...class_hotel.map(stopOf('hotel')),
]
