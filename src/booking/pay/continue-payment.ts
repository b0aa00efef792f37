import { pay, type Orders, type PayOutcome } from '@/phone/pay'
import type { MethodName } from './pay-methods'
import type { Consume } from './service'

/** The result from the payment app, or the web page that continues the payment. */
type Launched = PayOutcome | { cashierPage: string }

const page = (address: string | null | undefined): Launched => (address ? { cashierPage: address } : 'failed')

const launchers: Record<Exclude<MethodName, 'ALLINPAY'>, (consume: Consume) => Launched | Promise<Launched>> = {
  WECHAT: ({ appid, noncestr, package: pack, partnerid, prepayid, timestamp, sign }) =>
    pay('wechat', { appid, noncestr, package: pack, partnerid, prepayid, timestamp, sign } as Orders['wechat']),
  ALIPAY: ({ pay_info = '' }) => pay('alipay', pay_info),
  /** Depending on the request, the page is in `mUrl` or `qrCode`. */
  'ALIPAY-17': ({ errCode, mUrl, qrCode }) =>
    page(mUrl ?? (errCode === undefined || errCode === 'SUCCESS' ? qrCode : undefined)),
  LAKALA: ({ pay_url, mUrl }) => page(pay_url ?? mUrl),
}

export const continuePayment = (method: MethodName, consume: Consume) =>
  // The service charges foreign cards itself, and may have done so already.
  method === 'ALLINPAY' ? 'unknown' : launchers[method](consume)
