import { onScopeDispose, reactive, ref, type Ref } from 'vue'
import type { Bot } from './bots'
import { askBot, type Said } from './service'

/** One conversation with a bot. One question is open at a time; what was given up adds nothing. */
export const useChat = (bot: () => Bot, conversation = '') => {
  const said = ref([]) as Ref<Said[]>
  const state = ref<'ready' | 'waiting' | 'failed'>('ready')
  /** A conversation that was opened again keeps its identifier. */
  const isOld = conversation !== ''
  let pending: AbortController | undefined
  let latest = ''

  const stop = () => {
    pending?.abort()
    pending = undefined
    state.value = 'ready'
  }

  const ask = async (query: string) => {
    pending?.abort()
    const mine = (pending = new AbortController())
    latest = query
    state.value = 'waiting'
    const answer = await askBot(bot(), query, conversation, mine.signal).catch(() => undefined)
    if (mine !== pending) return
    pending = undefined
    state.value = answer ? 'ready' : 'failed'
    if (!answer) return
    if (!isOld) conversation = answer.conversation || conversation
    if (answer.text) said.value.push({ by: 'bot', text: answer.text })
  }

  const say = (text: string) => {
    said.value.push({ by: 'me', text })
    return ask(text)
  }
  /** Nothing of what was said goes on. */
  const renew = () => {
    stop()
    said.value = []
    conversation = ''
  }
  onScopeDispose(stop, true)
  return reactive({ said, state, ask, say, again: () => ask(latest), stop, renew })
}

export type Chat = ReturnType<typeof useChat>
