/*
 * Turns a request into one record of fields, whether it was sent as a query, a form, a multipart
 * form or JSON. `readRequest` first gets the body as text, with uploaded files replaced by their
 * addresses, and then merges its fields with those of the query. Bracketed names become nested
 * records and lists on the way.
 */
import type { Context } from 'hono'
import { keepFile } from './uploads/kept-files'

/** The service can't store characters above U+FFFF. */
export const withoutEmoji = (text: string) => text.replace(/[\u{10000}-\u{10FFFF}]/gu, '')

/**
 * Used for the top level of JSON bodies only, so that 5 arrives as "5", as it would from a form.
 * Nested values keep their types.
 */
const asText = (value: unknown) => (typeof value === 'number' || typeof value === 'boolean' ? String(value) : value)

/** Turns records with the keys 0, 1, 2… into lists. */
const withLists = (value: unknown): unknown => {
  if (typeof value !== 'object' || value === null) return value
  const entries = Object.entries(value).map(([key, inner]) => [key, withLists(inner)] as const)
  // The keys 0 and 1 make a list, but a lone key 1 leaves a record. An empty record becomes an
  // empty list.
  return entries.every(([key], position) => key === String(position))
    ? entries.map(([, inner]) => inner)
    : Object.fromEntries(entries)
}

/** Parses PHP's form fields for lists and records: player_list[0][play_time]. */
const nest = (flat: [string, string][]) => {
  const fields: Record<string, unknown> = {}
  for (const [name, value] of flat) {
    // `player_list[0][play_time]` gives `player_list`, `0` and `play_time`: the first is the
    // field, the others lead inwards.
    const [first = '', ...inner] = name.replaceAll(']', '').split('[')
    let record = fields
    let key = first
    for (const next of inner) {
      record = record[key] = (record[key] ?? {}) as Record<string, unknown>
      // Empty brackets append: the second `ids[]` finds one key in the record and gets the key 1.
      key = next || String(Object.keys(record).length)
    }
    record[key] = withoutEmoji(value)
  }
  // Converts the values one by one, so the outermost record stays a record even without fields.
  return Object.fromEntries(Object.entries(fields).map(([name, value]) => [name, withLists(value)]))
}

const formType = 'application/x-www-form-urlencoded'

/** Stores the files of a multipart form, and puts their addresses into the form's fields. */
const readBody = async ({ req }: Context) => {
  const type = req.header('content-type') ?? ''
  if (!type.startsWith('multipart/')) return { type, body: await req.text() }
  const kept = [...(await req.formData())].map(([name, value]) =>
    typeof value === 'string' ? [name, value] : [name, keepFile(value, new URL(req.url).origin).url],
  )
  // The new type must go with the new body, as `readFields` chooses its parser by it.
  return { type: formType, body: new URLSearchParams(kept).toString() }
}

const readFields = (url: URL, type: string, body: string): Record<string, unknown> => {
  const query = [...url.searchParams].filter(([name]) => name !== 'cmd' && name !== 'act')
  if (type.startsWith(formType)) return nest([...query, ...new URLSearchParams(body)])
  const sent = body ? (JSON.parse(withoutEmoji(body)) as Record<string, unknown>) : {}
  // A field of the body replaces a query field of the same name.
  return { ...nest(query), ...Object.fromEntries(Object.entries(sent).map(([name, value]) => [name, asText(value)])) }
}

/** The request with its fields parsed for the commands. */
export const readRequest = async (context: Context) => {
  const url = new URL(context.req.url)
  const { type, body } = await readBody(context)
  return { url, method: context.req.method, body, fields: readFields(url, type, body) }
}
