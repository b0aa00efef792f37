import { computed, ref } from 'vue'
import { $t } from '@/locales'
import { bringIntoView } from '@/phone/layout'
import { chooseFrom } from '@/phone/notices'
import { usePage } from '@/phone/pages'
import { showLateSuccess } from '@/service/late-success'
import type { Money } from '@/service/money'
import { hasRecord } from '@/service/requests'
import { showFaultOrSignIn } from '@/service/sign-in'
import { withTimeout } from '@/service/with-timeout'
import { useSubmit } from '@/ui/submit'
import { useForgetEntries } from '../form/form-entries'
import { shownPrices } from '../shown-prices'
import { uninterrupted, useUninterrupted } from '../uninterrupted'
import { createOrdering, type Made, type OrderForm, type Ordered, type OrderRefusal } from './ordering'
import { showRefusedOrder } from './refused-order'

/** Messages for fields that are missing or wrong. */
type Faults<Place extends string> = { [Name in Place]?: string }
/** As returned by a form: false for fields without a fault. */
type Found<Place extends string> = { [Name in Place]?: string | false }

/** What the view of a form adds to its `OrderForm`. */
interface Filled<Wish, Place extends string> {
  faults(): Found<Place>
  /** The order is sent only once the price is known. */
  isPriced(): boolean
  wish(): Wish
  /** Stores the contact for the next form. */
  remember?(): void
  /** Asks for something before the order is sent, such as a PIN, and then calls `send`. */
  confirm?(): unknown
  /** Reloads the offer after a refusal, as it may have changed. */
  refused?(): unknown
  /** Explains refusals that only this form has. Returns false for all others. */
  explain?(refusal: OrderRefusal): boolean
  /** Pays the new order on the form, or skips the payment. Returns true if that opened the next page. */
  pay?(id: string, wish: Wish): Promise<boolean>
  /** The price shown on the form. The pay page points out a change. */
  price?(): Money | undefined
  /** Called once the order is made. */
  made?(): void
}

const texts = {
  booked: { late: 'hasBeenSubmitteds', maybe: 'maybeBookedAlready', view: 'viewOrder', another: 'bookAnother' },
  ordered: { late: 'orderSubmitted', maybe: 'maybeOrderedAlready', view: 'viewGoodsOrder', another: 'orderAnother' },
} as const

type MadeOrder = Extract<Made, { id: string }>

/** In milliseconds. */
const recordTimeout = 10_000

/**
 * Opens the page for the order's payment status. Without a timely answer, assumes the status and lets that page load the
 * order.
 */
export const followOrder = async <Wish, What extends object, Order>(
  { order, next }: OrderForm<Wish, What, Order>,
  { id, paymentStatus: supposed = 'booked' }: MadeOrder,
) => {
  const answer = await withTimeout(order.load({ order_id: id, order_sn: id }), recordTimeout)
  const paymentStatus = answer && hasRecord(answer) ? order.paymentStatus(answer.data) : supposed
  next[paymentStatus === 'cancelled' ? 'booked' : paymentStatus](id)
}

/** Handles the order forms of all verticals, from the tap on the button to the page that follows. */
export const useOrdering = <Wish, What extends object, Order, Place extends string>(
  form: OrderForm<Wish, What, Order>,
  filled: Filled<Wish, Place>,
) => {
  const { isOnTop } = usePage()
  useUninterrupted()
  const forgetTyped = useForgetEntries()
  const ordering = createOrdering(form)
  const text = texts[form.goods ? 'ordered' : 'booked']

  /** The order made by this form, and its request. An unchanged form continues with it. */
  let kept: (MadeOrder & { request: string }) | undefined
  const requestOf = (wish: Wish) => JSON.stringify(form.request(wish))

  const follow = async (made: MadeOrder, wish: Wish) => {
    kept = { ...made, request: requestOf(wish) }
    shownPrices.note(made.id, filled.price?.())
    filled.made?.()
    if (!(await filled.pay?.(made.id, wish))) await followOrder(form, made)
  }

  const orderNow = async (wish: Wish): Promise<Ordered | undefined> => {
    const ordered = await ordering.order(wish)
    const isKept = 'exists' in ordered && ordered.exists === kept?.id && kept.request === requestOf(wish)
    const made = isKept ? kept : 'id' in ordered ? ordered : undefined
    if (!made) return ordered
    forgetTyped()
    if (isOnTop()) return void (await follow(made, wish))
    ordering.unseen(wish)
    showLateSuccess(text.late)
  }
  const view = async (id: string, wish: Wish) => {
    await followOrder(form, { id })
    ordering.seen(wish, id)
    return undefined
  }
  /** Blocks the form until the next page opens. */
  const covered = useSubmit((step: () => Promise<Ordered | undefined>) => uninterrupted(step()))

  /** A matching order exists: the user decides whether it is the same one. */
  const askAbout = async (id: string, wish: Wish) => {
    const answer = await chooseFrom([$t(text.view), $t(text.another)], $t(text.maybe))
    if (answer < 0 || !isOnTop()) return
    if (!answer) return void (await covered(() => view(id, wish)))
    ordering.settle(id)
    await order(wish)
  }

  const tellRefused = (refusal: OrderRefusal) => {
    if (filled.explain?.(refusal)) return
    filled.refused?.()
    void showRefusedOrder(refusal)
  }

  const order = async (wish: Wish): Promise<void> => {
    const ordered = await covered(() => orderNow(wish))
    if (!ordered || !isOnTop()) return
    if ('refused' in ordered) tellRefused(ordered.refused)
    else if ('exists' in ordered) await askAbout(ordered.exists, wish)
    else void showFaultOrSignIn('reason' in ordered ? ordered.reason : undefined)
  }
  const send = () => order(filled.wish())

  /** Set at the first tap on the button: from then on, faults are shown. */
  const tried = ref(false)
  const faults = computed(() => {
    const found = Object.entries<string | false | undefined>(tried.value ? filled.faults() : {})
    return Object.fromEntries(found.filter(([, fault]) => fault)) as Faults<Place>
  })

  /** Call this when the form's button is tapped. */
  const book = async () => {
    tried.value = true
    if (Object.keys(faults.value).length) return bringIntoView('.wrong, .gap')
    if (!filled.isPriced() || !isOnTop()) return
    filled.remember?.()
    await form.asMember(() => (filled.confirm ? filled.confirm() : send()))
  }
  return { faults, book, send }
}
