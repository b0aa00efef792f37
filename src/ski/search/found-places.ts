/*
 * Puts the regions and resorts of one keyword answer into a single page of rows. Resorts get the
 * type 'skiing', which resortSearch later tests to decide which id to send.
 */
import { languageCode } from '@/locales/languages'
import { regionRow } from '@/pickers/places/found-place'
import { pageOf } from '@/ui/list/paged-list'
import { askSki } from '../service'

/** Regions, then ski resorts, whose names contain the keyword. */
export const findSkiPlaces = async (keyword: string) => {
  const answer = await askSki('SKIING_KEYWORD_SEARCH', { language: languageCode(), keyword })
  return pageOf(answer, ({ data }) => [
    ...data.region_list.map(regionRow),
    ...data.skiing_list.map(({ skiing_id: id, skiing_name: name }) => ({
      name,
      icon: 'ski',
      place: { id, name, type: 'skiing' as const },
    })),
  ])
}
