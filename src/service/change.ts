import { $t, type TextKey } from '@/locales'
import { phrase } from '@/locales/phrase'
import { isOffline } from '@/phone/network'
import { askModal, showToast } from '@/phone/notices'
import { alivePages, showAgain, topPage } from '@/phone/pages'
import type { ChangingKey } from './endpoints'
import type { Id } from './id'
import { $md5 } from './identifiers'
import { inTurn } from './in-turn'
import {
  keysOf,
  lookUp,
  lostChanges,
  nameOf,
  settle,
  type About,
  type Found,
  type Lost,
  type Row,
} from './lost-changes'
import {
  noAnswer,
  type NoAnswerError,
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
import { withTimeout } from './with-timeout'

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

/** Milliseconds to wait for the latest entries before a change is sent without them. */
const longestLook = 10_000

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
    const loadKeys = () => withTimeout(keysOf(row, about), longestLook)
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

    /** Resolves to true if the next change can be sent after the last one, whose answer was lost. */
    const conclude = async (last: Lost, next: unknown, found: Found) => {
      const isEdited = JSON.stringify(last.fields) !== JSON.stringify(next)
      if (found.state === 'hidden')
        return (await askModal({ content: $t(isEdited ? 'earlierMayHaveArrived' : 'mayHaveArrived') })) || undefined
      if (found.state === 'arrived' || isEdited) lostChanges.set(name)
      if (found.state === 'missing') return true
      const isAnother = isEdited && typeof row === 'object' && 'latest' in row
      if (isAnother && (await askModal({ content: $t('earlierVersionArrived') }))) return true
      return { succeed: 1, entry: found.entry }
    }

    /** A success without the identifier that is needed, and a refusal to end what has ended, are looked up. */
    const complete = async (answer: Outcome & { id?: Id }, lost: Lost) => {
      if (typeof row === 'string') return answer
      const isOpen = succeeded(answer) ? 'wanted' in row && !answer.id : 'isDone' in row
      return (isOpen && (await find(lost))) || answer
    }

    /** Resolves to the answer, or after a lost one to what is found at the service. */
    const sendOrFind = async (fields: Fields, lost: Lost, isOver: () => boolean) => {
      const wasOffline = await isOffline()
      if (isOver()) return
      const earlier = lostChanges.get(name)
      lostChanges.set(name, lost)
      const answer = await send(fields)
      if (answer || isOver()) return answer
      lostChanges.set(name, wasOffline ? earlier : { ...lost, lostAt: Date.now() })
      return row === 'sets' ? send(fields) : find({ ...lost, fields })
    }

    /** Once `isOver`, nothing is sent, shown or stored, as it would be the next member's. */
    const make = async (fields: Fields, more: About, isOver: () => boolean): Promise<Outcome | undefined> => {
      const next = storable(row, fields)
      const last = lostChanges.get(name)
      if (last && row !== 'sets') {
        const found = await settle(row, last).catch((fault: NoAnswerError) => {
          noAnswer(fault)
          if (!isOver()) failed(fault.refusal)
        })
        const concluded = found && !isOver() ? await conclude(last, next, found) : undefined
        if (concluded !== true) return concluded
      }
      const earlier = lostChanges.get(name)
      // Again if it failed, as it does for guests who have signed in since.
      const known = (await before) ?? (await loadKeys())
      before = undefined
      const lost: Lost = { fields: next, about: { ...about, ...more }, before: known, sentAt: Date.now() }
      const answer = await sendOrFind(fields, lost, isOver)
      if (isOver()) return
      if (!answer) return failed()
      const mayBeDone = !!earlier || lostChanges.get(name)?.lostAt !== undefined
      lostChanges.set(name)
      const result = await complete(answer, { ...lost, fields })
      return succeeded(result) ? result : failed(mayBeDone ? withDoubt(result) : result, mayBeDone)
    }

    return async (fields: Fields, more: About = {}) => {
      const page = topPage.value
      const member = currentMember()
      // A copy, as the form may change meanwhile.
      const content = JSON.stringify(fields)
      const answer = await inTurn(name, content, () =>
        make(JSON.parse(content) as Fields, more, () => member !== currentMember()),
      )
      if (answer && page && !alivePages.value.includes(page)) {
        // The caller may have a text of its own.
        if (row !== 'sets') showToast($t('submitSuccess'))
        // What the user sees now may have loaded before the change. The caller goes first.
        setTimeout(showAgain)
      }
      return answer as Made<Body> | undefined
    }
  }
