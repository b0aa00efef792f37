import { computed, ref } from 'vue'
import { languageCode } from '@/locales/languages'
import { pageOf, usePagedList } from '@/ui/list/paged-list'
import { useRecord } from '@/ui/list/record'
import { askGolf } from '../service'

const photosPerPage = 10

/** The course's own pictures, those of its holes, and players' photos. */
export const useAlbum = ({ id, course_index_id }: { id: string; course_index_id: string }) => {
  const fields = { course_id: id, course_index_id, language_type: languageCode() }
  const official = useRecord(() => askGolf('GETOFFICIALIMAGES', fields))
  const holes = useRecord(() => askGolf('GETBALLPATHIMAGES', fields))

  const total = ref(0)
  const photos = usePagedList({
    load: async page => {
      const answer = await askGolf('GETCOMMENTIMAGESNEW', { ...fields, page, nums: photosPerPage })
      total.value = Number(answer.data?.total ?? total.value)
      return pageOf(
        answer,
        ({ data }) => data.list,
        () => page * photosPerPage < total.value,
      )
    },
  })
  const reload = () => Promise.all([official.load(), holes.load(), photos.reload()])
  return { official, holes: computed(() => holes.record ?? []), photos, total, reload }
}
