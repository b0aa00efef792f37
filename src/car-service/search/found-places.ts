import { languageCode } from '@/locales/languages'
import { regionRow } from '@/pickers/places/found-place'
import { pageOf } from '@/ui/list/paged-list'
import { askCarService } from '../service'

/** Regions, then routes, whose names contain the keyword. */
export const findRoutes = async (keyword: string) => {
  const answer = await askCarService('CAR_KEYWORD_SEARCH', { language: languageCode(), keyword })
  return pageOf(answer, ({ data }) => [
    ...data.place_list.map(regionRow),
    ...data.route_list.map(({ route_id: id, route_name: name }) => ({
      name,
      icon: 'transfer',
      place: { id, name, type: 'route' as const },
    })),
  ])
}
