import { breakfast } from '../../hotels/meals'
import type { Words } from '../../words'

/** Texts shared by all plain packages. */

const paragraphs = (...texts: string[]) => texts.map(text => `<p>${text}</p>`).join('')

export const included: Words[] = [
  ['Driver and guide', '专车与向导', 'Fahrer und Führer', '専用車とガイド', '전용 차량과 가이드'],
  breakfast,
  ['Entrance fees', '景点门票', 'Eintrittsgelder', '入場料', '입장료'],
]

export const brief: Words = [
  'small groups, at your pace',
  '精品小团，节奏随心',
  'kleine Gruppen, in Ihrem Tempo',
  '少人数でゆったり',
  '소규모로 여유롭게',
]

export const features: Words = [
  '<ul><li>Guides who live where they guide</li><li>Never more than eight people</li><li>Rooms in houses with a story</li><li>One free change of date</li><li>Somebody answers the phone, day and night</li></ul>',
  '<ul><li>本地人做向导</li><li>每团不超过八人</li><li>入住有故事的房子</li><li>可免费改期一次</li><li>全天候电话支持</li></ul>',
  '<ul><li>Führer, die dort leben, wo sie führen</li><li>Nie mehr als acht Personen</li><li>Zimmer in Häusern mit Geschichte</li><li>Einmal kostenlos umbuchen</li><li>Am Telefon ist immer jemand, Tag und Nacht</li></ul>',
  '<ul><li>地元に暮らすガイド</li><li>最大8名まで</li><li>物語のある宿</li><li>日程変更1回無料</li><li>24時間の電話対応</li></ul>',
  '<ul><li>현지에 사는 가이드</li><li>최대 8명</li><li>이야기가 있는 숙소</li><li>날짜 변경 1회 무료</li><li>24시간 전화 응대</li></ul>',
]

export const costs: Words = [
  paragraphs(
    'Included: rooms for two, breakfast, driver and guide, all entrance fees.',
    'Not included: the journey there, drinks, tips.',
  ),
  paragraphs('费用包含：双人间住宿、早餐、专车、向导及全部门票。', '费用不含：往返交通、酒水、小费。'),
  paragraphs(
    'Enthalten: Zimmer für zwei, Frühstück, Fahrer und Führer, alle Eintritte.',
    'Nicht enthalten: die Anreise, Getränke, Trinkgelder.',
  ),
  paragraphs(
    '含まれるもの：2名1室の宿泊、朝食、専用車、ガイド、入場料。',
    '含まれないもの：往復交通費、飲み物、チップ。',
  ),
  paragraphs('포함: 2인 1실 숙박, 조식, 차량, 가이드, 모든 입장료.', '불포함: 왕복 교통비, 음료, 팁.'),
]

export const procedure: Words = [
  paragraphs(
    'Choose a day and pay the deposit. We confirm within one working day and then agree on the rest with you by phone.',
  ),
  paragraphs('选择日期并支付定金。我们将在一个工作日内确认，并电话与您商定其余事宜。'),
  paragraphs(
    'Wählen Sie einen Tag und zahlen Sie die Anzahlung. Wir bestätigen innerhalb eines Werktags und besprechen alles Weitere am Telefon.',
  ),
  paragraphs('日程を選び、予約金をお支払いください。1営業日以内に確認し、残りはお電話でご相談します。'),
  paragraphs('날짜를 고르고 예약금을 결제하세요. 영업일 기준 1일 내 확정 후 나머지는 전화로 상의합니다.'),
]

export const goodToKnow: Words = [
  paragraphs('Please bring the passport or identity card that you book with, and shoes that like to walk.'),
  paragraphs('请携带预订时使用的证件，并穿着舒适的步行鞋。'),
  paragraphs('Bringen Sie bitte den Ausweis mit, mit dem Sie buchen, und Schuhe, die gern laufen.'),
  paragraphs('ご予約時の身分証と、歩きやすい靴をお持ちください。'),
  paragraphs('예약에 사용한 신분증과 편한 신발을 준비해 주세요.'),
]

export const cancelRule: Words = [
  paragraphs(
    '<b>More than 7 days before you leave:</b> free of charge.',
    '<b>7 to 3 days before:</b> half of the deposit.',
    '<b>Later:</b> the whole deposit.',
  ),
  paragraphs(
    '<b>出行前 7 天以上：</b>免费取消。',
    '<b>出行前 3 至 7 天：</b>收取一半定金。',
    '<b>3 天以内：</b>定金不退。',
  ),
  paragraphs(
    '<b>Mehr als 7 Tage vor der Abreise:</b> kostenlos.',
    '<b>7 bis 3 Tage vorher:</b> die Hälfte der Anzahlung.',
    '<b>Später:</b> die ganze Anzahlung.',
  ),
  paragraphs('<b>出発の7日前より前：</b>無料', '<b>7〜3日前：</b>予約金の50%', '<b>それ以降：</b>予約金の全額'),
  paragraphs('<b>출발 7일 전까지:</b> 무료', '<b>7~3일 전:</b> 예약금의 50%', '<b>그 이후:</b> 예약금 전액'),
]

interface Praise {
  title: Words
  content: Words
  score: number
}

export const praise: Praise[] = [
  {
    score: 5,
    title: ['Slow in the best way', '慢得恰到好处', 'Langsam im besten Sinn', '心地よいゆっくり', '기분 좋은 느긋함'],
    content: [
      'Nobody looked at a watch. Our guide knew every second door.',
      '没有人赶时间，向导几乎认识每一家。',
      'Niemand sah auf die Uhr. Unsere Führerin kannte jede zweite Tür.',
      '誰も時計を見ませんでした。ガイドさんは顔見知りばかり。',
      '아무도 시계를 보지 않았어요. 가이드가 동네를 훤히 알더군요.',
    ],
  },
  {
    score: 4,
    title: ['Come hungry', '请空腹前来', 'Kommen Sie hungrig', 'お腹を空かせて', '배를 비우고 오세요'],
    content: [
      'We still cook what we learned there. One museum less would have been fine.',
      '回家后还在做学来的菜。博物馆少一个就更好了。',
      'Wir kochen noch heute, was wir dort gelernt haben. Ein Museum weniger hätte gereicht.',
      '習った料理を今も作っています。博物館は一つ減らしても。',
      '배운 요리를 지금도 만들어요. 박물관은 하나 줄여도 좋겠어요.',
    ],
  },
  {
    score: 5,
    title: [
      'Our parents loved it',
      '父母非常喜欢',
      'Unsere Eltern waren begeistert',
      '両親が大喜び',
      '부모님이 좋아하셨어요',
    ],
    content: [
      'Easy walks, a calm driver, good beds.',
      '步行轻松，司机稳当，床也舒服。',
      'Leichte Wege, ein ruhiger Fahrer, gute Betten.',
      '無理のない散策、丁寧な運転、快適なベッド。',
      '걷기 편하고 기사님은 차분하고 침대도 좋았어요.',
    ],
  },
]
