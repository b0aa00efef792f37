import { noAnswer } from '@/service/requests'

/** What a pay page can do without it does not wait for longer than this, in milliseconds. */
export const withTimeout = <T>(asked: Promise<T>, patience: number) =>
  Promise.race([
    asked.catch(noAnswer),
    new Promise<undefined>(resolve => {
      setTimeout(resolve, patience)
    }),
  ])
