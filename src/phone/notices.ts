import { computed, shallowRef, watch } from 'vue'
import { topPage, type LivePage } from './pages'

/** What the phone lays over any page. Drawn once for the whole app, so a notice outlives a page change. */

export interface Toast {
  text: string
  icon?: 'success' | 'error'
}
/** Why something did not come about. */
export interface Fault {
  text: string
  /** Where it was told. */
  page?: LivePage
}
export interface Waiting {
  text: string
  mask: boolean
}
export interface Question {
  title?: string
  content: string
  /** The phone's own word where none is given. */
  confirmText?: string
  cancelText?: string
  /** False for a message with one button. */
  cancel?: boolean
}
export interface Asked extends Question {
  answer: (confirmed: boolean) => void
}
export interface Choice {
  /** What the choice is about, where its rows do not say it. */
  text?: string
  items: string[]
  choose: (position: number) => void
}

export const toast = shallowRef<Toast>()
export const fault = shallowRef<Fault>()
export const questions = shallowRef<Asked[]>([])
export const choice = shallowRef<Choice>()
/** No wait covers a question: it could never be answered. */
export const isAsking = computed(() => !!questions.value.length || !!choice.value)

const waits = shallowRef<Waiting[]>([])
/** The latest of the running waits; the page is masked as long as one of them needs it. */
export const waiting = computed<Waiting | undefined>(() => {
  const latest = isAsking.value ? undefined : waits.value.at(-1)
  return latest && { ...latest, mask: waits.value.some(({ mask }) => mask) }
})

const toastTime = 2000
let toastTimer: ReturnType<typeof setTimeout> | undefined

export const clearFault = () => {
  fault.value = undefined
}
/** Stays until it is closed or replaced, or something is tried again: people read in their own time. */
export const showFault = (text: string) => {
  toast.value = undefined
  fault.value = { text, page: topPage.value }
}
/** Some faults lead back by themselves, and are read on the page below. */
watch(topPage, (_, before) => {
  if (fault.value && fault.value.page !== before) clearFault()
})

/** For good news, which nobody has to act on. */
export const showToast = (text: string, icon?: Toast['icon'], time = toastTime) => {
  clearTimeout(toastTimer)
  clearFault()
  toast.value = { text, icon }
  toastTimer = setTimeout(() => {
    toast.value = undefined
  }, time)
}

/** A toast that stays until the returned function is called; with a mask the page takes no taps meanwhile. */
export const showLoading = (text: string, mask = false) => {
  const wait = { text, mask }
  waits.value = [...waits.value, wait]
  return () => {
    waits.value = waits.value.filter(other => other !== wait)
  }
}

/** Resolves to whether the question was confirmed. Several wait their turn. */
export const askModal = (question: Question) =>
  new Promise<boolean>(resolve => {
    const asked: Asked = {
      ...question,
      answer: confirmed => {
        questions.value = questions.value.filter(other => other !== asked)
        resolve(confirmed)
      },
    }
    questions.value = [...questions.value, asked]
  })

/** Another page comes from outside: what the former one asked is no longer answered there. */
export const cancelQuestions = () => {
  questions.value.forEach(({ answer }) => answer(false))
  choice.value?.choose(-1)
}

/** A sheet of rows; resolves to the position of the chosen one, or -1. */
export const chooseFrom = (items: string[], text?: string) =>
  new Promise<number>(resolve => {
    choice.value?.choose(-1)
    choice.value = {
      text,
      items,
      choose: position => {
        choice.value = undefined
        resolve(position)
      },
    }
  })
