import { $t } from '@/locales'
import { chooseFrom, showToast } from '@/phone/notices'
import { usePage } from '@/phone/pages'
import { succeeded } from '@/service/requests'
import { useSubmit } from '@/ui/submit'
import { underWay } from '../under-way'
import { tellLate } from './late-news'
import { createOrdering, type OrderForm, type OrderRefusal } from './ordering'

interface Hooks<Wish> {
  /** The service takes no such order, and says why. */
  refused: (refusal: OrderRefusal) => unknown
  /** For orders that the form can pay itself. True where that has led on. */
  pay?: (id: string, wish: Wish) => Promise<boolean>
  /** There is an order. */
  made?: () => void
}

const texts = {
  booked: { late: 'hasBeenSubmitteds', maybe: 'maybeBookedAlready', view: 'viewOrder', another: 'bookAnother' },
  ordered: { late: 'orderSubmitted', maybe: 'maybeOrderedAlready', view: 'viewGoodsOrder', another: 'orderAnother' },
} as const

/** The order's own record says what comes next. Where it cannot be had now, the page that follows goes on asking. */
export const followOrder = async <Wish, What extends object, Order>(
  { order, next }: OrderForm<Wish, What, Order>,
  id: string,
) => {
  const answer = await order.load({ order_id: id, order_sn: id }).catch(() => undefined)
  const standing = answer && succeeded(answer) ? order.standing(answer.data) : 'booked'
  next[standing === 'cancelled' ? 'booked' : standing](id)
}

/** From the tap on an order form's button to the page where the order goes on. */
export const useOrdering = <Wish, What extends object, Order>(
  form: OrderForm<Wish, What, Order>,
  hooks: Hooks<Wish>,
) => {
  const { isOnTop } = usePage()
  const ordering = createOrdering(form)
  const text = texts[form.goods ? 'ordered' : 'booked']

  /** What this form has made, and from what: while nothing is changed in it, it goes on with that order. */
  let kept: { id: string; wish: string } | undefined

  const follow = async (id: string, wish: Wish) => {
    kept = { id, wish: JSON.stringify(wish) }
    hooks.made?.()
    if (!(await hooks.pay?.(id, wish))) await followOrder(form, id)
  }

  /** Gives what the person has to hear of. */
  const send = useSubmit((wish: Wish) =>
    underWay(
      (async () => {
        const ordered = await ordering.order(wish)
        const isKept = 'exists' in ordered && ordered.exists === kept?.id && kept.wish === JSON.stringify(wish)
        const id = isKept ? ordered.exists : 'id' in ordered ? ordered.id : undefined
        if (id === undefined) return ordered
        if (isOnTop()) return void (await follow(id, wish))
        ordering.unseen(wish)
        tellLate(text.late)
      })(),
    ),
  )

  /** An order that may be this one, or the one before it: the person knows which. */
  const ask = async (id: string, wish: Wish) => {
    const answer = await chooseFrom([$t(text.view), $t(text.another)], $t(text.maybe))
    if (answer < 0 || !isOnTop()) return
    ordering.settle()
    if (answer) await order(wish)
    else await followOrder(form, id)
  }

  const order = async (wish: Wish): Promise<void> => {
    const ordered = await send(wish)
    if (!ordered || !isOnTop()) return
    if ('refused' in ordered) hooks.refused(ordered.refused)
    else if ('exists' in ordered) await ask(ordered.exists, wish)
    else showToast($t('noNetwork'))
  }
  return order
}
