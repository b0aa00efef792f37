import { openPage, page } from './pages'
import { stored } from './storage'

/** Type tests: the opener of a picker must receive its choice. */
const country = page<{ language?: string }, { code: string }>('country')
const day = page<{ from?: string }, string>('day', { stores: stored<string>('day', 'kept', '') })

openPage(country, {}, ({ code }) => code.trim())
openPage(day)
openPage(day, { from: '2027-1-5' }, chosen => chosen.trim())

// @ts-expect-error There is no such field.
openPage(country, {}, ({ cdoe }) => cdoe)
// @ts-expect-error The code is a text.
openPage(country, {}, ({ code }: { code: number }) => code)
// @ts-expect-error The country is neither received nor stored.
openPage(country)
// @ts-expect-error The stored key holds another type.
page<{ from?: string }, number>('day', { stores: stored<string>('day', 'kept', '') })
