import { $t, type TextKey } from '@/locales'
import { phrase } from '@/locales/phrase'
import { isOffline } from '@/phone/network'
import { askModal } from '@/phone/notices'
import { alivePages, showAgain, topPage } from '@/phone/pages'
import type { ChangingKey } from './endpoints'
import type { Id } from './id'
import { $md5 } from './identifiers'
import { keysOf, lookUp, lostChanges, nameOf, settle, type About, type Lost, type Row } from './lost-changes'
import {
  noAnswer,
  reasonOf,
  requireServiceAnswer,
  sendCommand,
  succeeded,
  type Answer,
  type AnswerTo,
  type Commands,
  type Outcome,
  type Sends,
} from './requests'
import { currentMember, isSessionOver } from './session'
import { showAnswerFault } from './sign-in'

/** With the entry that was added, if it had to be looked up. */
type Made<Body> = Body & { entry?: unknown }
type Rows<C> = { [Key in keyof C & ChangingKey]: Row<Sends<C, Key>> }

/** A refusal after a lost answer can mean that the change was made already. */
const withDoubt = (answer: Outcome): Outcome => {
  const reason = reasonOf(answer)
  return isSessionOver(reason) ? answer : { ...answer, reason: phrase(reason, $t('mayBeDoneAlready')) }
}

const isEmpty = (data: unknown) => !data || (typeof data === 'object' && !Object.keys(data).length)

/** What is stored of the fields, to look the change up and to notice if the user has edited it. */
const storable = <Fields>(row: Row<Fields>, fields: Fields) => {
  if (row === 'sets') return undefined
  return typeof row === 'object' && 'secret' in row ? $md5(JSON.stringify(fields)) : fields
}

/** Changes without an answer yet. The same one isn't sent again, and the next one of its kind waits for it. */
const underWay = new Map<string, { content: string; made: Promise<Outcome | undefined> }>()

/**
 * Creates the function that makes a domain's changes, so that each arrives once although answers get lost. `rows` say how a
 * lost one is looked up. Call it when the form opens, as it reads the latest entries: `const add = changeFriends('CREATE_FRIEND')`.
 * Then `await add(fields)` resolves with the answer of a success. Otherwise it has shown the reason: `shown`
 * is the text for refusals without one, or a function that shows it. `mayBeDone` says that the reason ends with this doubt.
 */
export const createChange =
  <C extends Commands>(rows: Rows<C>) =>
  <Key extends keyof C & ChangingKey>(
    key: Key,
    about: About = {},
    shown: TextKey | ((answer?: Outcome & Partial<AnswerTo<C, Key>>, mayBeDone?: boolean) => unknown) = 'systemError',
  ) => {
    type Fields = Sends<C, Key>
    type Body = AnswerTo<C, Key>
    const row = rows[key] as Row<Fields>
    const name = nameOf(key, about)
    const loadKeys = () => keysOf(row, about).catch(noAnswer)
    let before = lostChanges.get(name) ? undefined : loadKeys()

    const failed = (answer?: Outcome, mayBeDone?: boolean) =>
      void (typeof shown === 'string'
        ? showAnswerFault(answer, $t(shown))
        : shown(answer as Outcome & Partial<Body>, mayBeDone))
    const isNothing = ({ data }: Partial<Answer>) => typeof row === 'object' && 'returnsDeleted' in row && isEmpty(data)
    const send = (fields: Fields) =>
      sendCommand<Outcome>(key, fields as object)
        .then(answer => (isNothing(requireServiceAnswer(answer)) ? { ...answer, succeed: 0 } : answer))
        .catch(noAnswer)
    const find = async (lost: Lost) => {
      const found = await lookUp(row, lost).catch(noAnswer)
      return found?.state === 'arrived' ? { succeed: 1, entry: found.entry } : undefined
    }

    /** Resolves to true if the next change can be sent. */
    const settleLost = async (lost: Lost, next: unknown) => {
      const found = await settle(row, lost).catch(noAnswer)
      if (!found) return failed()
      if (found.state === 'missing') return true
      if (found.state === 'hidden') return (await askModal({ content: $t('mayHaveArrived') })) || undefined
      lostChanges.set(name)
      const isEdited = JSON.stringify(lost.fields) !== JSON.stringify(next)
      if (isEdited && (await askModal({ content: $t('earlierVersionArrived') }))) return true
      return { succeed: 1, entry: found.entry }
    }

    /** Resolves to the answer, or after a lost one to what is found at the service. */
    const sendOrFind = async (fields: Fields, lost: Lost, earlier?: Lost) => {
      const member = currentMember()
      const wasOffline = await isOffline()
      lostChanges.set(name, lost)
      const answer = await send(fields)
      if (answer || member !== currentMember()) return answer
      lostChanges.set(name, wasOffline ? earlier : { ...lost, lostAt: Date.now() })
      return row === 'sets' ? send(fields) : find({ ...lost, fields })
    }

    /** A success without the identifier that is needed, and a refusal to end what has ended, are looked up. */
    const complete = async (answer: Outcome & { id?: Id }, lost: Lost) => {
      if (typeof row === 'string') return answer
      const isOpen = succeeded(answer) ? 'wanted' in row && !answer.id : 'isDone' in row
      return (isOpen && (await find(lost))) || answer
    }

    const make = async (fields: Fields, more: About): Promise<Outcome | undefined> => {
      const member = currentMember()
      const next = storable(row, fields)
      const earlier = lostChanges.get(name)
      const settled = !earlier || row === 'sets' || (await settleLost(earlier, next))
      if (settled !== true) return settled
      // Again if it failed, as it does for guests who have signed in since.
      const known = (await before) ?? (await loadKeys())
      before = undefined
      const lost: Lost = { fields: next, about: { ...about, ...more }, before: known, sentAt: Date.now() }
      // Nothing is sent, shown or stored for the next member.
      if (member !== currentMember()) return
      const answer = await sendOrFind(fields, lost, earlier)
      if (member !== currentMember()) return
      if (!answer) return failed()
      const mayBeDone = !!earlier || lostChanges.get(name)?.lostAt !== undefined
      lostChanges.set(name)
      const result = await complete(answer, { ...lost, fields })
      return succeeded(result) ? result : failed(mayBeDone ? withDoubt(result) : result, mayBeDone)
    }

    return async (fields: Fields, more: About = {}) => {
      const page = topPage.value
      const content = JSON.stringify(fields)
      const last = underWay.get(name)
      const isSame = last?.content === content
      const made = isSame ? last.made : Promise.resolve(last?.made.catch(noAnswer)).then(() => make(fields, more))
      underWay.set(name, { content, made })
      const answer = await made.finally(() => underWay.get(name)?.made === made && underWay.delete(name))
      // The user has closed the page: what they see now may have loaded before the change. The caller goes first.
      if (answer && page && !alivePages.value.includes(page)) setTimeout(showAgain)
      return answer as Made<Body> | undefined
    }
  }
