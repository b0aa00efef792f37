import { computed, ref } from 'vue'
import { $t } from '@/locales'
import { bringIntoView } from '@/phone/layout'
import { chooseFrom } from '@/phone/notices'
import { usePage } from '@/phone/pages'
import type { Money } from '@/service/money'
import { succeeded } from '@/service/requests'
import { showFaultOrSignIn } from '@/service/sign-in'
import { useSubmit } from '@/ui/submit'
import { useForgetEntries } from '../form/form-entries'
import { shownPrices } from '../shown-prices'
import { uninterrupted } from '../uninterrupted'
import { showLateSuccess } from './late-success'
import { createOrdering, type Made, type OrderForm, type Ordered, type OrderRefusal } from './ordering'
import { showRefusedOrder } from './refused-order'

/** The message for each field that is missing or wrong, by the field's place in the form. */
type Faults<Place extends string> = { [Name in Place]?: string }
/** The same as a form finds them: fields without a fault may be false. */
type Found<Place extends string> = { [Name in Place]?: string | false }

/** What the view of a form adds to its `OrderForm`. */
interface Filled<Wish, Place extends string> {
  faults(): Found<Place>
  /** Nothing is sent while the price is not known. */
  isPriced(): boolean
  wish(): Wish
  /** Stores the contact that the next form is filled with. */
  remember?(): void
  /** What is asked before the order is sent, such as a PIN. It calls `send` itself. */
  confirm?(): unknown
  /** After a refusal: the offer may have changed, so the form loads it again. */
  refused?(): unknown
  /** Explains refusals that only this form has, and returns true for those. */
  explain?(refusal: OrderRefusal): boolean
  /** Pays the new order on the form itself. Returns true if that has opened the next page. */
  pay?(id: string, wish: Wish): Promise<boolean>
  /** The sum on the form: the pay page points out if it has changed. */
  price?(): Money | undefined
  /** The order was made. */
  made?(): void
}

const texts = {
  booked: { late: 'hasBeenSubmitteds', maybe: 'maybeBookedAlready', view: 'viewOrder', another: 'bookAnother' },
  ordered: { late: 'orderSubmitted', maybe: 'maybeOrderedAlready', view: 'viewGoodsOrder', another: 'orderAnother' },
} as const

type MadeOrder = Extract<Made, { id: string }>

/** Opens the page that fits the order's state. If the order cannot be loaded now, that page loads it again. */
export const followOrder = async <Wish, What extends object, Order>(
  { order, next }: OrderForm<Wish, What, Order>,
  { id, paymentStatus: supposed = 'booked' }: MadeOrder,
) => {
  const answer = await order.load({ order_id: id, order_sn: id }).catch(() => undefined)
  const paymentStatus = answer && succeeded(answer) ? order.paymentStatus(answer.data) : supposed
  next[paymentStatus === 'cancelled' ? 'booked' : paymentStatus](id)
}

/** The order form of all that is sold: from the tap on its button to the page where the order goes on. */
export const useOrdering = <Wish, What extends object, Order, Place extends string>(
  form: OrderForm<Wish, What, Order>,
  filled: Filled<Wish, Place>,
) => {
  const { isOnTop } = usePage()
  const forgetTyped = useForgetEntries()
  const ordering = createOrdering(form)
  const text = texts[form.goods ? 'ordered' : 'booked']

  /** The order that this form has made, and its request: an unchanged form goes on with it. */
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
  /** The form takes no tap until the order's own page is there. */
  const covered = useSubmit((step: () => Promise<Ordered | undefined>) => uninterrupted(step()))

  /** A similar order exists: only the user knows whether it is the same one. */
  const askAbout = async (id: string, wish: Wish) => {
    const answer = await chooseFrom([$t(text.view), $t(text.another)], $t(text.maybe))
    if (answer < 0 || !isOnTop()) return
    if (!answer) return void (await covered(() => view(id, wish)))
    ordering.settle()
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

  /** Set at the first tap on the button. Faults are shown from then on. */
  const tried = ref(false)
  const faults = computed(() => {
    const found = Object.entries<string | false | undefined>(tried.value ? filled.faults() : {})
    return Object.fromEntries(found.filter(([, fault]) => fault)) as Faults<Place>
  })

  /** The tap on the form's button. */
  const book = async () => {
    tried.value = true
    if (Object.keys(faults.value).length) return bringIntoView('.wrong, .gap')
    if (!filled.isPriced() || !isOnTop()) return
    filled.remember?.()
    await form.asMember(() => (filled.confirm ? filled.confirm() : send()))
  }
  return { faults, book, send }
}
