import { noAnswer, succeeded } from '@/service/requests'
import { askDrivers, type Driver } from './service'

const plain = (value: unknown) =>
  String(value ?? '')
    .trim()
    .toLowerCase()

/**
 * Adds a driver, or changes one that has an `id`. Without an answer it may have come about all the same: the book tells,
 * for nobody can be taken out of it again.
 */
export const saveDriver = async ({ id, ...fields }: Driver) => {
  const sent = id === '' ? askDrivers('CREATEDRIVER', fields) : askDrivers('UPDATEDRIVER', { ...fields, id })
  const answer = await sent.catch(noAnswer)
  if (answer) return answer
  const book = await askDrivers('DRIVERLIST', {}).catch(noAnswer)
  const isThere = (known: Driver) =>
    (id === '' || plain(id) === plain(known.id)) &&
    Object.entries(fields).every(([name, value]) => plain(value) === plain(known[name as keyof Driver]))
  return book && succeeded(book) && book.data.some(isThere) ? book : undefined
}
