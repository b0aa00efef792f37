/*
 * Describes the drives that are offered in town after town, so that a route's texts need not be
 * written for each town. A drive brings its name, explanation and price, while `sightseeing`
 * supplies only the explanation and the choice of pictures for trips whose name and price are set
 * elsewhere.
 */
import type { Words } from '../words'

/** A route that every town has. "~" is replaced by the name of the town. */
export interface Drive {
  /**
   * Each language needs its own "~", because the town's name stands at a different position in
   * each: "Flughafen ~ zum Platz", but "~ Airport to the course".
   */
  name: Words
  /**
   * The texts here contain no "~" and so fit any town as they are.
   */
  explain: Words
  /** For the smallest car, in CNY. */
  price: number
  /** What the pictures show. By default, the town's golf courses. */
  shows?: 'car' | 'town'
}

/**
 * Hours and kilometres, such as eight hours and 100 kilometres for the whole day, appear only in
 * the texts, so changing them means changing all five languages. If a route takes over a price
 * unchanged, `priceOf` makes 159.9 of 160 for the smallest car on a weekday, and 175.9 at a
 * weekend.
 */
export const drives: Drive[] = [
  {
    name: ['~ Airport to the course', '~机场至球场', 'Flughafen ~ zum Platz', '~空港からコース', '~ 공항에서 코스'],
    explain: [
      'The driver waits in the arrivals hall with your name on a board, also when the flight is late, and takes you straight to the first tee.',
      '司机在到达厅举牌等候，航班延误也不必担心，随后直接送您到球场。',
      'Der Fahrer wartet mit Ihrem Namen in der Ankunftshalle, auch wenn der Flug sich verspätet, und bringt Sie direkt zum ersten Abschlag.',
      '到着ロビーでお名前のボードを持ってお待ちします。遅延の場合も安心です。そのままコースへお送りします。',
      '기사가 도착장에서 이름표를 들고 기다립니다. 항공편이 늦어도 걱정 없이 코스까지 바로 모십니다.',
    ],
    price: 160,
    shows: 'car',
  },
  {
    name: [
      'A driver in ~ for the whole day',
      '~全天包车',
      'Ein Fahrer in ~ für den ganzen Tag',
      '~1日チャーター',
      '~ 종일 전세차',
    ],
    explain: [
      'Eight hours and 100 kilometres, wherever you like. The driver knows where lunch is good and where the clubs are safe meanwhile.',
      '8小时、100公里以内行程自由安排。司机熟悉当地美食，球包也有人照看。',
      'Acht Stunden und 100 Kilometer, wohin Sie möchten. Der Fahrer weiß, wo man gut isst und wo die Schläger so lange sicher sind.',
      '8時間・100kmまで行き先は自由です。昼食のおすすめも、その間のクラブの保管もお任せください。',
      '8시간, 100km까지 원하는 곳으로 모십니다. 점심 맛집도, 그동안 클럽 보관도 기사에게 맡기세요.',
    ],
    price: 680,
    shows: 'town',
  },
  {
    name: ['Half a day around ~', '~半日包车', 'Ein halber Tag rund um ~', '~半日チャーター', '~ 반일 전세차'],
    explain: [
      'Four hours for the old town, the market and a view from above. You are back before dinner.',
      '四小时游览老城、市集与观景台，晚饭前返回酒店。',
      'Vier Stunden für die Altstadt, den Markt und einen Blick von oben. Zum Abendessen sind Sie zurück.',
      '旧市街と市場、展望台を4時間でめぐります。夕食までに戻ります。',
      '구시가지와 시장, 전망대를 4시간 동안 둘러보고 저녁 식사 전에 돌아옵니다.',
    ],
    price: 390,
    shows: 'town',
  },
  {
    name: ['Two courses near ~', '~双球场往返', 'Zwei Plätze bei ~', '~近郊2コースめぐり', '~ 근교 두 코스'],
    explain: [
      'Door to tee and back again. The driver waits while you play and keeps your bags. Between the courses there is time for lunch.',
      '酒店至球场往返接送。打球期间司机等候并看管球包，两场之间可安排午餐。',
      'Von der Haustür zum Abschlag und zurück. Der Fahrer wartet, während Sie spielen, und hütet Ihre Taschen. Dazwischen bleibt Zeit zum Mittagessen.',
      'ホテルからコースまでの往復送迎です。プレー中はお待ちし、荷物をお預かりします。コースの間に昼食の時間もあります。',
      '호텔에서 코스까지 왕복으로 모십니다. 라운드 동안 기사가 기다리며 짐을 맡아 드립니다. 코스 사이에 점심 시간도 있습니다.',
    ],
    price: 560,
  },
]

/**
 * The hour and a half is promised in words only, in each of the five languages.
 */
export const sightseeing: Pick<Drive, 'explain' | 'shows'> = {
  explain: [
    'There and back with an hour and a half on the spot. Tell the driver where to pick you up.',
    '往返接送，景点停留一个半小时，上车地点由您决定。',
    'Hin und zurück mit anderthalb Stunden Aufenthalt. Sagen Sie dem Fahrer, wo er Sie abholen soll.',
    '往復送迎、現地滞在は1時間半です。お迎え場所はご指定ください。',
    '왕복 이동에 현지에서 1시간 30분 머무릅니다. 픽업 장소를 알려 주세요.',
  ],
  shows: 'town',
}
