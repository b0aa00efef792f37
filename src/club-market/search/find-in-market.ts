import { pageOf } from '@/ui/list/paged-list'
import { askClubMarket } from '../service'

/** Brands, memberships and regions whose names match the keyword, in this order. */
export const findInMarket = async (keyword: string) => {
  const answer = await askClubMarket('M_KEYWORD_SEARCH', { keyword })
  return pageOf(answer, ({ data }) => [
    ...data.brand_list.map(({ brand_id: id, brand_name: name }) => ({
      name,
      icon: 'crown',
      where: '',
      place: { id, name, type: 'brand' as const },
    })),
    ...data.membership_list.map(({ id, card_name: name, keywords: where }) => ({
      name,
      icon: 'membership',
      where,
      place: { id, name, type: 'membership' as const },
    })),
    ...data.region_list.map(({ region_id: id, region_name: name, place: where }) => ({
      name,
      icon: 'pin',
      where,
      place: { id, name, type: 'region' as const },
    })),
  ])
}
