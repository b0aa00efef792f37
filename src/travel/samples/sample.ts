import { period } from '@/booking/order/order-card'
import { $t } from '@/locales'
import { addDays, dayText, today } from '@/service/days'

/** A made-up holiday, for pages that nothing leads to yet. */
export const sampleHoliday = () => ({
  title: $t('TravelOnHoliday'),
  price: 1280,
  usable: { label: $t('useTime'), text: period(dayText(today()), dayText(addDays(today(), 90))) },
})
