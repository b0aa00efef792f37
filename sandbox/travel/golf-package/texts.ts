/*
 * Holds the wording that doesn't depend on a single package: long descriptions as HTML, and plain
 * sentences for refusals. Each entry lists the same text in English, Chinese, German, Japanese and
 * Korean, and this order must be kept because a language is found by its position. The
 * descriptions go into the package record, the refusals into the answer to a request that can't be
 * met. A rule or number mentioned here appears in five texts, which have to change together.
 */
import type { Words } from '../../words'

/** Texts shared by all golf-and-hotel packages. */

export const features: Words = [
  '<ul><li>All rounds with a morning tee time</li><li>Breakfast in every hotel</li><li>A driver from the airport to the first tee</li><li>One free change of date</li><li>Clubs travel free between the hotels</li></ul>',
  '<ul><li>每场均为上午开球</li><li>所有酒店含早餐</li><li>从机场到一号洞全程专车</li><li>可免费改期一次</li><li>球包在酒店间免费托运</li></ul>',
  '<ul><li>Alle Runden am Vormittag</li><li>Frühstück in jedem Hotel</li><li>Ein Fahrer vom Flughafen bis zum ersten Abschlag</li><li>Einmal kostenlos umbuchen</li><li>Schläger reisen gratis von Hotel zu Hotel</li></ul>',
  '<ul><li>全ラウンド午前スタート</li><li>全ホテル朝食付き</li><li>空港から1番ホールまで専用車</li><li>日程変更1回無料</li><li>ホテル間のクラブ配送無料</li></ul>',
  '<ul><li>모든 라운드 오전 티오프</li><li>모든 호텔 조식 포함</li><li>공항부터 첫 티까지 전용 차량</li><li>날짜 변경 1회 무료</li><li>호텔 간 골프백 무료 운송</li></ul>',
]

/**
 * Other code repeats parts of this list. `stayRecord` marks breakfast as included for each hotel,
 * `roundRecord` shows icons for caddie and cart, and the itinerary mentions both on days with a
 * round. Whoever changes what is included has to look there too.
 */
export const costs: Words = [
  '<p>Included: the nights for two in one room, breakfast, green fees with caddie and shared cart, transfers.</p><p>Not included: flights, caddie tips, lunch at the clubhouse.</p>',
  '<p>费用包含：双人间住宿、早餐、果岭费（含球童与共用球车）、接送。</p><p>费用不含：机票、球童小费、会所午餐。</p>',
  '<p>Enthalten: die Nächte zu zweit im Zimmer, Frühstück, Greenfees mit Caddie und geteiltem Cart, Transfers.</p><p>Nicht enthalten: Flüge, Trinkgeld für Caddies, Mittagessen im Clubhaus.</p>',
  '<p>含まれるもの：2名1室の宿泊、朝食、グリーンフィー（キャディー・カート込み）、送迎。</p><p>含まれないもの：航空券、キャディーへのチップ、昼食。</p>',
  '<p>포함: 2인 1실 숙박, 조식, 그린피(캐디·공용 카트 포함), 송영.</p><p>불포함: 항공권, 캐디 팁, 클럽하우스 점심.</p>',
]

/**
 * Advice to read before the trip, as a single paragraph. It is shown for each package, unlike the
 * two texts below.
 */
export const notice: Words = [
  '<p>Soft spikes only. All courses ask for a collared shirt. Please bring the passport that you book with: the hotel needs it at check-in, the club at the first tee.</p>',
  '<p>仅限软钉球鞋，请穿有领上衣。请携带预订时使用的证件，办理入住与开球时均需出示。</p>',
  '<p>Nur Softspikes, und ein Hemd mit Kragen. Bringen Sie bitte den Ausweis mit, mit dem Sie buchen: Hotel und Club fragen danach.</p>',
  '<p>ソフトスパイク限定、襟付きシャツ着用。ご予約時の身分証をホテルとクラブでご提示ください。</p>',
  '<p>소프트 스파이크와 깃 있는 셔츠만 가능합니다. 예약에 사용한 신분증을 호텔과 클럽에서 제시해 주세요.</p>',
]

