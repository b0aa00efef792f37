import { send } from '@/phone/http'
import { stored } from '@/phone/storage'
import { userInfo } from '@/service/session'
import { settings } from '@/service/settings'
import { isRecord } from '@/service/shapes'
import type { Bot } from './bots'

/** The outside service that the assistant lives at. It knows neither the session nor who the member is. */

interface Chunk {
  content: string
}
interface ChatAnswer {
  conversation: string
  /** The last one is the whole answer. */
  chunks: Chunk[]
}
export interface Conversation {
  id: number | string
  user_id: string
  /** In Unix seconds. */
  update_time: number
  messages: { query: string; chunks?: Chunk[] }[]
}

/** Two blanks, as that service wants it. */
const header = ({ key }: Bot) => ({ 'content-type': 'application/json', Authorization: `Bearer  ${key}` })

const ownName = stored<string>('_assistant_user', 'personal', '')
const makeName = () => {
  ownName.set(crypto.randomUUID())
  return ownName.get()
}
/** By this the service tells members apart. Nobody can guess it, and it names nobody. */
export const chatName = ({ guest = settings.assistant.anonymous }: Bot) => {
  const member = userInfo.get()
  if (!member) return guest
  return member.member_key || ownName.get() || makeName()
}

const lastOf = (chunks?: Chunk[] | null) => chunks?.at(-1)?.content ?? ''

/** Fails where nothing comes, or something else than an answer. */
export const askBot = async (bot: Bot, query: string, conversation: string, signal: AbortSignal) => {
  const { statusCode, data } = await send({
    url: `${settings.assistant.host}/api/chat`,
    header: header(bot),
    data: { query, conversation, stream: false, user: chatName(bot) },
    signal,
  })
  const answer = data as Partial<ChatAnswer> | undefined
  if (statusCode !== 200 || typeof answer !== 'object') throw new Error('The assistant does not answer')
  return { conversation: answer.conversation ?? '', text: lastOf(answer.chunks) }
}

const readConversations = async (bot: Bot, asked: object) => {
  const url = `${settings.assistant.host}/api/chat/conversation`
  const { statusCode, data } = await send({ url, method: 'GET', header: header(bot), data: { ...asked } })
  if (statusCode !== 200) throw new Error('The assistant does not answer')
  const found = [data].flat().filter(isRecord) as unknown as Conversation[]
  return found.map(one => ({ ...one, messages: [one.messages].flat().filter(isRecord) }))
}
/** Guests share one name, so they have none. */
export const pastConversations = async (bot: Bot) =>
  userInfo.get() ? readConversations(bot, { user: chatName(bot) }) : []

/** What somebody said, or the bot. A greeting is asked for with a blank, which nobody typed. */
export interface Said {
  by: 'me' | 'bot'
  text: string
  /** It came while somebody was there. */
  fresh?: true
}
export const saidIn = ({ messages }: Conversation): Said[] =>
  messages.flatMap(({ query, chunks }): Said[] => [
    ...(query === ' ' ? [] : [{ by: 'me', text: query } as const]),
    ...(lastOf(chunks) ? [{ by: 'bot', text: lastOf(chunks) } as const] : []),
  ])

export const conversationOf = async (bot: Bot, id: string) => {
  const found = await readConversations(bot, { offset: Number(id), user: settings.assistant.historyUser })
  return found.filter(one => String(one.id) === id).flatMap(saidIn)
}
