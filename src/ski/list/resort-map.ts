import { mapsPages } from '@/maps/pages'
import { skiMarkList } from '@/maps/service'
import { openPage } from '@/phone/pages'
import { resortsPerPage, type ResortPlace } from '../service'
import type { useResortList } from './resort-list'

export const openResortMap = ({ id, type }: ResortPlace, found: ReturnType<typeof useResortList>) => {
  const { search, page, total, list } = found
  skiMarkList.set(list.rows)
  const { booking_date, sort_name, sort_order } = search.value
  openPage(mapsPages.skiMap, {
    booking_date,
    id,
    type,
    page_number: page.value,
    page_size: resortsPerPage,
    sort_name,
    sort_order,
    total: total.value,
  })
}
