/*
 * Turns a flash sale into the record for its combo page, in the language of `say`. The minimum
 * quantity and the period of use are exported because orders follow the same rules. Sale times are
 * worked out from the current time at each request.
 */
import { addDays, dayText, today } from '@/service/days'
import { timeText } from '@/service/time-text'
import type { Combo, Related } from '@/travel/combo/service'
import type { Course } from '../../golf/courses'
import { coverOf } from '../../golf/pictures'
import { pictureAddress } from '../../pictures/address'
import type { Say, Words } from '../../words'
import { secondsLeft, type FlashSale } from '../catalogue'
import { nights, rounds, rules } from './texts'

/** Some combos are only sold in pairs. */
export const minQuantity = ({ id }: FlashSale) => (id % 4 === 3 ? 2 : 1)

const halfAYear = 182
/** The period in which a combo bought today can be used. */
export const usableDays = () => ({ begins: addDays(today(), 1), ends: addDays(today(), halfAYear) })

const clock = (moment: number) => timeText(new Date(moment), 'YYYY-MM-DD HH:mm:ss')

/**
 * The English name is only added for other languages, as `name` already has it in English.
 */
const related = (course: Course, say: Say): Related => ({
  id: course.id,
  type: 'golf',
  image: coverOf(course),
  evaluate_star: Math.round(course.score),
  score: course.score,
  name: say(course.name),
  ...(say.language !== '4' && { name_en: course.name[0] }),
})

/**
 * Gives nothing for 0, so that the list has no line about zero rounds or nights.
 */
const counted = (words: Words, count: number, say: Say) =>
  count ? `<li>${say(words).replace('~', String(count))}</li>` : ''

/**
 * A course can occur several times in a sale, once per round. The count of rounds includes
 * repeats, while the introductions and related items show each course once.
 */
export const comboRecord = (sale: FlashSale, say: Say): Combo => {
  // The start is counted back from this: a 24-hour sale with 6 hours left began 18 hours ago.
  const ends = Date.now() + secondsLeft(sale) * 1000
  const usable = usableDays()
  const picture = pictureAddress(sale.picture)
  // Empty without rounds and nights; the detail then shows the subtitle.
  const parts = counted(rounds, sale.courses.length, say) + counted(nights, sale.nights, say)
  return {
    wxa_id: sale.id,
    combo_no: `FS${String(sale.id).padStart(6, '0')}`,
    combo_name: say(sale.name),
    combo_vice_title: say(sale.subtitle),
    title_img: picture,
    special_price: sale.price,
    min_quantity: minQuantity(sale),
    start_time: clock(ends - sale.hours * 3600_000),
    end_time: clock(ends),
    start_vaild_time: dayText(usable.begins),
    end_vaild_time: dayText(usable.ends),
    combo_detail: `<ul>${parts || `<li>${say(sale.subtitle)}</li>`}</ul><img src="${picture}" style="width:1200px" alt="">`,
    act_rule: say(rules),
    course_intr: [...new Set(sale.courses)]
      .map(course => `<p><b>${say(course.name)}</b></p><img src="${coverOf(course)}" alt="">`)
      .join(''),
    relation_list: [...new Set(sale.courses)].map(course => related(course, say)),
    share_url: `/vantoro_wap/combo/${sale.id}`,
  }
}
