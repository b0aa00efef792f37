import { reactive, shallowRef } from 'vue'
import { $t } from '@/locales'
import { showFault, showToast } from '@/phone/notices'
import type { Outcome } from '@/service/requests'
import { withLoading } from '@/ui/submit'
import { appliedRefunds, needsRefundRequest, type Refund } from './refund'

/** An order with the commands that cancel it. */
export interface CancelledOrder {
  id: string
  /** The order's state says that nothing was paid. There is still a refund if the service reports one. */
  unpaid?: boolean
  /** For goods and memberships, which are called orders and not bookings. */
  goods?: true
  /** The user doesn't have to give a reason. */
  withoutReason?: true
  /** Undefined if the service refuses to say. */
  loadRefund: () => Promise<Refund | undefined>
  /** Like all changes, these resolve to undefined if they fail, and show the reason. */
  cancel: (reason: string) => Promise<Outcome | undefined>
  /** `refund` is what the service reported before. */
  askForRefund: (refund?: Refund) => Promise<Outcome | undefined>
}

/** The state of the sheets for one order. */
interface Asked {
  order: CancelledOrder
  step: 'reason' | 'refund'
  refund: Refund
  reason: string
  /** Set at the first tap on the button: from then on, a missing reason is marked. */
  tried: boolean
  busy: boolean
}

/** Cancels an order and then offers its refund. `reload` loads the page's order after every attempt. */
export const useCancelling = (reload: () => unknown) => {
  const asked = shallowRef<Asked>()
  const close = () => {
    asked.value = undefined
  }

  const open = (step: Asked['step']) => async (order: CancelledOrder) => {
    if (step === 'refund' && appliedRefunds.has(order.id)) return showToast($t('refundApplied'))
    const refund = await withLoading(order.loadRefund()).catch(() => null)
    if (!refund) return showFault($t(refund === null ? 'noNetwork' : 'orderIsWrong'))
    asked.value = reactive({ order, step, refund, reason: '', tried: false, busy: false })
  }

  const carryOut = async (mine: Asked, send: () => Promise<Outcome | undefined>) => {
    if (mine.busy) return
    mine.busy = true
    const answer = await send().finally(() => {
      mine.busy = false
    })
    reload()
    return answer
  }

  const cancel = async (mine: Asked) => {
    const { order, refund } = mine
    mine.tried = true
    if (!order.withoutReason && !mine.reason.trim()) return
    const answer = await carryOut(mine, () => order.cancel(mine.reason))
    if (!answer) return
    showToast(answer.reason || $t(order.goods ? 'goodsOrderCancelled' : 'cancelOrderSucceed'))
    if (needsRefundRequest(refund, order.unpaid)) mine.step = 'refund'
    else if (asked.value === mine) close()
  }

  const askForRefund = async (mine: Asked) => {
    const { order, refund } = mine
    if (!(await carryOut(mine, () => order.askForRefund(refund)))) return
    appliedRefunds.note(order.id)
    showToast($t('submitApplySucced'), 'success')
    if (asked.value === mine) close()
  }

  return {
    asked,
    close,
    start: open('reason'),
    /** Requests the refund of an order that is cancelled already. */
    refund: open('refund'),
    submit: (mine: Asked) => (mine.step === 'reason' ? cancel(mine) : askForRefund(mine)),
  }
}

export type Cancelling = ReturnType<typeof useCancelling>
