import { $t, type TextKey } from '@/locales'
import type { MethodName, PayMethod } from './pay-methods'

interface Mark { icon: string; colour: string; name?: string; text?: TextKey; note?: string; noteText?: TextKey }

/** How people recognise a method. Those without a name in the catalogue go by their own. */
const marks: Record<MethodName, Mark> = {
  'ALIPAY-17': { icon: 'card', colour: '#1677ff', note: 'UnionPay' },
  WECHAT: { icon: 'chat', colour: '#07a35a' },
  ALIPAY: { icon: 'wallet', colour: '#1677ff' },
  LAKALA: { icon: 'globe', colour: '#00557f', name: 'LAKALA' },
  ALLINPAY: { icon: 'card', colour: '#33475b', text: 'CARRENTAL_CARDETAIL_BOOKING_TEXT8', noteText: 'OnlybanksissuedoutsidemainlandChina' },
}

export const markOf = ({ string, name }: PayMethod) => {
  const { icon, colour, text = name, note, noteText, name: own = '' } = marks[string]
  return { icon, colour, name: text ? $t(text) : own, note: noteText ? $t(noteText) : note }
}
