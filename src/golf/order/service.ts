import { createChange } from '@/service/change'
import type { Flag } from '@/service/flags'
import { adds, sameWords } from '@/service/lost-changes'
import type { Amount } from '@/service/money'
import { createAsk, NoAnswerError, type Answer, type Outcome } from '@/service/requests'
import type { Shape } from '@/service/shapes'
import type { GolfOrder } from './golf-order'
import type { OfferedPlan } from '../order-form/order-plan'
import type { OrderRequest } from '../order-form/submit/order-request'

export interface OrderTaken {
  /** 0 refused, 1 ordered. */
  succeed: Flag
  /** The kind of refusal: a wrong card password, or a reminder that the member has to read before ordering again. */
  status?: 'gift_card_pwd_error' | 'need_remind' | ''
  reason?: string
  ordersId?: string
}

export interface GolfOrderCommands {
  COURSE_COMBO_DETAIL: { sends: { combo_id: string }; answers: Answer<OfferedPlan> }
  GOLF_BEFORE_ORDER: { sends: OrderRequest; answers: OrderTaken }
  COURSE_ORDER_DETAIL: {
    sends: { order_id: string }
    answers: { succeed: Flag; reason?: string; orderInfo?: GolfOrder }
  }
  /** The answer to an unknown code is empty. */
  VANTOROORDERSHORT: { sends: { short_code: string }; answers: Answer<GolfOrder> }
  ADD_ORDER_REMARK: { sends: { order_id: string; remark_detail: string }; answers: Answer }
  /** All names in one text, joined by ",". */
  EDIT_PARTICIPATOR: {
    sends: { order_id: string; player_name: [names: string] }
    answers: { status?: Outcome['status']; msg?: string; reason?: string }
  }
  /** The refunds to the prepaid card and the balance, without those of other payments. */
  REFUND_INFO_GOLF: {
    sends: { order_id: string }
    answers: {
      succeed: Flag
      reason?: string
      data: Record<'qlm' | 'balance', { money_paid?: Amount }>
    }
  }
}

const order: Shape<GolfOrder> = {
  player_list_addition: [{ player_list: [{ name: [] }] }],
  remark: [{}],
  share: {},
  reservation: { surcharge_info: [{}] },
}

export const askGolfOrder = createAsk<GolfOrderCommands>({
  COURSE_COMBO_DETAIL: {
    data: {
      data: { member_level_price: {}, point_amount: {}, surcharge_info: [{}], 'time_list_arr?': [[]] },
      qlm_info: {},
      qlm_entitlement_card: {},
    },
  },
  COURSE_ORDER_DETAIL: { 'orderInfo?': order },
  VANTOROORDERSHORT: { data: order },
  REFUND_INFO_GOLF: { data: { qlm: {}, balance: {} } },
})

const remarks = async (order_id: string) => {
  const { orderInfo } = await askGolfOrder('COURSE_ORDER_DETAIL', { order_id })
  if (!orderInfo) throw new NoAnswerError('The order is missing')
  return orderInfo.remark
}

/** For remarks, pass the order's identifier. */
export const changeGolfOrder = createChange<GolfOrderCommands>({
  ADD_ORDER_REMARK: adds({
    latest: ({ id }) => remarks(String(id)),
    keyOf: ({ remark_detail }) => remark_detail,
    isSent: ({ remark_detail }, sent) => sameWords(remark_detail, sent.remark_detail),
  }),
  EDIT_PARTICIPATOR: 'sets',
})
