import type { Offered } from '@/booking/offers/offered'
import { period } from '@/booking/order/order-card'
import { openCourse } from '@/golf/pages'
import { $t } from '@/locales'
import { labelled } from '@/locales/phrase'
import { openPage } from '@/phone/pages'
import { dayText, today } from '@/service/days'
import { skiPages } from '@/ski/pages'
import type { PackageHead } from '../package/package-head'
import { askCombo, type Combo, type Related } from './service'

/** The response has no status: it succeeded if it contains a combo. */
export const loadCombo = async (combo_id: string) => {
  const answer = await askCombo('COMBO_DETAIL', { combo_id })
  return { ...answer, succeed: answer.data?.combo_name ? 1 : 0 }
}

/** Reads a time in the device's time zone; undefined for an unreadable text. */
export const readTime = (text: string) => new Date(text?.replaceAll('-', '/')).getTime() || undefined

export const headOf = (combo: Combo): PackageHead => ({
  title: combo.combo_name,
  subtitle: combo.combo_vice_title,
  pictures: combo.title_img ? [combo.title_img] : [],
  facts: combo.combo_no ? [labelled($t('productNumber'), combo.combo_no)] : [],
  share: {
    shareTitle: combo.combo_name,
    shareUrl: combo.share_url,
    shareContent: combo.combo_vice_title,
    shareImage: combo.title_img,
  },
})

const withoutSeconds = (text: string) => text?.replace(/(\d\d:\d\d):\d\d$/, '$1')

export const timesOf = ({ start_time, end_time, start_vaild_time, end_vaild_time }: Combo) => [
  { label: $t('forTheTime'), text: withoutSeconds(start_time) },
  { label: $t('byTheTime'), text: withoutSeconds(end_time) },
  { label: $t('useTime'), text: period(start_vaild_time, end_vaild_time) },
]

/** Other types have no page. */
const openRelated = ({ type, id }: Related) => {
  const day = dayText(today())
  if (type === 'golf') openCourse(id)
  if (type === 'skiing') openPage(skiPages.resortDetail, { skiing_id: id, booking_date: day })
}

export const relatedOffers = ({ relation_list }: Combo): Offered[] =>
  relation_list.map(place => ({
    key: `${place.type} ${place.id}`,
    picture: place.image,
    title: place.name,
    subtitle: place.name_en === place.name ? undefined : place.name_en,
    code: '',
    score: String(place.score ?? ''),
    stars: Number(place.evaluate_star) || undefined,
    open: () => openRelated(place),
  }))
