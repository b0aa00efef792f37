import { languageCode } from '@/locales/languages'
import { regionRow } from '@/pickers/places/found-place'
import { succeeded } from '@/service/requests'
import { askSki } from '../service'

/** Regions, then ski resorts, by part of their names. */
export const findSkiPlaces = async (keyword: string) => {
  const answer = await askSki('SKIING_KEYWORD_SEARCH', { language: languageCode(), keyword }, { method: 'GET' })
  if (!succeeded(answer)) return { refused: answer.reason ?? '' }
  const { region_list, skiing_list } = answer.data
  const resorts = skiing_list.map(({ skiing_id: id, skiing_name: name }) => ({
    name,
    icon: 'ski',
    place: { id, name, type: 'skiing' as const },
  }))
  return { rows: [...region_list.map(regionRow), ...resorts], more: false }
}
