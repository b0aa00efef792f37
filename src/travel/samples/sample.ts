import { period } from '@/booking/order/order-card'
import { $t } from '@/locales'
import { addDays, dayText, today } from '@/service/days'

/** Example data for the preview pages, which nothing links to yet. */
export const sampleHoliday = () => ({
  title: $t('TravelOnHoliday'),
  price: 1280,
  usable: { label: $t('useTime'), text: period(dayText(today()), dayText(addDays(today(), 90))) },
})
