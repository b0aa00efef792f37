import { pay, type Orders, type PayOutcome } from '@/phone/pay'
import type { MethodName } from './pay-methods'
import type { Consume } from './service'

/** Where a payment goes on that the service has opened: in a payment app, or on a cashier page. */
type Launched = PayOutcome | { cashierPage: string }

const page = (address: string | null | undefined): Launched => (address ? { cashierPage: address } : 'failed')

const launchers: Record<Exclude<MethodName, 'ALLINPAY'>, (consume: Consume) => Launched | Promise<Launched>> = {
  WECHAT: ({ appid, noncestr, package: pack, partnerid, prepayid, timestamp, sign }) =>
    pay('wechat', { appid, noncestr, package: pack, partnerid, prepayid, timestamp, sign } as Orders['wechat']),
  ALIPAY: ({ pay_info = '' }) => pay('alipay', pay_info),
  /** Some requests answer it with a cashier's address, others with that of a QR page. */
  'ALIPAY-17': ({ errCode, mUrl, qrCode }) =>
    page(mUrl ?? (errCode === undefined || errCode === 'SUCCESS' ? qrCode : undefined)),
  LAKALA: ({ pay_url, mUrl }) => page(pay_url ?? mUrl),
}

export const launch = (method: MethodName, consume: Consume) =>
  // The service charges these cards itself, and may have done so.
  method === 'ALLINPAY' ? 'unknown' : launchers[method](consume)
