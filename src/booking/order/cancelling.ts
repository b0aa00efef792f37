import { reactive, shallowRef } from 'vue'
import { $t, type TextKey } from '@/locales'
import { showFault, showToast } from '@/phone/notices'
import { noAnswer, succeeded } from '@/service/requests'
import { showAnswerFault } from '@/service/sign-in'
import { underLoading } from '@/ui/submit'
import { appliedRefunds, needsRefundRequest, hasRefund, type Refund } from './refund'

interface Reply {
  succeed: number | string
  reason?: string
}

/** An order brings the commands by which it is cancelled, so that none is left over from another order. */
export interface CancelledOrder {
  /** What the service calls it. */
  id: string
  /** By its state nothing was paid. What the service reports of money and points counts all the same. */
  unpaid?: boolean
  /** Goods and memberships are ordered, and not booked. */
  goods?: true
  /** Nobody has to say why. */
  withoutReason?: true
  /** Nothing where the service refuses to say. */
  loadRefund: () => Promise<Refund | undefined>
  cancel: (reason: string) => Promise<Reply>
  askForRefund: () => Promise<Reply>
}

/** What the sheets of one order know. They open anew for the next one. */
interface Asked {
  order: CancelledOrder
  step: 'reason' | 'refund'
  refund: Refund
  reason: string
  /** Somebody has tried to go on. */
  tried: boolean
  busy: boolean
}

interface Request {
  send: () => Promise<Reply>
  refused: TextKey
  /** Whether it has come about all the same: its answer was lost, or an earlier one. */
  isDone: () => unknown
}

/**
 * Leads from the reason to the refund. The page asks for its order anew after every attempt, and then says whether that is
 * cancelled now.
 */
export const useCancelling = (reload: () => unknown, isCancelled: (order: CancelledOrder) => boolean) => {
  const asked = shallowRef<Asked>()
  const close = () => {
    asked.value = undefined
  }

  const open = (step: Asked['step']) => async (order: CancelledOrder) => {
    if (step === 'refund' && appliedRefunds.has(order.id)) return showToast($t('refundApplied'))
    const refund = await underLoading(order.loadRefund()).catch(() => null)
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

  /** Tells whether it has come about; otherwise the sheet stays, and says why. */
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
      // What was reported before and is no longer has been applied for.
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
    /** Asks for the reason first. */
    start: open('reason'),
    /** For an order that was cancelled before. */
    refund: open('refund'),
    submit: (mine: Asked) => (mine.step === 'reason' ? cancel(mine) : askForRefund(mine)),
  }
}

export type Cancelling = ReturnType<typeof useCancelling>
