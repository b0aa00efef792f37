import { languageCode } from '@/locales/languages'
import { regionRow } from '@/pickers/places/found-place'
import { succeeded } from '@/service/requests'
import { askCarService } from '../service'

/** Regions, then routes, by part of their names. */
export const findRoutes = async (keyword: string) => {
  const answer = await askCarService('CAR_KEYWORD_SEARCH', { language: languageCode(), keyword })
  if (!succeeded(answer)) return { refused: answer.reason ?? '' }
  const { place_list, route_list } = answer.data
  const routes = route_list.map(({ route_id: id, route_name: name }) => ({
    name,
    icon: 'transfer',
    place: { id, name, type: 'route' as const },
  }))
  return { rows: [...place_list.map(regionRow), ...routes], more: false }
}
