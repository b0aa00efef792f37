import { onScopeDispose, reactive, ref, type Ref } from 'vue'
import type { Bot } from './bots'
import { askBot, conversationOf, type Said } from './service'

/** One conversation with a bot. One question is open at a time; what was given up adds nothing. */
export const useChat = (bot: () => Bot, conversation = '') => {
  const said = ref([]) as Ref<Said[]>
  const state = ref<'ready' | 'waiting' | 'failed'>('ready')
  /** A conversation that was opened again keeps its identifier. */
  const isOld = conversation !== ''
  let pending: AbortController | undefined
  let again = () => {}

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
    again = () => void attempt(request, take)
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
        if (answer.text) said.value.push({ by: 'bot', text: answer.text, fresh: true })
      },
    )
  const say = (text: string) => {
    said.value.push({ by: 'me', text })
    return ask(text)
  }
  /** Brings back what was said earlier. */
  const recall = () =>
    attempt(
      () => conversationOf(bot(), conversation),
      earlier => said.value.unshift(...earlier),
    )
  /** Nothing of what was said goes on. */
  const renew = () => {
    stop()
    said.value = []
    conversation = ''
  }
  onScopeDispose(stop, true)
  return reactive({ said, state, ask, say, recall, again: () => again(), stop, renew })
}

export type Chat = ReturnType<typeof useChat>
