import { listen } from './events'
import { isNative } from './native'
import { askSimulatedApp } from './simulated-app'

/** Orders for the payment apps, passed on as the booking service sends them. */
export interface Orders {
  wechat: Record<'appid' | 'noncestr' | 'package' | 'partnerid' | 'prepayid' | 'timestamp' | 'sign', string>
  /** A signed text. */
  alipay: string
}
export type PayMethod = keyof Orders
export type PayOutcome = 'paid' | 'cancelled' | 'failed' | 'unknown'

/** Milliseconds to wait for the payment app's result after the user has returned. */
const resultTimeout = 3000

/** Some payment apps report nothing if the user switches back to this app. The outcome is unknown then. */
const noResult = () =>
  new Promise<{ outcome: 'unknown' }>(resolve => {
    const stop = listen('appResumed', () => {
      stop()
      setTimeout(resolve, resultTimeout, { outcome: 'unknown' })
    })
  })

const payOnPhone = async (method: PayMethod, order: Orders[PayMethod]) => {
  const { weChat, alipay } = await import('./apps')
  const answer = method === 'wechat' ? weChat.pay(order as Orders['wechat']) : alipay.pay({ text: order as string })
  return (await Promise.race([answer, noResult()])).outcome
}

/** Pays at the sandbox, which decides on the outcome. */
const payInBrowser = async (method: PayMethod, order: Orders[PayMethod]): Promise<PayOutcome> => {
  const answer = await askSimulatedApp('pay', { method })
  if (answer !== 'pay') return answer ? 'failed' : 'cancelled'
  const taken = await fetch('/sandbox/payments', { method: 'POST', body: JSON.stringify(order) })
  return taken.ok ? 'paid' : 'failed'
}

/** Opens the payment app. */
export const pay = async <Method extends PayMethod>(method: Method, order: Orders[Method]): Promise<PayOutcome> => {
  try {
    return await (isNative ? payOnPhone(method, order) : payInBrowser(method, order))
  } catch {
    return 'failed'
  }
}
