import { pageOf, usePagedList } from '@/ui/list/paged-list'
import { askCommunity, type MapGuide } from '../service'

type Filter = Omit<Parameters<typeof askCommunity<'GETMapGuideList'>>[1], 'page_param'>

/** Guides page by page; the service says how many there are in all. */
export const useGuides = (size: number, filter: Filter = {}) =>
  usePagedList<MapGuide>({
    load: async page =>
      pageOf(
        await askCommunity('GETMapGuideList', { ...filter, page_param: { page_size: size, page_number: page } }),
        ({ data }) => data.list,
        // Where the number cannot be read, the list ends with an empty page.
        ({ data }) => page * size < (Number(data.total) || Infinity),
      ),
  })

const everything = 1000
/** All at once, for a search. */
export const findGuides = (filter: Filter) =>
  askCommunity('GETMapGuideList', { ...filter, page_param: { page_size: everything } })
