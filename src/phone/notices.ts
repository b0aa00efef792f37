import { shallowRef } from 'vue'
import { listen } from './events'

/** What the phone lays over any page. Drawn once for the whole app, so a notice outlives a page change. */

export interface Toast {
  text: string
  icon?: 'success' | 'error'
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
export const waiting = shallowRef<Waiting>()
export const questions = shallowRef<Asked[]>([])
export const choice = shallowRef<Choice>()

const toastTime = 2000
let toastTimer: ReturnType<typeof setTimeout> | undefined

export const showToast = (text: string, icon?: Toast['icon'], time = toastTime) => {
  clearTimeout(toastTimer)
  toast.value = { text, icon }
  toastTimer = setTimeout(() => {
    toast.value = undefined
  }, time)
}

/** A toast that stays until it is hidden; with a mask the page takes no taps meanwhile. */
export const showLoading = (text: string, mask = false) => {
  waiting.value = { text, mask }
}
export const hideLoading = () => {
  waiting.value = undefined
}
listen('silence', hideLoading)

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
