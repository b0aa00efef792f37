import type { AccountCommands, Favourite, SentFeedback } from '@/member/account/service'
import { choiceIn, profileRows, type ChosenField } from '@/member/profile/profile'
import type { Friend, FriendCommands } from '@/service/friends'
import { dayText } from '@/service/days'
import { timeText } from '@/service/time-text'
import { ordersOf } from '../booking/lifecycle'
import { forMembers, refuse, type Answers } from '../commands'
import type { Customer } from '../customer'
import { lowestPrice } from '../golf/course-detail'
import { courseOf } from '../golf/courses'
import { viewedCourse } from '../golf/viewed'
import { hotelOf } from '../hotels/hotels'
import { viewedHotel } from '../hotels/viewed'
import { pageOf } from '../paging'
import { pictureAddress } from '../pictures/address'
import { viewedResort } from '../ski/viewed'
import { sayIn, type Say, type Words } from '../words'
import type { Member } from '../members'
import { cheapestPlan, growthOf, levelAt, nextLevel } from './levels'

/** The members' profiles, friends, favourites and feedback. */

interface MemberData {
  friends: Friend[]
  feedback: (SentFeedback & { at: number })[]
}
const kept = new Map<number, MemberData>()
let lastFriend = 0
const friend = (friend_name: string, more: Partial<Friend> = {}): Friend => ({
  friend_id: ++lastFriend,
  friend_name,
  area_code: '86',
  mobile_phone: '',
  email: '',
  is_send_msg: '0',
  ...more,
})
const dataOf = ({ id }: Member) => {
  if (!kept.has(id))
    kept.set(id, { friends: [friend('Ann Weaver', { email: 'ann@example.com' }), friend('陈波')], feedback: [] })
  return kept.get(id)!
}
export const forgetMemberData = () => kept.clear()

const missing: Words = [
  'This friend is no longer on your list.',
  '该球友已不在您的列表中。',
  'Diesen Golffreund gibt es nicht mehr.',
]

const priceOf = (kind: string, id: string, customer: Customer) => {
  if (kind === 'COURSE') return lowestPrice(courseOf(id)!, customer)
  return kind === 'HOTEL' ? hotelOf(id)!.price : undefined
}
const favouriteOf = (key: string, customer: Customer): Favourite[] => {
  const [collect_type = '', collect_id = ''] = key.split(' ')
  const found = viewedCourse(key, customer.say) ?? viewedHotel(key, customer.say) ?? viewedResort(key, customer.say)
  if (!found) return []
  return [
    {
      collect_type,
      collect_id,
      collect_name: found.name,
      image: found.img,
      price: priceOf(collect_type, collect_id, customer),
      review_total_point: found.score,
      review_total_count: found.review_num,
    },
  ]
}

const names = ['Early Birdie', 'Slow Backswing', 'Links Walker', '晨光小鸟', '海风果岭', '第十九洞']

interface Sent {
  at: number
  note: string
}

/** In review for a minute. After that, only very short feedback is refused. */
const isNew = ({ at }: Sent) => Date.now() - at < 60_000
const isRefused = ({ note }: Sent) => note.length < 5

/** The first accepted feedback of each day earns points. */
export const rewardedFeedback = (member: Member) => {
  const accepted = dataOf(member).feedback.filter(sent => !isNew(sent) && !isRefused(sent))
  const dayOf = ({ at }: Sent) => dayText(new Date(at))
  return accepted.filter(sent => accepted.findLast(other => dayOf(other) === dayOf(sent)) === sent)
}

