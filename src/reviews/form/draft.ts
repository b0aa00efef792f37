/*
 * Holds what the user enters in a review form and turns it into the draft to send. The form's
 * settings decide how an overall score spreads to the aspects and how media ids are written.
 * `draft` copies the scores, so later taps don't change a draft already taken.
 */
import { computed, reactive, ref } from 'vue'
import type { Attachments } from '@/ui/media/attachments'
import type { Draft, ReviewForm } from './forms'

/** The state of the review form. */
export const useDraft = (
  { overall, aspects, copies, typed, photosAsText }: ReviewForm,
  attachments: Attachments,
  order_id = '',
) => {
  const scores = reactive(Object.fromEntries([overall, ...aspects].map(({ field }) => [field, 0])))
  const text = ref('')
  const companion = ref(1)
  const anonymous = ref<boolean>()
  const hasTyped = ref(!typed)
  let rated = false

  const rate = (field: string, stars: number) => {
    scores[field] = stars
    if (field !== overall.field) return
    // Rating 4 and then 2 leaves the aspects at 4 with 'first'; with 'each' they end at 2, even
    // those scored by hand in between.
    if (!rated || copies === 'each') aspects.forEach(aspect => (scores[aspect.field] = stars))
    rated = true
  }

  const draft = (): Draft => ({
    text: text.value,
    companion: companion.value,
    scores: { ...scores },
    is_anonymous: anonymous.value === undefined ? 0 : anonymous.value ? '1' : '0',
    media_list: photosAsText
      ? [...attachments.idsOf('image').map(String), ...attachments.idsOf('video')]
      : attachments.ids(),
    order_id,
  })

  return reactive({
    scores,
    text: computed({
      get: () => text.value,
      set: written => {
        text.value = written
        hasTyped.value = true
      },
    }),
    companion,
    anonymous,
    hasTyped,
    rate,
    draft,
  })
}
