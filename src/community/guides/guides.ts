import { pageOf, usePagedList } from '@/ui/list/paged-list'
import { askGuides, type MapGuide } from './service'

type Filter = Omit<Parameters<typeof askGuides<'GETMapGuideList'>>[1], 'page_param'>

export const useGuides = (size: number, filter: Filter = {}) =>
  usePagedList<MapGuide>({
    load: async page =>
      pageOf(
        await askGuides('GETMapGuideList', { ...filter, page_param: { page_size: size, page_number: page } }),
        ({ data }) => data.list,
        // If the total can't be read, the list ends with an empty page.
        ({ data }) => page * size < (Number(data.total) || Infinity),
      ),
  })

const everything = 1000
/** Loads all matching guides at once. */
export const findGuides = (filter: Filter) =>
  askGuides('GETMapGuideList', { ...filter, page_param: { page_size: everything } })
