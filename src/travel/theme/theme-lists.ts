import { computed, shallowRef } from 'vue'
import { succeeded } from '@/service/requests'
import { pageOf, usePagedList } from '@/ui/list/paged-list'
import { askTravelSearch, type Related } from '../search/service'
import { withEnd } from '../service'
import { relatedKinds, type RelatedKind } from './related'

type ThemeAnswer = Awaited<ReturnType<typeof askTravelSearch<'GETBANNERRELATIONLISTV2'>>>['data']

/** The items related to a theme, with a list for each kind. The theme itself comes with the responses. */
export const useTheme = (trip_banner_id: string) => {
  const about = shallowRef<Pick<ThemeAnswer, 'header' | 'share'>>({})

  const listOf = ({ code: relation_type, page_size, isSale }: RelatedKind) =>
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
          () => !isSale,
        )
      },
    })

  const lists = relatedKinds.map(kind => ({ kind, section: `list${kind.code}`, list: listOf(kind) }))
  const shown = computed(() => lists.filter(({ list }) => list.status === 'full' || list.status === 'failed'))
  return { about, lists, shown }
}
