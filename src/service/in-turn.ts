import { listen } from '@/phone/events'
import { noAnswer } from './requests'

const underWay = new Map<string, { content: string; made: Promise<unknown> }>()
listen('sessionEnded', () => underWay.clear())

/** While one with this name is under way, the same content isn't sent again, and any other waits for it. */
export const inTurn = async <T>(name: string, content: string, make: () => Promise<T>) => {
  const last = underWay.get(name)
  const isSame = last?.content === content
  const made = isSame ? (last.made as Promise<T>) : Promise.resolve(last?.made.catch(noAnswer)).then(make)
  underWay.set(name, { content, made })
  return made.finally(() => underWay.get(name)?.made === made && underWay.delete(name))
}
