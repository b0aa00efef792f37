import { reactive, shallowRef } from 'vue'
import { $t, type TextKey } from '@/locales'
import { showFault, showToast } from '@/phone/notices'
import { noAnswer, succeeded, type Outcome } from '@/service/requests'
import { showAnswerFault } from '@/service/sign-in'
import { withLoading } from '@/ui/submit'
import { appliedRefunds, needsRefundRequest, hasRefund, type Refund } from './refund'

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
  cancel: (reason: string) => Promise<Outcome>
  askForRefund: () => Promise<Outcome>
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

interface Request {
  send: () => Promise<Outcome>
  refused: TextKey
  /** Whether the request was carried out although its answer, or an earlier one, was lost. */
  isDone: () => unknown
}

/**
 * Cancels an order and then offers its refund. `reload` loads the page's order after every attempt, and `isCancelled` tells
 * from it whether the cancellation succeeded.
 */
export const useCancelling = (reload: () => unknown, isCancelled: (order: CancelledOrder) => boolean) => {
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

  const settle = async ({ send, isDone }: Request) => {
    const answer = await send().catch(noAnswer)
    const reloaded = reload()
    if (answer && succeeded(answer)) return { answer, done: true }
    await reloaded
    return { answer, done: await isDone() }
  }

  /** Returns undefined if the request failed: the sheet stays open, and the reason is shown. */
  const carryOut = async (mine: Asked, request: Request) => {
    if (mine.busy) return
    mine.busy = true
    const { answer, done } = await settle(request).finally(() => {
      mine.busy = false
    })
    if (!done) return void showAnswerFault(answer, $t(request.refused))
    return { reason: answer && succeeded(answer) ? answer.reason : undefined }
  }

  const cancel = async (mine: Asked) => {
    const { order, refund } = mine
    mine.tried = true
    if (!order.withoutReason && !mine.reason.trim()) return
    const done = await carryOut(mine, {
      send: () => order.cancel(mine.reason),
      refused: 'orderCancelFailure',
      isDone: () => isCancelled(order),
    })
    if (!done) return
    showToast(done.reason || $t(order.goods ? 'goodsOrderCancelled' : 'cancelOrderSucceed'))
    if (needsRefundRequest(refund, order.unpaid)) mine.step = 'refund'
    else if (asked.value === mine) close()
  }

  const askForRefund = async (mine: Asked) => {
    const { order, refund } = mine
    const done = await carryOut(mine, {
      send: order.askForRefund,
      refused: 'submitApplyFailed',
      // The service no longer reports a refund once it was requested.
      isDone: async () => {
        const left = hasRefund(refund) ? await order.loadRefund().catch(noAnswer) : undefined
        return left && !left.amountUnknown && !hasRefund(left)
      },
    })
    if (!done) return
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
