/*
 * Keeps each member's saved drivers in memory and answers the commands to list, add and change
 * them and to list the licence and card types. driversOf creates a member's list on first use and
 * then returns that same array, so changes made through it last until forgetDrivers or a restart.
 * New and changed drivers must pass faultOf before fieldsOf picks the values to store.
 */
import type { Driver, DriverCommands } from '@/car-rental/driver/service'
import { ageOf } from '@/car-rental/driver/driver'
import { forMembers, refuse, type Answers, type Arrived } from '../commands'
import { markAddress } from '../marks'
import type { Member } from '../members'
import { sayIn, type Say, type Words } from '../words'

/**
 * The position gives the id, index + 1, in both licenceId and licenceRow, so reordering or
 * inserting entries changes the ids.
 */
const licences: Words[] = [
  [
    'Mainland China driver’s license',
    '中国大陆驾照',
    'Führerschein aus Festlandchina',
    '中国本土の運転免許証',
    '중국 본토 운전면허증',
  ],
  ['Hong Kong driver’s license', '香港驾照', 'Führerschein aus Hongkong', '香港の運転免許証', '홍콩 운전면허증'],
  ['International driving permit', '国际驾照', 'Internationaler Führerschein', '国際運転免許証', '국제 운전면허증'],
  ['Other driver’s license', '其他驾照', 'Anderer Führerschein', 'その他の運転免許証', '기타 운전면허증'],
]
const cards = ['Visa', 'Mastercard', 'American Express', 'JCB']

/** Identifier of a licence type, from its text in any language. */
export const licenceId = (text: string) => licences.findIndex(words => words.some(word => word === text)) + 1

const driversByMember = new Map<number, Driver[]>()
/**
 * The first member's two drivers are created again at the next driversOf call, but with new ids,
 * as `latest` isn't reset.
 */
export const forgetDrivers = () => driversByMember.clear()

let latest = 0
/**
 * `more` is spread last so that it overrides the defaults.
 */
const driver = (chinese_name: string, surname: string, first_name: string, more: Partial<Driver>): Driver => ({
  id: String(++latest),
  chinese_name,
  surname,
  first_name,
  date_of_birth: '1988-05-12',
  nationality: 'CN',
  drivers_license_type: licences[0]![0],
  credit_card_type: cards[0]!,
  is_self: '0',
  ...more,
})

/** The first member has two saved drivers, the others have none. */
export const driversOf = ({ id }: Member) => {
  if (!driversByMember.has(id)) {
    const [, hongKong] = licences as [Words, Words]
    const more = { date_of_birth: '2005-11-03', drivers_license_type: hongKong[0], credit_card_type: cards[1]! }
    driversByMember.set(
      id,
      id === 1 ? [driver('林悦', 'LIN', 'YUE', { is_self: '1' }), driver('陈浩', 'CHEN', 'HAO', more)] : [],
    )
  }
  return driversByMember.get(id)!
}

const reasons = {
  incomplete: [
    'Please fill in all fields as in the passport.',
    '请按护照信息填写完整。',
    'Bitte füllen Sie alle Felder wie im Reisepass aus.',
    'パスポートのとおりにすべての項目を入力してください。',
    '여권과 동일하게 모든 항목을 입력해 주세요.',
  ],
  birth: [
    'Please check the date of birth.',
    '请核对出生日期。',
    'Bitte prüfen Sie das Geburtsdatum.',
    '生年月日をご確認ください。',
    '생년월일을 확인해 주세요.',
  ],
} satisfies Record<string, Words>

/**
 * An unknown licence text makes licenceId return 0 and so counts as incomplete. The Chinese name
 * isn't required, and ages from 0 to 120 are accepted.
 */
const faultOf = ({ surname, first_name, date_of_birth, nationality, ...more }: Arrived<Omit<Driver, 'id'>>) => {
  const texts = [surname, first_name, nationality, more.credit_card_type]
  if (texts.some(text => !text?.trim()) || !licenceId(more.drivers_license_type)) return reasons.incomplete
  const age = ageOf({ date_of_birth })
  return age === undefined || age < 0 || age > 120 ? reasons.birth : undefined
}

/**
 * Copies field by field so that an id or another extra value in the request doesn't reach the
 * stored driver.
 */
const fieldsOf = (sent: Arrived<Omit<Driver, 'id'>>) => ({
  chinese_name: sent.chinese_name ?? '',
  surname: sent.surname,
  first_name: sent.first_name,
  date_of_birth: sent.date_of_birth,
  nationality: sent.nationality,
  drivers_license_type: sent.drivers_license_type,
  credit_card_type: sent.credit_card_type,
  is_self: sent.is_self,
})

const licenceRow = (say: Say) => (words: Words, index: number) => ({ id: index + 1, content: say(words) })

export const drivers: Answers<DriverCommands> = {
  DRIVERLIST: forMembers((_, member) => ({ succeed: 1, data: driversOf(member) })),
  CREATEDRIVER: forMembers((sent, member, { language }) => {
    const fault = faultOf(sent)
    if (fault) return refuse(sayIn(language)(fault))
    driversOf(member).push({ id: String(++latest), ...fieldsOf(sent) })
    return { succeed: 1, data: [] }
  }),
  UPDATEDRIVER: forMembers((sent, member, { language }) => {
    const known = driversOf(member).find(({ id }) => id === sent.id)
    // An unknown id is refused as incomplete, so `known` is defined once the check below has
    // passed.
    const fault = known ? faultOf(sent) : reasons.incomplete
    if (fault) return refuse(sayIn(language)(fault))
    // Changes the object that is already in the list, so its id and position stay.
    Object.assign(known!, fieldsOf(sent))
    return { succeed: 1, data: [] }
  }),
  DRIVERLICENSE: (_, { language }) => ({ succeed: 1, data: licences.map(licenceRow(sayIn(language))) }),
  // The mark for Visa is looked up as VISA, while American Express needs the short name AMEX.
  CREDITCARD: () => ({
    succeed: 1,
    data: cards.map(name_fp => ({
      name_fp,
      image: markAddress(name_fp === 'American Express' ? 'AMEX' : name_fp.toUpperCase()),
    })),
  }),
}
