import { computed, reactive } from 'vue'
import { $t } from '@/locales'
import type { Flag } from '@/service/flags'
import type { CardOffer, SellOptions } from '../service'

/** A single-choice question of the form. */
export interface Question {
  /** The name of the answer's field in the request. */
  field: 'brand_id' | 'card_type' | 'from' | `dynamic[${string}]`
  label: string
  answers: { id: Flag; text: string }[]
}

const named = (options: SellOptions['from']) => options.map(({ id, name }) => ({ id, text: name }))

/** The questions that the service sends, then those that are the same for every card. */
export const questionsOf = ({ dynamic, brand_list, card_type, from }: SellOptions): Question[] => [
  ...dynamic.map(({ id, type_name, values }) => ({
    field: `dynamic[${id}]` as const,
    label: type_name,
    answers: values.map(value => ({ id: value.id, text: value.type_name })),
  })),
  { field: 'brand_id', label: $t('MEMBERSHIP_BRAND'), answers: named(brand_list) },
  { field: 'card_type', label: $t('OLD_AND_NEW'), answers: named(card_type) },
  { field: 'from', label: $t('MEMBERSHIP_SOURCE'), answers: named(from) },
]

/** The state of the form for selling a card. */
export const useCardOffer = (questions: () => Question[]) => {
  const chosen = reactive<Partial<Record<Question['field'], Flag>>>({})
  const answerTo = ({ field, answers }: Question) => answers.find(({ id }) => id === chosen[field])
  const complete = computed(() => questions().every(question => answerTo(question)))
  const offer = (media_list: Flag[], remarks: string) =>
    ({
      ...chosen,
      agree: '1',
      content: '',
      is_anonymous: '',
      order_from: '',
      media_list,
      remarks,
    }) as CardOffer
  return { chosen, answerTo, complete, offer }
}
