/*
 * Holds the texts and fixed amounts of car rental: what a price includes, what is covered, what
 * can be added at the store, general notes, and the reasons for refusing a request. Texts are
 * lists in a fixed order of languages that starts with English, Chinese, German, Japanese and
 * Korean, so a translation must never be put in another position. Lists may stop early. Tables
 * checked with `satisfies` keep their exact keys, so a misspelled key is found when types are
 * checked.
 */
import type { Text, Words } from '../words'

/** What the price of a car may include, by key. Cancelling is free until the pick-up. */
export const included = {
  cancel: 'FreeCancellation',
  distance: [
    'Unlimited distance',
    '不限里程',
    'Unbegrenzte Kilometer',
    '走行距離無制限',
    '주행거리 무제한',
    'ไม่จำกัดระยะทาง',
    'Kilométrage illimité',
    'Kilometraje ilimitado',
    'Obegränsad körsträcka',
    'Onbeperkt aantal kilometers',
    'Không giới hạn quãng đường',
    'Jarak tanpa had',
    'Jarak tanpa batas',
  ],
  taxes: [
    'Taxes and airport fee',
    '含税费和机场费',
    'Steuern und Flughafengebühr',
    '税金・空港使用料',
    '세금 및 공항 이용료',
    'ภาษีและค่าธรรมเนียมสนามบิน',
    'Taxes et frais d’aéroport',
    'Impuestos y tasa de aeropuerto',
    'Skatter och flygplatsavgift',
    'Belastingen en luchthaventoeslag',
    'Thuế và phí sân bay',
    'Cukai dan caj lapangan terbang',
    'Pajak dan biaya bandara',
  ],
  tank: [
    'Full tank at pick-up',
    '满油取车',
    'Voller Tank bei Abholung',
    '満タン貸出',
    '만탱크 대여',
    'รับรถพร้อมน้ำมันเต็มถัง',
    'Plein fait au départ',
    'Depósito lleno al recoger',
    'Full tank vid upphämtning',
    'Volle tank bij ophalen',
    'Đầy bình khi nhận xe',
    'Tangki penuh semasa ambil',
    'Tangki penuh saat pengambilan',
  ],
  driver: [
    'Second driver at no cost',
    '免费附加驾驶人',
    'Zweiter Fahrer kostenlos',
    '追加運転者1名無料',
    '추가 운전자 1명 무료',
    'เพิ่มคนขับฟรี 1 คน',
    'Deuxième conducteur gratuit',
    'Segundo conductor gratis',
    'Extra förare utan kostnad',
    'Tweede bestuurder gratis',
    'Miễn phí tài xế thứ hai',
    'Pemandu kedua percuma',
    'Pengemudi kedua gratis',
  ],
} satisfies Record<string, Text>

/**
 * One kind of damage or loss, with the part of it that the renter bears. The amount is a plain
 * number of CNY, so showing it in another currency needs a conversion first.
 */
interface Cover {
  name: Words
  /** In CNY. */
  excess: number
}
/**
 * An excess of 0 means that the renter bears no part of the damage, as with damage to others. With
 * 7000, a repair of 10000 would leave 7000 to the renter, and one of 5000 would be borne by the
 * renter in full.
 */
export const covers: Cover[] = [
  { name: ['Damage to the car', '车辆碰撞险', 'Schäden am Auto', '車両損害', '차량 손해'], excess: 7000 },
  { name: ['Theft', '盗抢险', 'Diebstahl', '盗難', '도난'], excess: 7000 },
  { name: ['Damage to others', '第三者责任险', 'Haftpflicht', '対人・対物賠償', '대인·대물 배상'], excess: 0 },
]
/**
 * Kept apart from `covers` because there is no excess to state for these parts. The list ends
 * after German, so readers of other languages depend on a fallback; the naming helpers for places
 * and stores, for example, use Chinese for missing Japanese and English for missing Korean.
 */
export const notCovered: Words = ['Glass, tyres and underbody', '玻璃、轮胎和底盘', 'Glas, Reifen und Unterboden']

/** Paid at the store. Prices are per day, in CNY. */
export const extras: { id: string; name: Words; price: number; maxCount: number }[] = [
  { id: 'zzc_7', name: ['Baby seat', '婴儿座椅', 'Babyschale', 'ベビーシート', '유아용 시트'], price: 68, maxCount: 2 },
  {
    id: 'zzc_8',
    name: ['Child seat', '儿童座椅', 'Kindersitz', 'チャイルドシート', '어린이 카시트'],
    price: 68,
    maxCount: 3,
  },
  {
    id: 'zzc_9',
    name: ['Navigation device', 'GPS导航仪', 'Navigationsgerät', 'カーナビ', '내비게이션'],
    price: 55,
    maxCount: 1,
  },
  {
    id: 'zzc_12',
    name: ['Golf bag rack', '高尔夫球包架', 'Träger für Golfbags', 'ゴルフバッグ用ラック', '골프백 거치대'],
    price: 40,
    maxCount: 2,
  },
]

