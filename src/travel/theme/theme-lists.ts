import { computed, shallowRef } from 'vue'
import { succeeded } from '@/service/requests'
import { pageOf, usePagedList } from '@/ui/list/paged-list'
import { askTravelSearch, type Related } from '../search/service'
import { withEnd } from '../service'
import { relatedKinds, type RelatedKind } from './related'

type Gathered = Awaited<ReturnType<typeof askTravelSearch<'GETBANNERRELATIONLISTV2'>>>['data']

/** Everything that goes with a theme, each kind in a list of its own. What the theme is about comes with the first. */
export const useTheme = (trip_banner_id: string) => {
  const about = shallowRef<Pick<Gathered, 'header' | 'share'>>({})

  const listOf = ({ code: relation_type, page_size }: RelatedKind) =>
    usePagedList<Related & { ends?: number }>({
      load: async page => {
        const answer = await askTravelSearch('GETBANNERRELATIONLISTV2', {
          relation_type,
          trip_banner_id,
          page,
          page_size,
        })
        const { header, share } = answer.data ?? {}
        if (succeeded(answer) && header && (header.trip_banner_title || header.img.length))
          about.value = { header, share }
        return pageOf(
          answer,
          ({ data }) => data.list.map(withEnd),
          () => relation_type !== 2,
        )
      },
    })

  const lists = relatedKinds.map(kind => ({ kind, section: `list${kind.code}`, list: listOf(kind) }))
  const shown = computed(() => lists.filter(({ list }) => list.face === 'full' || list.face === 'failed'))
  return { about, lists, shown }
}
