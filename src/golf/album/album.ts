import { computed, ref } from 'vue'
import { languageCode } from '@/locales/languages'
import type { Answer } from '@/service/requests'
import { pageOf, usePagedList } from '@/ui/list/paged-list'
import { useRecord } from '@/ui/list/record'
import { askGolf } from '../service'

const photosAPage = 10
const way = { method: 'GET' }

/** These answers need not say that they succeeded: what they bring counts. */
const whatCame = <Data>(answer: Answer<Data>) => ({
  ...answer,
  succeed: Object.keys(answer.data ?? {}).length ? 1 : 0,
  empty: undefined,
})

/** The course's own pictures, those of its holes, and the players' photos, which come page by page. */
export const useAlbum = ({ id, course_index_id }: { id: string; course_index_id: string }) => {
  const about = { course_id: id, course_index_id, language_type: languageCode() }
  const official = useRecord(async () => whatCame(await askGolf('GETOFFICIALIMAGES', about, way)))
  const holes = useRecord(async () => whatCame(await askGolf('GETBALLPATHIMAGES', about, way)))

  const total = ref(0)
  const photos = usePagedList({
    load: async page => {
      const answer = whatCame(await askGolf('GETCOMMENTIMAGESNEW', { ...about, page, nums: photosAPage }, way))
      total.value = Number(answer.data?.total ?? total.value)
      return pageOf(
        answer,
        ({ data }) => data.list,
        () => page * photosAPage < total.value,
      )
    },
  })
  const reload = () => Promise.all([official.load(), holes.load(), photos.reload()])
  return { official, holes: computed(() => holes.record ?? []), photos, total, reload }
}
