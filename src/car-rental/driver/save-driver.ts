import { sameId } from '@/service/id'
import { noAnswer, succeeded } from '@/service/requests'
import { askDrivers, type Driver } from './service'

const normalized = (value: unknown) =>
  String(value ?? '')
    .trim()
    .toLowerCase()

/**
 * Adds a driver, or updates one that has an `id`. After a lost answer, the list of drivers shows whether it was saved:
 * a retry would add the driver twice, and drivers can't be deleted.
 */
export const saveDriver = async ({ id, ...fields }: Driver) => {
  const sent = id === '' ? askDrivers('CREATEDRIVER', fields) : askDrivers('UPDATEDRIVER', { ...fields, id })
  const answer = await sent.catch(noAnswer)
  if (answer) return answer
  const list = await askDrivers('DRIVERLIST', {}).catch(noAnswer)
  const isSaved = (known: Driver) =>
    (id === '' || sameId(id, known.id)) &&
    Object.entries(fields).every(([name, value]) => normalized(value) === normalized(known[name as keyof Driver]))
  return list && succeeded(list) && list.data.some(isSaved) ? list : undefined
}
