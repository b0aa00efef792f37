import { isRecord } from '@/service/shapes'
import { addDays, dayText, readDay, today } from '@/service/days'

type Row = Record<string, unknown>

const isEmpty = (value: unknown) =>
  value === '' || value === null || value === undefined || (Array.isArray(value) && !value.length)

/** Removes lists and references to other records from a row. */
const withoutReferences = (row: unknown) =>
  isRecord(row)
    ? Object.fromEntries(
        Object.entries(row).map(([name, value], place) => [
          name,
          Array.isArray(value) || (place > 0 && name.endsWith('_id')) ? null : value,
        ]),
      )
    : row

const isAmount = (name: string) =>
  /price|amount|money|points|balance|paid|deposit|fee/.test(name) && !/_id$|_type$|_str$/.test(name)
export const withThousands = (amount: number) => amount.toLocaleString('en-US', { minimumFractionDigits: 2 })

let day = 0
const months = ['Jan', 'Feb', 'Mar', 'Apr', 'May', 'Jun', 'Jul', 'Aug', 'Sep', 'Oct', 'Nov', 'Dec']
/** Writes a day without its year in varying formats. */
const inSomeForm = (monthAndDay: string) => {
  const inYear = (year: number) => readDay(`${year}-${monthAndDay}`)
  const year = today().getFullYear()
  const found = [inYear(year), inYear(year + 1)].find(one => one && one >= addDays(today(), -30))
  if (!found) return monthAndDay
  const [month, date] = [found.getMonth(), found.getDate()]
  return [monthAndDay, `${month + 1}月${date}日`, `${months[month]} ${date}`, dayText(found)][day++ % 4]
}

/** Numbers as strings, amounts with thousands separators, and days in varying formats. */
export const asStrings = (value: unknown, name = ''): unknown => {
  if (Array.isArray(value)) return value.map(row => asStrings(row, name))
  if (isRecord(value))
    // Numeric keys are positions in a list: its name says what the values are.
    return Object.fromEntries(
      Object.entries(value).map(([key, inner]) => [key, asStrings(inner, /^\d+$/.test(key) ? name : key)]),
    )
  if (isAmount(name) && Number(value) >= 1000) return withThousands(Number(value))
  if (typeof value === 'string' && /^\d\d-\d\d$/.test(value)) return inSomeForm(value)
  return typeof value === 'number' ? String(value) : value
}

const halfPaid = (order: Row): Row => {
  const due = Number(order.due_amount)
  return due && Number(order.total_amount) === due ? { ...order, due_amount: due / 2, paid_amount: due / 2 } : order
}
/** Makes orders look half paid. For display only, as the sandbox has no such payments. */
export const paidInPart = (answer: unknown): unknown =>
  JSON.parse(JSON.stringify(answer), (_, value: unknown) => (isRecord(value) ? halfPaid(value) : value))

const withLess = (value: unknown): unknown => {
  if (Array.isArray(value)) return value.map((row, place) => withLess(place % 2 ? withoutReferences(row) : row))
  if (!isRecord(value)) return value
  return Object.fromEntries(
    Object.entries(value).flatMap(([name, inner]) => (isEmpty(inner) ? [] : [[name, withLess(inner)]])),
  )
}

/** The poorest answers that pages must handle: strings only, no empty fields, and every second row without references. */
export const poorer = (answer: unknown) => asStrings(withLess(answer))

let count = 0
/** Delays every second answer, so that the next one overtakes it. */
export const poorDelay = () => (count++ % 2 ? 0 : 700)
