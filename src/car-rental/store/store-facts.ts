import { $t } from '@/locales'
import type { Amount } from '@/service/money'
import { succeeded, type Outcome } from '@/service/requests'
import { askChina, type ChineseStore } from '../china/service'
import type { InternationalStore, StorePair } from '../international/service'
import type { PlaceEnd } from '../places/rental-place'
import { readJson } from '@/service/read-json'

/** A store as its page shows it, without empty lines. */
export interface StoreFacts {
  longitude?: Amount
  latitude?: Amount
  lines: { label: string; texts: string[] }[]
}
type BothStores = Partial<Record<PlaceEnd, StoreFacts>>

type Line = [label: string, ...texts: (string | undefined)[]]

const facts = (store: { lng?: Amount; lat?: Amount }, lines: Line[]): StoreFacts => ({
  longitude: store.lng,
  latitude: store.lat,
  lines: lines
    .map(([label, ...texts]) => ({ label, texts: texts.flatMap(text => text || []) }))
    .filter(({ texts }) => texts.length),
})

const international = (store?: InternationalStore) =>
  store &&
  facts(store, [
    [$t('CARRENTAL_CARDETAIL_TAB2'), store.name],
    [$t('address'), store.address],
    [$t('CARRENTAL_CARDETAIL_TAB2_OPENTIME'), store.open_time],
  ])

const chinese = (store?: ChineseStore) =>
  store &&
  facts(store, [
    [$t('storePhone'), ...store.phone],
    [$t('storePosition'), store.position],
    [$t('CARRENTAL_CARDETAIL_TAB2'), store.cnName],
    [$t('address'), store.address],
    [$t('CARRENTAL_CARDETAIL_TAB2_OPENTIME'), store.openTime],
    ...store.guideSupplier.map(({ title, content }): Line => [title, content]),
  ])

type Query = Partial<Record<string, string>>

/** The international channel passes the stores in the query, the Chinese one requests them. */
export const loadStores = async (query: Query): Promise<Outcome & { data?: BothStores }> => {
  if (!query.clid) {
    const { pickup, dropoff } = readJson<StorePair>(query.location_info)
    return { succeed: 1, data: { pickUp: international(pickup), dropOff: international(dropoff) } }
  }
  const { clid, id = '', bid = '' } = query
  const { data, ...answer } = await askChina('ZUCHESTOREINFO', { clid, id, bid })
  if (!succeeded(answer)) return answer
  const { pickup, dropoff } = data.locationInfo
  return { ...answer, data: { pickUp: chinese(pickup), dropOff: chinese(dropoff) } }
}
