/*
 * Writes the day-by-day itinerary of a package as HTML. `programme` goes through the days, `dayOf`
 * picks heading, text and picture for each, and the texts above them are templates in five
 * languages. Nothing is stored: the same holiday and language give the same itinerary.
 */
import { pictureAddress, type PictureName } from '../../pictures/address'
import type { Say, Words } from '../../words'
import type { Holiday } from '../catalogue'

/** The itinerary of a package. "~" is replaced by a name. */

const arrival: Words = [
  'Your driver waits at the airport. Check in at ~, then dinner with the windows open.',
  '司机在机场迎接，入住~，傍晚享用欢迎晚宴。',
  'Ihr Fahrer wartet am Flughafen. Sie wohnen im ~, abends gibt es Essen bei offenem Fenster.',
  '空港でドライバーがお待ちします。~にチェックイン後、ディナーへ。',
  '공항에서 기사가 기다립니다. ~ 체크인 후 저녁 식사.',
]
/**
 * "~" stands for the course here and for the hotel in `arrival`. `replace` with a string changes
 * the first "~" only, so a text may contain just one.
 */
const round: Words = [
  '18 holes at ~ with caddie and cart. The car brings you back whenever you like.',
  '在~打 18 洞，含球童与球车，随时可乘车返回。',
  '18 Löcher auf dem Platz ~, mit Caddie und Cart. Das Auto bringt Sie zurück, wann Sie möchten.',
  '~で18ホール（キャディー・カート付き）。お好きな時間にお送りします。',
  '~에서 18홀 라운드. 캐디와 카트 포함, 원하는 시간에 모셔다드립니다.',
]
const free: Words = [
  'The day is yours. The hotel books a boat, a table or another round.',
  '全天自由活动，酒店可代订游船、餐位或加打一场。',
  'Der Tag gehört Ihnen. Das Hotel bestellt ein Boot, einen Tisch oder eine weitere Runde.',
  '終日自由行動。船や食事、追加ラウンドはホテルが手配します。',
  '하루 종일 자유 시간. 배, 식당, 추가 라운드는 호텔에서 예약해 드립니다.',
]
const departure: Words = [
  'Late breakfast. The car leaves three hours before your flight.',
  '悠闲早餐，专车在航班起飞前三小时出发。',
  'Spätes Frühstück. Das Auto fährt drei Stunden vor Ihrem Flug ab.',
  'ゆっくり朝食を。フライトの3時間前に出発します。',
  '느긋한 아침 식사 후 항공편 3시간 전에 출발합니다.',
]
const dayName: Words = ['Day ~', '第~天', 'Tag ~', '~日目', '~일차']
const headings = {
  free: ['A day off', '自由活动', 'Ein freier Tag', '自由行動', '자유 시간'],
  home: ['Home', '返程', 'Heimreise', '帰路', '귀가'],
} satisfies Record<string, Words>

interface Day {
  name: string
  text: string
  picture?: PictureName
}

/**
 * Position 0 is the arrival, the next positions are rounds, and position `nights` is the journey
 * home. Four nights and two courses give arrival, round, round, a free day and departure.
 */
const dayOf = ({ nights, hotels, courses, place, id }: Holiday, position: number, say: Say): Day => {
  if (!position)
    return {
      name: say(place.name),
      text: say(arrival).replace('~', say(hotels[0]!.name)),
      picture: `hotel-${hotels[0]!.id}`,
    }
  // Rounds start on the second day, so position 1 takes course 0. This comes before the check for
  // the last day: a holiday needs more nights than courses for the departure text to appear.
  const course = courses[position - 1]
  if (course)
    return {
      name: say(course.name),
      text: say(round).replace('~', say(course.name)),
      picture: `golf-${course.town.land}-${course.cover}`,
    }
  if (position === nights) return { name: say(headings.home), text: say(departure) }
  // Adding the position gives each free day of a package another picture: id 3 shows `town-5` on
  // position 2 and `town-6` on position 3.
  return { name: say(headings.free), text: say(free), picture: `town-${id + position}` }
}

/**
 * A trip with three nights has four days, hence one more than the nights.
 */
export const programme = (holiday: Holiday, say: Say) =>
  Array.from({ length: holiday.nights + 1 }, (_, position) => {
    const { name, text, picture } = dayOf(holiday, position, say)
    // Days are counted from 1 and padded to two digits, so position 0 becomes "01".
    const number = String(position + 1).padStart(2, '0')
    // The day home has no picture and gets no image tag.
    return `<h3>${say(dayName).replace('~', number)} &ensp;${name}</h3><p>${text}</p>${picture ? `<img src="${pictureAddress(picture)}" alt="">` : ''}`
  }).join('')
