import { ref, shallowRef } from 'vue'
import { languageCode } from '@/locales/languages'
import { succeeded, type Answer } from '@/service/requests'
import { usePagedList } from '@/ui/list/paged-list'
import { askGolf, type Hole, type OfficialPictures, type PlayerPhoto } from '../service'

const photosAPage = 10
const way = { method: 'GET' }

/** These answers need not say that they succeeded: what they bring counts. */
const brings = (answer: Answer) => succeeded(answer) || Object.keys(answer.data ?? {}).length > 0

/** The course's own pictures, those of its holes, and the players' photos, which come page by page. */
export const useAlbum = ({ id, course_index_id }: { id: string; course_index_id: string }) => {
  const about = { course_id: id, course_index_id, language_type: languageCode() }

  const official = usePagedList<OfficialPictures>({
    load: async () => {
      const answer = await askGolf('GETOFFICIALIMAGES', about, way)
      return brings(answer) ? { rows: [answer.data], more: false } : { refused: answer.reason ?? '' }
    },
  })

  const holes = shallowRef<Hole[]>([])
  const askHoles = () =>
    askGolf('GETBALLPATHIMAGES', about, way).then(
      answer => {
        if (brings(answer)) holes.value = answer.data
      },
      () => {},
    )
  void askHoles()

  const total = ref(0)
  const photos = usePagedList<PlayerPhoto>({
    load: async page => {
      const answer = await askGolf('GETCOMMENTIMAGESNEW', { ...about, page, nums: photosAPage }, way)
      if (!brings(answer)) return { refused: answer.reason ?? '' }
      total.value = Number(answer.data.total)
      return { rows: answer.data.list, more: page * photosAPage < total.value }
    },
  })
  const reload = () => Promise.all([official.reload(), askHoles(), photos.reload()])
  return { official, holes, photos, total, reload }
}
