import { onScopeDispose, reactive, ref, type Ref } from 'vue'
import type { Bot } from './bots'
import { askBot, conversationOf, type ChatMessage } from './service'

/** A conversation with a bot. Only one request runs at a time, and answers to cancelled ones are ignored. */
export const useChat = (bot: () => Bot, conversation = '') => {
  const messages = ref([]) as Ref<ChatMessage[]>
  const state = ref<'ready' | 'waiting' | 'failed'>('ready')
  /** A conversation from the history keeps its id. */
  const isOld = conversation !== ''
  let pending: AbortController | undefined
  let retry = () => {}

  const stop = () => {
    pending?.abort()
    pending = undefined
    state.value = 'ready'
  }

  const attempt = async <Answer>(
    request: (signal: AbortSignal) => Promise<Answer>,
    take: (answer: Answer) => unknown,
  ) => {
    pending?.abort()
    const mine = (pending = new AbortController())
    retry = () => void attempt(request, take)
    state.value = 'waiting'
    const answer = await request(mine.signal).catch(() => undefined)
    if (mine !== pending) return
    pending = undefined
    state.value = answer ? 'ready' : 'failed'
    if (answer) take(answer)
  }

  const ask = (query: string) =>
    attempt(
      signal => askBot(bot(), query, conversation, signal),
      answer => {
        if (!isOld) conversation = answer.conversation || conversation
        if (answer.text) messages.value.push({ by: 'bot', text: answer.text, fresh: true })
      },
    )
  const send = (text: string) => {
    messages.value.push({ by: 'me', text })
    return ask(text)
  }
  const loadHistory = () =>
    attempt(
      () => conversationOf(bot(), conversation),
      earlier => messages.value.unshift(...earlier),
    )
  /** Starts a new conversation. */
  const reset = () => {
    stop()
    messages.value = []
    conversation = ''
  }
  onScopeDispose(stop, true)
  return reactive({ messages, state, ask, send, loadHistory, retry: () => retry(), stop, reset })
}

export type Chat = ReturnType<typeof useChat>
