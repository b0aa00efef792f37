/*
 * Checks a recorded request against the contract and words the differences as one message. The
 * request's fields are first flattened to bracketed names without indexes, so that nested data can
 * be compared with the flat field names of the contract. Each valid form of the command then
 * yields its own list of differences, in method, body, header and fields, and the shortest list
 * becomes the message. An empty list means that the request fits, and gives no message.
 */
import { isRecord } from '@/service/shapes'
import type { Recorded } from '../switches'
import type { CommandKey } from '../which-command'
import { commandFor } from './index'
import { withoutIndexes, type ValidRequest } from './read'

/**
 * After flattening, the name is the whole bracketed path and the value is a leaf or an empty list
 * or record.
 */
type Field = [name: string, value: unknown]

/** Flattens nested fields as in a form: page[number]. */
const spelledOut = ([name, value]: Field): Field[] => {
  // A leaf has no entries, and neither has an empty list or record. Both fall through to the
  // branch that returns the field itself, so `goods: []` still counts as a sent `goods` instead of
  // vanishing.
  const inner = isRecord(value) || Array.isArray(value) ? Object.entries(value) : []
  // The path grows with each level: `goods: [{ id: 7 }]` becomes `goods[0]` with a record, and
  // then `goods[0][id]` with 7.
  return inner.length ? inner.flatMap(([key, one]) => spelledOut([`${name}[${key}]`, one])) : [[name, value]]
}

/**
 * Allowed values are compared as text, so 1 and "1" both fit `1`. For `#` the empty string is
 * ruled out first, because Number('') is 0 and would pass as a number.
 */
const isOneOf = (value: unknown, values: string[]) =>
  values.some(wanted => (wanted === '#' ? value !== '' && !Number.isNaN(Number(value)) : String(value) === wanted))

/** Added to all requests by the app. */
const added = ['token', 'language', 'currency_type']

/**
 * Reads only the `content-type` key in lower case, and tells the three kinds of body apart by
 * parts of its value.
 */
const bodyOf = ({ header, method }: Pick<Recorded, 'method' | 'header'>) => {
  // Without a content type, a request that isn't GET ends up as `files`.
  const type = header['content-type'] ?? ''
  // GET counts as `form` whatever its content type, because its fields are plain names and values
  // too; a contract line with GET has to carry the same body to match.
  return method === 'GET' || type.includes('urlencoded') ? 'form' : type.includes('json') ? 'json' : 'files'
}

/** How a request is sent: its method, its body, and whether it has the mini program's header. */
export const wayOf = (
  request: Pick<Recorded, 'method' | 'header'>,
): Pick<ValidRequest, 'method' | 'body' | 'small'> => ({
  method: request.method === 'GET' ? 'GET' : 'POST',
  body: bodyOf(request),
  small: /WxSmallApp/.test(request.header.useragent ?? ''),
})

/**
 * Returns one phrase for each difference from a single valid form, so the length of the list also
 * measures how far the request is from it.
 */
const misfits = ({ method, body, small, fields }: ValidRequest, request: Recorded, sent: Field[]) => {
  const way = wayOf(request)
  // The added bracket makes `page` cover `page[number]` but not `page_size`. A contract can thus
  // name a nested field by its root alone.
  const covers = (wanted: string, name: string) => name === wanted || name.startsWith(wanted + '[')
  // One contract name can match many sent fields, such as all entries of a list, so the values
  // come back as a list.
  const valuesOf = (wanted: string) => sent.filter(([name]) => covers(wanted, name)).map(([, value]) => value)
  // The names in `added` are excused only from the check for unlisted fields. The check of the
  // contract's own fields still sees them, which is how `currency_type!` can forbid a field that
  // is otherwise tolerated.
  return [
    ...(method === way.method && body === way.body ? [] : [`must be sent as ${method} ${body}`]),
    ...(small === way.small ? [] : [`must${small ? '' : ' not'} have the header of the mini program`]),
    ...sent
      .filter(([name]) => !added.includes(name) && !fields.some(field => covers(field.name, name)))
      .map(([name]) => `must not have ${name}`),
    ...fields.flatMap(({ name, optional, never, values }) => {
      const found = valuesOf(name)
      // A forbidden field is settled here, before the check for missing ones, since its absence is
      // what the contract wants.
      if (never) return found.length ? [`must not have ${name}`] : []
      // Presence is judged by name, so a field sent with an empty value isn't missing.
      if (!found.length) return optional ? [] : [`must have ${name}`]
      // Every value found has to be allowed: with `=1|2`, a list holding 1 and 3 is a misfit. A
      // field without listed values accepts anything.
      return values && !found.every(value => isOneOf(value, values)) ? [`must have ${name}=${values.join('|')}`] : []
    }),
  ]
}

/** Compares a request with the most similar valid one, and returns the differences. */
export const misfitOf = (key: CommandKey, request: Recorded) => {
  // Flattening comes before the indexes are removed, because it is what puts them into the names.
  // Rows of a list may then share a name, which is why this stays a list of pairs and not a
  // record.
  const sent = Object.entries(request.fields)
    .flatMap(spelledOut)
    .map(([name, value]): Field => [withoutIndexes(name), value])
  // A command that the contract doesn't know gives no forms here, and so gets the fallback phrase
  // below.
  const all = (commandFor(key)?.requests ?? []).map(valid => misfits(valid, request, sent))
  // The sort is stable, so of two equally near forms the one written first in the contract is
  // reported.
  const nearest = all.sort((one, other) => one.length - other.length)[0] ?? ['is not in the contract']
  return nearest.length ? `${key} ${nearest.join(', ')}` : undefined
}
