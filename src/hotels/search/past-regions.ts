import { stored } from '@/phone/storage'

/** Newest first. */
export const pastRegions = stored<{ region_name: string }[]>('hotelHistoryRegions', 'personal', [{ region_name: '' }])
const maxRegions = 3

export const rememberRegion = (region_name: string) => {
  const others = (pastRegions.get() || []).filter(past => past.region_name !== region_name)
  pastRegions.set([{ region_name }, ...others].slice(0, maxRegions))
}
