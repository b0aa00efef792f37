/*
 * Refuses a request for an unknown course with code 4004 and a message in the caller's language.
 */
import { refuse, type Caller } from '../commands'
import { sayIn, type Words } from '../words'

const unknown: Words = [
  'This course is no longer listed.',
  '该球场已下架。',
  'Dieser Platz ist nicht mehr gelistet.',
  'このコースは掲載を終了しました。',
  '더 이상 등록되지 않은 골프장입니다.',
]

export const noSuchCourse = ({ language }: Caller) => refuse(sayIn(language)(unknown), 4004)
