/*
 * Orders plans and value cards for a member. Each order goes through `keepPurchase` with a `more`
 * callback, which starts the plan or card by writing its state to both `finance` and `user`. These
 * two copies have to agree.
 */
import { addDays, dayText, readDay, today } from '@/service/days'
import { hundredths } from '@/service/money'
import { keepPurchase } from '../booking/purchase'
import type { Member } from '../members'
import { cards, rules, years, type SoldCard, type SoldPlan } from './products'

/**
 * A year is 365 days, so a period that contains a leap day ends one calendar day early.
 */
const inYears = (from: Date, count: number) => addDays(from, count * 365)

/** A renewal extends the plan from its expiry date. */
const startPlan = ({ finance, user }: Member, plan: SoldPlan, real_name: string) => {
  const { qlm_entitlement_card: held } = finance
  // Counts from today if another plan is held or the expiry date can't be read.
  const from = (held.plan_id === plan.id && readDay(held.expire_date)) || today()
  const record = {
    card_status: '1',
    plan_id: plan.id,
    plan_name: plan.name,
    plan_intro: plan.intro[0],
    plan_rule: rules.plan[0],
    expire_date: dayText(inYears(from, years.plan)),
  }
  // The spread keeps the held card's other fields. `user` gets the record without the holder's
  // name and the player limit.
  finance.qlm_entitlement_card = { ...held, ...record, real_name, max_player: plan.players }
  user.qlm_entitlement_card = record
}

export const orderPlan = (member: Member, plan: SoldPlan, holder: string) =>
  keepPurchase(
    member,
    plan.price,
    {
      money: [],
      // The old expiry date is read when this callback runs, whereas the renewal price is settled
      // at the time of ordering.
      more: () => startPlan(member, plan, holder),
      renewal: member.finance.qlm_entitlement_card.plan_id === plan.id ? plan.renewal : undefined,
    },
    { name: () => plan.name },
  )

const startCard = ({ finance, user }: Member, { name }: SoldCard) => {
  user.qmx_status = '1'
  // Changes the existing object, so fields not named here, such as the balance, stay. The end time
  // is in seconds, not milliseconds.
  Object.assign(finance.qlm, {
    qmx_status: '1',
    qlm_card_type_name: name,
    qlm_end_valid_time: inYears(today(), years.card).getTime() / 1000,
    qlm_max_num: 4,
  })
}

export const orderValueCard = (member: Member, card: SoldCard, more?: Parameters<typeof keepPurchase>[4]) =>
  keepPurchase(
    member,
    card.value,
    { money: [{ from: 'card', yuan: hundredths(card.value) }], more: () => startCard(member, card) },
    { name: () => card.name },
    more,
  )

/** The order of the card that the sample member holds. */
export const makeCardSample = (member: Member) => {
  // The member's card name has to match one in `cards`, as the order takes its value from there.
  const card = cards.find(({ name }) => name === member.finance.qlm.qlm_card_type_name)!
  const paid = [{ from: 'outside' as const, yuan: hundredths(card.value) }]
  orderValueCard(member, card, { made: Date.now() - 100 * 24 * 3600_000, stage: 'done', paid })
}
