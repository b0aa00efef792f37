import { wait } from '@/phone/idle'
import { noAnswer } from './requests'

/** Resolves with undefined if the request fails or takes longer than `timeout` milliseconds. */
export const withTimeout = <T>(asked: Promise<T>, timeout: number) =>
  Promise.race([asked.catch(noAnswer), wait(timeout)])