/**
 * Left out of the record when the id of the package is a multiple of 4, so a page has to cope
 * without it. The steps follow the order of the app: day, rooms and tee times first, then the
 * travellers.
 */
export const procedure: Words = [
  '<p>Choose a day, rooms and tee times, then tell us who travels. We confirm hotels and courses within one working day.</p>',
  '<p>选择日期、房间与开球时间并填写出行人信息，我们将在一个工作日内确认酒店与球场。</p>',
  '<p>Wählen Sie Tag, Zimmer und Startzeiten und sagen Sie uns, wer reist. Wir bestätigen Hotels und Plätze innerhalb eines Werktags.</p>',
  '<p>日程・客室・スタート時間を選び、旅行者をご入力ください。1営業日以内に確定します。</p>',
  '<p>날짜, 객실, 티타임을 고르고 여행자 정보를 입력하세요. 영업일 기준 1일 내 확정합니다.</p>',
]

/**
 * Left out when the id is a multiple of 5. For a departure on the 20th, cancelling is free until
 * the 13th and costs half until the 17th; after that the whole price is kept. These are words
 * only: nothing here computes a refund, so code that does so must be kept in step by hand.
 */
export const policy: Words = [
  '<p>Free of charge until 7 days before departure, half of the price until 3 days before. Later nothing comes back.</p>',
  '<p>出发前 7 天以上免费取消；3 至 7 天收取一半费用；3 天以内不予退款。</p>',
  '<p>Bis 7 Tage vor der Abreise kostenlos, bis 3 Tage vorher zum halben Preis. Danach kommt nichts zurück.</p>',
  '<p>出発の7日前まで無料、3日前まで料金の50%。それ以降は返金できません。</p>',
  '<p>출발 7일 전까지 무료, 3일 전까지 요금의 50%. 이후에는 환불되지 않습니다.</p>',
]

/** Why a customised package is refused. */
export const reasons = {
  gone: [
    'This package is not sold for that day and party.',
    '该套餐不支持所选日期或人数。',
    'Für diesen Tag und diese Gruppe gibt es das Paket nicht.',
    'この日程・人数では販売していません。',
    '해당 날짜와 인원으로는 판매하지 않습니다.',
  ],
  rooms: [
    'The hotels do not have these rooms.',
    '酒店没有足够的客房。',
    'Diese Zimmer haben die Hotels nicht.',
    'ご希望の客室数をご用意できません。',
    '호텔에 해당 객실이 없습니다.',
  ],
  teeTimes: [
    'One of these tee times is gone. Please choose another.',
    '所选开球时间已被预订，请重新选择。',
    'Eine der Startzeiten ist vergeben. Bitte wählen Sie eine andere.',
    '選択したスタート時間は埋まりました。別の時間をお選びください。',
    '선택한 티타임이 마감되었습니다. 다른 시간을 골라 주세요.',
  ],
  services: [
    'One of the services is no longer offered.',
    '部分服务已下架。',
    'Eine der Leistungen gibt es nicht mehr.',
    '一部のサービスは終了しました。',
    '일부 서비스가 종료되었습니다.',
  ],
  days: [
    'Services can be used on days of the trip only.',
    '服务只能在行程日期内使用。',
    'Leistungen gibt es nur an Tagen der Reise.',
    'サービスは旅行期間中のみ利用できます。',
    '서비스는 여행 기간에만 이용할 수 있습니다.',
  ],
  travellers: [
    'Please give a name for each traveller.',
    '请填写每位出行人的姓名。',
    'Bitte nennen Sie den Namen jedes Reisenden.',
    '旅行者全員の氏名を入力してください。',
    '모든 여행자의 이름을 입력해 주세요.',
  ],
} satisfies Record<string, Words>
