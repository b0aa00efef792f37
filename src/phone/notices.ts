import { computed, shallowRef, watch } from 'vue'
import { alivePages, topPage, type LivePage } from './pages'

/** Toasts, faults and questions over the page. Rendered once for the whole app, so that they outlast a page change. */

export interface Toast {
  text: string
  icon?: 'success' | 'error'
}
/** An error message for the user. */
export interface Fault {
  text: string
  /** The page that was open. */
  page?: LivePage
}
interface Waiting {
  text: string
  mask: boolean
}
export interface Question {
  title?: string
  content: string
  /** Both labels have defaults. */
  confirmText?: string
  cancelText?: string
  /** False for a message with one button. */
  cancel?: boolean
}
export interface Asked extends Question {
  answer: (confirmed: boolean) => void
}
export interface Choice {
  /** Explains the choice, if its options need that. */
  text?: string
  items: string[]
  choose: (position: number) => void
}

export const toast = shallowRef<Toast>()
export const fault = shallowRef<Fault>()
export const questions = shallowRef<Asked[]>([])
export const choice = shallowRef<Choice>()
/** While the user is asked something, loading notices are hidden: they would block the answer. */
export const isAsking = computed(() => !!questions.value.length || !!choice.value)

const waits = shallowRef<Waiting[]>([])
/** The latest loading notice. The page is blocked as long as one of them needs that. */
export const waiting = computed<Waiting | undefined>(() => {
  const latest = isAsking.value ? undefined : waits.value.at(-1)
  return latest && { ...latest, mask: waits.value.some(({ mask }) => mask) }
})

const toastTime = 2000
let toastTimer: ReturnType<typeof setTimeout> | undefined

export const clearFault = () => {
  fault.value = undefined
}
/** Stays until the user closes it or tries again, or another notice replaces it. */
export const showFault = (text: string) => {
  toast.value = undefined
  fault.value = { text, page: topPage.value }
}
/** Opening or closing a page clears the fault, unless the page that showed it has closed: then it stays on the page below. */
watch(topPage, (_, before) => {
  const hasClosed = !!before && !alivePages.value.includes(before)
  if (fault.value && !(hasClosed && fault.value.page === before)) clearFault()
})

/** For good news that needs no action. */
export const showToast = (text: string, icon?: Toast['icon'], time = toastTime) => {
  clearTimeout(toastTimer)
  clearFault()
  toast.value = { text, icon }
  toastTimer = setTimeout(() => {
    toast.value = undefined
  }, time)
}

/** Stays until the returned function is called. With `mask`, the page is blocked meanwhile. */
export const showLoading = (text: string, mask = false) => {
  const wait = { text, mask }
  waits.value = [...waits.value, wait]
  return () => {
    waits.value = waits.value.filter(other => other !== wait)
  }
}

/** Resolves to true if confirmed. Several questions are shown one after the other. */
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

/** For links that open another page: the questions of the former page make no sense there. */
export const cancelQuestions = () => {
  questions.value.forEach(({ answer }) => answer(false))
  choice.value?.choose(-1)
}

/** Shows a sheet of options. Resolves to the index of the chosen one, or -1. */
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