/** By `feedback_status`. */
const statusNames: Record<number, Words> = {
  1: [
    'In review',
    '审核中',
    'In Prüfung',
    '審査中',
    '검토 중',
    'กำลังตรวจสอบ',
    'En cours d’examen',
    'En revisión',
    'Granskas',
    'In beoordeling',
    'Đang xem xét',
    'Dalam semakan',
    'Sedang ditinjau',
  ],
  3: [
    'Accepted',
    '已通过',
    'Angenommen',
    '承認済み',
    '승인됨',
    'ผ่านแล้ว',
    'Accepté',
    'Aceptado',
    'Godkänt',
    'Geaccepteerd',
    'Đã chấp nhận',
    'Diterima',
    'Diterima',
  ],
  4: [
    'Not accepted',
    '未通过',
    'Nicht angenommen',
    '不承認',
    '반려됨',
    'ไม่ผ่าน',
    'Non accepté',
    'No aceptado',
    'Inte godkänt',
    'Niet geaccepteerd',
    'Không được chấp nhận',
    'Tidak diterima',
    'Tidak diterima',
  ],
}

const stateOf = (sent: Sent, member: Member, say: Say) => {
  const status = isNew(sent) ? 1 : isRefused(sent) ? 4 : 3
  return {
    feedback_status: status,
    status_name: say(statusNames[status]!),
    is_reward_points: rewardedFeedback(member).some(({ at }) => at === sent.at) ? 1 : 0,
  }
}

/** A closed account can't sign in again. */
const closeAccount = (member: Member) => {
  member.closed = true
  return { succeed: 1, data: [] }
}

