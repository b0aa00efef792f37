import { $t } from '@/locales'
import { labelled, phrase } from '@/locales/phrase'
import { twoDigits } from '@/service/time-text'
import type { PackageHead } from '../package/package-head'
import type { Trip } from './service'

const factOf = (label: string, text: string) => (text ? [labelled(label, text)] : [])

export const headOf = (trip: Trip): PackageHead => ({
  title: trip.title,
  subtitle: trip.vice_title,
  pictures: trip.img_slide_s,
  facts: [...factOf($t('SourceProducts'), trip.agent_name), ...factOf($t('productNumber'), trip.product_number)],
  views: trip.browse_num,
  from: trip.play_ball_price,
  share: {
    shareTitle: trip.share_info.title,
    shareUrl: trip.share_info.url,
    shareContent: trip.share_info.content,
    shareImage: trip.share_info.image,
  },
})

export const programmeOf = ({ trip_info }: Trip) =>
  trip_info.map(({ days, trip_info: text }, index) => ({ name: $t('tripDay', twoDigits(days ?? index + 1)), text }))

/** Empty lines are left out. */
export const overviewOf = ({ days, brief, item_info, hotel_info, trips_list }: Trip) =>
  [
    {
      icon: 'calendar' as const,
      lines: [[Number(days) ? phrase(Number(days), $t('day', days)) : '', brief].filter(Boolean).join(' · ')],
    },
    { icon: 'check' as const, lines: [item_info.map(({ item_name }) => item_name).join(' · ')] },
    { icon: 'hotel' as const, lines: hotel_info.map(({ hotel_name }) => hotel_name) },
    {
      icon: 'map' as const,
      lines: trips_list.map(({ trips_name }, index) => [`D${index + 1}`, trips_name].filter(Boolean).join(' ')),
    },
  ].filter(({ lines }) => lines.some(Boolean))
