import { reactive, shallowRef } from 'vue'
import { $t, type TextKey } from '@/locales'
import { showToast } from '@/phone/notices'
import type { Money } from '@/service/money'
import { succeeded } from '@/service/requests'
import { tellReason } from '@/service/sign-in'
import { underLoading } from '@/ui/submit'

interface Reply {
  succeed: number | string
  reason?: string
}

/** What somebody gets who cancels. */
export interface Refund {
  /** In CNY, as far as the service tells. */
  back: number
  /** Points that come back with it. */
  points?: number
  /** What was paid, where more of it may come back than the service tells. */
  paid?: Money
  /** Until when how much of it comes back. */
  rules?: string
  /** The service does not say how much it is. */
  untold?: true
}

const isOwed = ({ back, paid, points, untold }: Refund) => !!(back || paid || points || untold)

/** An order brings the commands by which it is cancelled, so that none is left over from another order. */
export interface CancelledOrder {
  /** Nobody has paid for it yet: there is no money to speak of. */
  unpaid?: boolean
  /** Nobody has to say why. */
  withoutReason?: true
  /** Nothing where the service refuses to say. */
  owed: () => Promise<Refund | undefined>
  cancel: (reason: string) => Promise<Reply>
  askForRefund: () => Promise<Reply>
}

/** What the sheets of one order know. They open anew for the next one. */
interface Asked {
  order: CancelledOrder
  step: 'reason' | 'refund'
  owed: Refund
  reason: string
  /** Somebody has tried to go on. */
  tried: boolean
  busy: boolean
}

/** Leads from the reason to the refund. The page hears of every attempt, since the order may have changed even where no answer came. */
export const useCancelling = (changed: () => unknown) => {
  const asked = shallowRef<Asked>()
  const close = () => {
    asked.value = undefined
  }

  const open = (step: Asked['step']) => async (order: CancelledOrder) => {
    const owed = await underLoading(order.owed()).catch(() => null)
    if (!owed) return showToast($t(owed === null ? 'noNetwork' : 'orderIsWrong'))
    asked.value = reactive({ order, step, owed, reason: '', tried: false, busy: false })
  }

  /** Gives the answer only where it is a yes; otherwise the sheet stays, and says why. */
  const send = async (mine: Asked, request: () => Promise<Reply>, refused: TextKey) => {
    if (mine.busy) return
    mine.busy = true
    const answer = await request().catch(() => undefined)
    mine.busy = false
    void changed()
    if (answer && succeeded(answer)) return answer
    void tellReason(answer && (answer.reason || $t(refused)))
  }

  const cancel = async (mine: Asked) => {
    mine.tried = true
    if (!mine.order.withoutReason && !mine.reason.trim()) return
    const answer = await send(mine, () => mine.order.cancel(mine.reason), 'orderCancelFailure')
    if (!answer) return
    showToast(answer.reason || $t('cancelOrderSucceed'))
    if (!mine.order.unpaid && isOwed(mine.owed)) mine.step = 'refund'
    else if (asked.value === mine) close()
  }

  const askForRefund = async (mine: Asked) => {
    if (!(await send(mine, mine.order.askForRefund, 'submitApplyFailed'))) return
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
