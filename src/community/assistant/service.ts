import { send } from '@/phone/http'
import { stored } from '@/phone/storage'
import { sameId } from '@/service/id'
import { userInfo } from '@/service/session'
import { settings } from '@/service/settings'
import { isRecord } from '@/service/shapes'
import type { Bot } from './bots'

/** The outside service that runs the assistant. It gets neither the session nor the member's identity. */

interface Chunk {
  content: string
}
interface ChatAnswer {
  conversation: string
  /** The last one is the complete answer. */
  chunks: Chunk[]
}
export interface Conversation {
  id: number | string
  user_id: string
  /** In Unix seconds. */
  update_time: number
  messages: { query: string; chunks?: Chunk[] }[]
}

/** That service expects two spaces. */
const header = ({ key }: Bot) => ({ 'content-type': 'application/json', Authorization: `Bearer  ${key}` })

const storedId = stored<string>('_assistant_user', 'personal', '')
const createId = () => {
  storedId.set(crypto.randomUUID())
  return storedId.get()
}
/** The user id for that service: anonymous, and impossible to guess. */
const chatUser = ({ guest = settings.assistant.anonymous }: Bot) => {
  const member = userInfo.get()
  if (!member) return guest
  return member.member_key || storedId.get() || createId()
}

const lastOf = (chunks?: Chunk[] | null) => chunks?.at(-1)?.content ?? ''

/** Throws if there is no valid answer. */
export const askBot = async (bot: Bot, query: string, conversation: string, signal: AbortSignal) => {
  const { statusCode, data } = await send({
    url: `${settings.assistant.host}/api/chat`,
    header: header(bot),
    data: { query, conversation, stream: false, user: chatUser(bot) },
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
/** Empty for guests, since they all share one user id. */
export const pastConversations = async (bot: Bot) =>
  userInfo.get() ? readConversations(bot, { user: chatUser(bot) }) : []

export interface ChatMessage {
  by: 'me' | 'bot'
  text: string
  /** Received now, not loaded from the history. */
  fresh?: true
}
/** Leaves out the space that requests the greeting, since the user didn't type it. */
const messagesIn = ({ messages }: Conversation): ChatMessage[] =>
  messages.flatMap(({ query, chunks }): ChatMessage[] => [
    ...(query === ' ' ? [] : [{ by: 'me', text: query } as const]),
    ...(lastOf(chunks) ? [{ by: 'bot', text: lastOf(chunks) } as const] : []),
  ])

export const conversationOf = async (bot: Bot, id: string) => {
  const found = await readConversations(bot, { offset: Number(id), user: settings.assistant.historyUser })
  return found.filter(one => sameId(one.id, id)).flatMap(messagesIn)
}
