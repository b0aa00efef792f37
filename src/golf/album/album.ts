import { computed, ref } from 'vue'
import { languageCode } from '@/locales/languages'
import { pageOf, usePagedList } from '@/ui/list/paged-list'
import { useRecord } from '@/ui/list/record'
import { askGolf } from '../service'

const photosAPage = 10
const way = { method: 'GET' }

/** The course's own pictures, those of its holes, and the players' photos, which come page by page. */
export const useAlbum = ({ id, course_index_id }: { id: string; course_index_id: string }) => {
  const about = { course_id: id, course_index_id, language_type: languageCode() }
  const official = useRecord(() => askGolf('GETOFFICIALIMAGES', about, way))
  const holes = useRecord(() => askGolf('GETBALLPATHIMAGES', about, way))

  const total = ref(0)
  const photos = usePagedList({
    load: async page => {
      const answer = await askGolf('GETCOMMENTIMAGESNEW', { ...about, page, nums: photosAPage }, way)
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
