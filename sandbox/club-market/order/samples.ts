import { keepSample } from '../../booking/listed'
import { membership } from './row'

const founders: Parameters<typeof membership>[0] = {
  issuer: ['Moon Bay Cliffs Golf Club', '月亮湾悬崖高尔夫俱乐部'],
  name: ['Founders’ membership', '创始会籍', 'Gründermitgliedschaft'],
  kind: ['Transferable', '可转让', 'Übertragbar'],
  valid: ['20 years', '20 年', '20 Jahre'],
}
const weekdays: typeof founders = { ...founders, name: ['Weekday membership', '平日会籍', 'Wochentagsmitgliedschaft'] }

export const makeClubSamples = () => {
  const years = { vertical: 'club', in: 30, days: 7300 } as const
  keepSample({ ...years, stage: 'unpaid', price: 188000, made: 30 }, membership(founders))
  keepSample({ ...years, stage: 'received', price: 96000, made: 300, member: 2 }, membership(weekdays))
}
