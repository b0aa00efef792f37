import { isRecord } from '@/service/shapes'
import { addDays, dayText, readDay, today } from '@/service/days'

type Row = Record<string, unknown>

const isEmpty = (value: unknown) =>
  value === '' || value === null || value === undefined || (Array.isArray(value) && !value.length)

/** Of such a row nothing is told but itself: no lists, and nothing that it refers to. */
const alone = (row: unknown) =>
  isRecord(row)
    ? Object.fromEntries(
        Object.entries(row).map(([name, value], place) => [
          name,
          Array.isArray(value) || (place > 0 && name.endsWith('_id')) ? null : value,
        ]),
      )
    : row

const isAmount = (name: string) =>
  /price|amount|money|balance|paid|deposit|fee/.test(name) && !/_id$|_type$|_str$/.test(name)
export const withMarks = (amount: number) => amount.toLocaleString('en-US', { minimumFractionDigits: 2 })

let day = 0
const months = ['Jan', 'Feb', 'Mar', 'Apr', 'May', 'Jun', 'Jul', 'Aug', 'Sep', 'Oct', 'Nov', 'Dec']
/** A day without its year comes in one form or another. */
const inSomeForm = (monthAndDay: string) => {
  const inYear = (year: number) => readDay(`${year}-${monthAndDay}`)
  const year = today().getFullYear()
  const found = [inYear(year), inYear(year + 1)].find(one => one && one >= addDays(today(), -30))
  if (!found) return monthAndDay
  const [month, date] = [found.getMonth(), found.getDate()]
  return [monthAndDay, `${month + 1}月${date}日`, `${months[month]} ${date}`, dayText(found)][day++ % 4]
}

/** Numbers as texts, amounts with marks for thousands, and days in any form. */
export const inTexts = (value: unknown, name = ''): unknown => {
  if (Array.isArray(value)) return value.map(row => inTexts(row, name))
  if (isRecord(value))
    // What is listed by number is of the list's own kind.
    return Object.fromEntries(
      Object.entries(value).map(([key, inner]) => [key, inTexts(inner, /^\d+$/.test(key) ? name : key)]),
    )
  if (isAmount(name) && Number(value) >= 1000) return withMarks(Number(value))
  if (typeof value === 'string' && /^\d\d-\d\d$/.test(value)) return inSomeForm(value)
  return typeof value === 'number' ? String(value) : value
}

const halfPaid = (order: Row): Row => {
  const due = Number(order.due_amount)
  return due && Number(order.total_amount) === due ? { ...order, due_amount: due / 2, paid_amount: due / 2 } : order
}
/** With orders that are paid in part. They are only there to be seen: the cashier knows of no such payments. */
export const paidInPart = (answer: unknown): unknown =>
  JSON.parse(JSON.stringify(answer), (_, value: unknown) => (isRecord(value) ? halfPaid(value) : value))

const withLess = (value: unknown): unknown => {
  if (Array.isArray(value)) return value.map((row, place) => withLess(place % 2 ? alone(row) : row))
  if (!isRecord(value)) return value
  return Object.fromEntries(
    Object.entries(value).flatMap(([name, inner]) => (isEmpty(inner) ? [] : [[name, withLess(inner)]])),
  )
}

/**
 * What a page must cope with: all in texts, no field for what is empty, and every second row of a list without its lists and
 * without what it refers to.
 */
export const poorer = (answer: unknown) => inTexts(withLess(answer))

let count = 0
/** Every second answer is overtaken by the next. */
export const poorDelay = () => (count++ % 2 ? 0 : 700)
