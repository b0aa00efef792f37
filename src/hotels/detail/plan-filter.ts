import type { TextKey } from '@/locales'
import { is } from '@/service/flags'
import type { RoomPlan, RoomType } from '../hotel'

/** What plans are narrowed by. Of each kind one value can be wished, or none. */
export interface PlanWishes {
  meal?: 'with' | 'without'
  bed?: 'DOUBLE' | 'TWIN' | 'OTHER'
  cancel?: 'free'
}
type Kind = keyof PlanWishes

interface Choice {
  kind: Kind
  value: string
  label: TextKey
}

export const planChoices: { title: TextKey; choices: Choice[] }[] = [
  {
    title: 'meals',
    choices: [
      { kind: 'meal', value: 'with', label: 'WithMeal' },
      { kind: 'meal', value: 'without', label: 'ExcludingMeals' },
    ],
  },
  { title: 'ServiceOptimization', choices: [{ kind: 'cancel', value: 'free', label: 'FreeCancellation' }] },
  {
    title: 'BedType',
    choices: [
      { kind: 'bed', value: 'DOUBLE', label: 'bigBed' },
      { kind: 'bed', value: 'TWIN', label: 'DoubleBed' },
      { kind: 'bed', value: 'OTHER', label: 'otherA' },
    ],
  },
]

/** A second tap takes the wish back. */
export const toggled = (wishes: PlanWishes, { kind, value }: Pick<Choice, 'kind' | 'value'>): PlanWishes => ({
  ...wishes,
  [kind]: wishes[kind] === value ? undefined : value,
})

const hasMeal = ({ is_offer_meal: meal }: RoomPlan) => Boolean(meal) && !is(meal, 0)
const bedOf = ({ room_bed_category: bed }: RoomPlan) => (bed === 'DOUBLE' || bed === 'TWIN' ? bed : 'OTHER')

const fits = (plan: RoomPlan, { meal, bed, cancel }: PlanWishes) =>
  (!meal || hasMeal(plan) === (meal === 'with')) &&
  (!bed || bedOf(plan) === bed) &&
  (!cancel || is(plan.is_able_to_cancel, 1))

/** Rooms with the plans that fit. Those without any are left out. */
export const narrowed = (rooms: RoomType[], wishes: PlanWishes) =>
  rooms
    .map(room => ({ ...room, plan_list: room.plan_list.filter(plan => fits(plan, wishes)) }))
    .filter(({ plan_list }) => plan_list.length)