/**
 * These are rules for display only, and nothing in this table enforces them. Name and text each
 * stop after German, so a language added to one should be added to the other, or a note would mix
 * two languages.
 */
export const notes: { name: Words; text: Words }[] = [
  {
    name: ['Additional driver', '附加驾驶人', 'Weitere Fahrer'],
    text: [
      'Everybody who drives has to come to the office with their driver’s licence and passport.',
      '所有驾驶人均需携带驾照和护照到门店登记。',
      'Alle, die fahren, kommen mit Führerschein und Reisepass in die Station.',
    ],
  },
  {
    name: ['Another car', '车型升级', 'Ein anderes Auto'],
    text: [
      'At the office you may be offered a larger car. It costs more unless you are told in writing that it is free.',
      '门店可能推荐升级车型，除书面注明免费外，均需补差价。',
      'In der Station wird Ihnen vielleicht ein größeres Auto angeboten. Es kostet mehr, wenn nicht schriftlich etwas anderes steht.',
    ],
  },
  {
    name: ['Fines and tolls', '违章和过路费', 'Bußgelder und Maut'],
    text: [
      'Fines and tolls are charged to the card that was shown at pick-up, with a fee for handling them.',
      '违章罚款和过路费将从取车时出示的信用卡扣除，并收取手续费。',
      'Bußgelder und Maut werden der Karte belastet, die bei der Abholung vorlag, dazu eine Bearbeitungsgebühr.',
    ],
  },
  {
    name: ['Fuel', '燃油', 'Tanken'],
    text: [
      'Bring the car back with as much fuel as it had.',
      '还车时油量须与取车时一致。',
      'Geben Sie das Auto mit so viel Kraftstoff zurück, wie es hatte.',
    ],
  },
]

/**
 * `beginSearch` hands out the first three of these and checks in that order, so a request with
 * several problems gets only the first reason. An unknown pick-up or return place gives `noPlace`,
 * and `tooShort` also answers a pick-up date that cannot be read. The 4 hours are only words here;
 * the decision is made by `isLongEnough`, so a new minimum has to be changed in both places.
 */
export const rentalReasons = {
  noPlace: [
    'No cars are rented out at this place.',
    '该地点暂不提供租车服务。',
    'Hier werden keine Autos vermietet.',
    'この場所ではレンタカーをご利用いただけません。',
    '이 장소에서는 렌터카를 이용할 수 없습니다.',
  ],
  tooShort: [
    'A car is rented for at least 4 hours.',
    '租期至少为4小时。',
    'Ein Auto wird für mindestens 4 Stunden vermietet.',
    'レンタル期間は4時間以上です。',
    '대여 시간은 최소 4시간입니다.',
  ],
  passed: [
    'This pick-up time has passed where the car is. Please choose a later one.',
    '当地取车时间已过，请选择更晚的时间。',
    'Diese Abholzeit ist vor Ort schon vorbei. Bitte wählen Sie eine spätere.',
    '現地ではこの受取時刻を過ぎています。別の時刻をお選びください。',
    '현지에서는 이미 지난 픽업 시간입니다. 더 늦은 시간을 선택해 주세요.',
  ],
  expired: [
    'This price is no longer valid. Please search again.',
    '该报价已失效，请重新搜索。',
    'Dieser Preis gilt nicht mehr. Bitte suchen Sie neu.',
    'この料金は無効になりました。もう一度検索してください。',
    '이 요금은 더 이상 유효하지 않습니다. 다시 검색해 주세요.',
  ],
  dearer: [
    'The price of this car has changed. Please search again.',
    '该车型价格已变动，请重新搜索。',
    'Der Preis dieses Autos hat sich geändert. Bitte suchen Sie neu.',
    'この車の料金が変わりました。もう一度検索してください。',
    '이 차량의 요금이 변경되었습니다. 다시 검색해 주세요.',
  ],
  age: [
    'This supplier does not rent to drivers of this age.',
    '该供应商不接受此年龄的驾驶人。',
    'Dieser Anbieter vermietet nicht an Fahrer dieses Alters.',
    'このレンタカー会社では、この年齢の方は運転できません。',
    '이 업체는 해당 연령의 운전자에게 대여하지 않습니다.',
  ],
  noDriver: [
    'Please choose who drives.',
    '请选择主驾驶人。',
    'Bitte wählen Sie, wer fährt.',
    '運転者をお選びください。',
    '운전자를 선택해 주세요.',
  ],
  licence: [
    'This supplier does not accept this type of driver’s license.',
    '该供应商不接受此类驾照。',
    'Dieser Anbieter akzeptiert diese Art von Führerschein nicht.',
    'このレンタカー会社では、この種類の免許証はご利用いただけません。',
    '이 업체는 해당 종류의 면허증을 받지 않습니다.',
  ],
} satisfies Record<string, Words>
