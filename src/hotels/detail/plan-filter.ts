/*
 * Narrows a hotel's plans by meal, bed and cancellation. `planChoices` lists what can be chosen,
 * `toggled` turns a choice into the next filter, and `filterPlans` applies that filter to copies
 * of the rooms, so the full list survives for the next choice.
 */
import type { TextKey } from '@/locales'
import { is } from '@/service/flags'
import type { RoomPlan, RoomType } from '../hotel'

/** At most one value of each kind. */
export interface PlanFilter {
  meal?: 'with' | 'without'
  bed?: 'DOUBLE' | 'TWIN' | 'OTHER'
  cancel?: 'free'
}
type Kind = keyof PlanFilter

interface Choice {
  kind: Kind
  value: string
  label: TextKey
}

/**
 * The values must be spelled as in `PlanFilter`. They are typed as plain strings here, so the
 * compiler won't report a difference.
 */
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

/** Choosing the same value again clears it. */
export const toggled = (filter: PlanFilter, { kind, value }: Pick<Choice, 'kind' | 'value'>): PlanFilter => ({
  ...filter,
  [kind]: filter[kind] === value ? undefined : value,
})

/**
 * A missing flag and a zero both mean no meal; any other value counts as one.
 */
const hasMeal = ({ is_offer_meal: meal }: RoomPlan) => Boolean(meal) && !is(meal, 0)
/**
 * Unknown and missing categories become OTHER, so every plan can be found under one of the three
 * beds.
 */
const bedOf = ({ room_bed_category: bed }: RoomPlan) => (bed === 'DOUBLE' || bed === 'TWIN' ? bed : 'OTHER')

/**
 * A kind that isn't chosen lets all plans pass; the chosen ones must all match. With free
 * cancellation and a meal, a plan that offers only one of them is dropped.
 */
const matches = (plan: RoomPlan, { meal, bed, cancel }: PlanFilter) =>
  (!meal || hasMeal(plan) === (meal === 'with')) &&
  (!bed || bedOf(plan) === bed) &&
  (!cancel || is(plan.is_able_to_cancel, 1))

/** Rooms without a matching plan are left out. */
export const filterPlans = (rooms: RoomType[], filter: PlanFilter) =>
  rooms
    .map(room => ({ ...room, plan_list: room.plan_list.filter(plan => matches(plan, filter)) }))
    .filter(({ plan_list }) => plan_list.length)