export const account: Answers<AccountCommands & FriendCommands> = {
  LOGOFF: forMembers((_, member, { language }) =>
    ordersOf(member).some(({ stage }) => ['received', 'ready', 'travelling', 'refundable'].includes(stage))
      ? refuse(
          sayIn(language)([
            'There are still open bookings in this account.',
            '账户内还有未完成的订单。',
            'In diesem Konto gibt es noch offene Buchungen.',
          ]),
        )
      : closeAccount(member),
  ),
  SUBMIT_USER_INFO: forMembers((fields, member, { language }) => {
    const { user } = member
    const { sex, age, golf_age, pole_num, play_freq, ...plain } = fields
    const decade = user.birthday_years || fields.birthday_years
    Object.assign(user, plain, {
      birthday_years: decade,
      sex_tem: sex,
      age_tem: age,
      golf_age_tem: golf_age,
      pole_num_tem: pole_num,
      play_freq_tem: play_freq,
    })
    const coded = { sex, golf_age, pole_num, play_freq }
    for (const [field, code] of Object.entries(coded) as [ChosenField, string][]) {
      const option = profileRows[field].options!().find(({ value }) => value === code)
      Object.assign(user, { [field]: option ? choiceIn(field, option).shown : '' })
    }
    return { succeed: 1, reason: sayIn(language)(['Saved', '保存成功', 'Gespeichert']), data: [] }
  }),
  GET_MEMBER_AVATAR: forMembers(() => ({
    succeed: 1,
    data: Array.from({ length: 12 }, (_, place) => ({ avatar_url: pictureAddress(`portrait-${place + 11}`) })),
  })),
  GET_RANDOM_NAME: forMembers(() => ({
    succeed: 1,
    data: { name: `${names[Math.floor(Math.random() * names.length)]} ${Math.floor(Math.random() * 900 + 100)}` },
  })),
  GET_COLLECTION_LIST: forMembers(({ collection_type, page_now, page_size }, member, { language }) => {
    const customer = { say: sayIn(language), currency: 'CNY', member }
    const marked = [...member.favourites].reverse().flatMap(key => favouriteOf(key, customer))
    const asked = marked.filter(({ collect_type }) => !collection_type || collect_type === collection_type)
    return { succeed: 1, data: { list: pageOf(asked, page_now, page_size) } }
  }),
  MY_LEVEL_INFO: forMembers((_, member, { language }) => {
    const growth = growthOf(member).length
    const say = sayIn(language)
    const next = nextLevel(growth)
    return {
      succeed: 1,
      data: {
        level_name: say(levelAt(growth).name),
        level_icon: member.finance.member_level_info.level_icon,
        background_img: pictureAddress('golf-sea-21'),
        member_level_growth_score: growth,
        level_intro: say(levelAt(growth).benefits),
        upgrade_to: next && {
          level_name: say(next.name),
          level_growth_score: next.from,
          level_growth_diff: next.from - growth,
          background_img: pictureAddress('golf-mountain-22'),
        },
      },
    }
  }),
  LOWEST_PRICE_PLAN: forMembers(() => ({ succeed: 1, data: { price: cheapestPlan() } })),
  GROWTH_DETAIL_LIST: forMembers(({ page, pagesize }, member) => ({
    succeed: 1,
    data: {
      list: pageOf(growthOf(member), page, pagesize).map(({ sn, ends }) => ({
        order_sn: sn,
        operation_ym: timeText(new Date(ends), 'YYYY-MM-DD'),
        operation_date: timeText(new Date(ends), 'HH:mm'),
      })),
    },
  })),
  FEEDBACK: forMembers((fields, member) => {
    const sent = fields as unknown as { content: string; image_list?: string[]; video_url?: string }
    dataOf(member).feedback.unshift({
      at: Date.now(),
      create_time: timeText(new Date(), 'YYYY-MM-DD HH:mm'),
      note: sent.content,
      img_list: sent.image_list ?? [],
      video_list: sent.video_url ? [{ url: sent.video_url, snapshot_url: pictureAddress('golf-sea-5') }] : [],
      feedback_status: 1,
      status_name: '',
    })
    return { succeed: 1, data: [] }
  }),
  GET_FEEDBACK_LIST: forMembers(({ page, page_size }, member, { language }) => {
    const { feedback } = dataOf(member)
    const data = pageOf(feedback, page, page_size).map(sent => ({ ...sent, ...stateOf(sent, member, sayIn(language)) }))
    return { succeed: 1, data, total: feedback.length }
  }),
  GET_VERSION_ANDROID: (_, { language, header }) => ({
    present_version: '6.10.0',
    lowest_version: '6.0.0',
    update_description: sayIn(language)([
      'Holidays, skiing and cars are here.\nMaps open faster.',
      '新增旅游、滑雪和用车。\n地图打开更快。',
      'Reisen, Ski und Autos sind da.\nKarten öffnen schneller.',
    ]),
    package_bytes: 120,
    download_url: `http://${header.host}/sandbox/app/vantoro-6.10.0.apk`,
  }),

  GET_FRIEND_LIST: forMembers((_, member) => ({ succeed: 1, data: dataOf(member).friends })),
  GET_FRIEND_INFO: forMembers(({ friend_id }, member, { language }) => {
    const found = dataOf(member).friends.find(friend => String(friend.friend_id) === friend_id)
    return found ? { succeed: 1, data: found } : refuse(sayIn(language)(missing))
  }),
  CREATE_FRIEND: forMembers(({ friend_name, area_code, mobile_phone, email, is_send_msg }, member) => {
    dataOf(member).friends.push(friend(friend_name, { area_code, mobile_phone, email, is_send_msg }))
    return { succeed: 1, data: [] }
  }),
  UPDATE_FRIEND: forMembers(
    ({ friend_id, friend_name, area_code, mobile_phone, email, is_send_msg }, member, { language }) => {
      const found = dataOf(member).friends.find(friend => String(friend.friend_id) === friend_id)
      if (!found) return refuse(sayIn(language)(missing))
      Object.assign(found, { friend_name, area_code, mobile_phone, email, is_send_msg })
      return { succeed: 1, data: [] }
    },
  ),
  DELETE_FRIEND: forMembers(({ friend_id }, member, { language }) => {
    const data = dataOf(member)
    const left = data.friends.filter(friend => String(friend.friend_id) !== friend_id)
    if (left.length === data.friends.length) return refuse(sayIn(language)(missing))
    data.friends = left
    return { succeed: 1, data: [] }
  }),
}
