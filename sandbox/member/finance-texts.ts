/*
 * Translates records by looking up whole English strings, so records hold plain English and need
 * no text keys. The fixed sample texts and those added by registerText share one map for the whole
 * module. A text must be registered before translated runs on a record that contains it, otherwise
 * it stays English.
 */
import type { Say, Words } from '../words'

/** The texts in the sample finance records, with their translations. */
const texts: Words[] = [
  [
    '<p>1,000 points are worth CNY 10. They are spent in steps of 1,000.</p>',
    '<p>1,000 积分可抵 CNY 10，以 1,000 积分为单位使用。</p>',
    '<p>1.000 Punkte sind CNY 10 wert. Sie werden in Schritten von 1.000 eingelöst.</p>',
    '<p>1,000ポイントをCNY 10として、1,000ポイント単位でご利用いただけます。</p>',
    '<p>1,000포인트는 CNY 10의 가치가 있으며 1,000포인트 단위로 사용합니다.</p>',
  ],
  [
    'Golf, hotels and travel packages',
    '适用于高尔夫、酒店和旅游套餐',
    'Golf, Hotels und Reisepakete',
    'ゴルフ・ホテル・旅行プランに利用可',
    '골프, 호텔, 여행 패키지에 사용 가능',
  ],
  [
    'CNY 100 off a round',
    '打球立减 CNY 100',
    'CNY 100 Rabatt auf eine Runde',
    'ゴルフCNY 100割引',
    '라운드 CNY 100 할인',
  ],
  ['One fifth off', '打球八折', 'Ein Fünftel Rabatt', 'ゴルフ20％オフ', '라운드 20% 할인'],
  ['CNY 300 at most', '最高减 CNY 300', 'höchstens CNY 300', '最大CNY 300割引', '최대 CNY 300 할인'],
  [
    'CNY 50 off a hotel night',
    '酒店立减 CNY 50',
    'CNY 50 Rabatt auf eine Hotelnacht',
    'ホテル1泊CNY 50割引',
    '호텔 1박 CNY 50 할인',
  ],
  ['Welcome', '新会员礼券', 'Willkommen', '入会特典', '가입 환영'],
  ['until 31 Dec 2027', '有效期至 2027-12-31', 'bis 31.12.2027', '2027-12-31まで', '2027-12-31까지'],
  ['until 30 Jun 2027', '有效期至 2027-06-30', 'bis 30.06.2027', '2027-06-30まで', '2027-06-30까지'],
  ['from 1 Oct 2027', '2027-10-01 起可用', 'ab 01.10.2027', '2027-10-01から', '2027-10-01부터'],
  ['until 1 Mar 2026', '有效期至 2026-03-01', 'bis 01.03.2026', '2026-03-01まで', '2026-03-01까지'],
]
/**
 * The key is the exact English text, so changing a sample record by one character ends its
 * translation.
 */
const byEnglish = new Map(texts.map(words => [words[0], words]))

/** Registers the translations of another text. Returns the English text, which records contain. */
export const registerText = (words: Words) => {
  // Registering the same English text again replaces its entry, so equal coupons add no further
  // ones.
  byEnglish.set(words[0], words)
  return words[0]
}

/** Translates the texts in a record. */
export const translated = <Held extends object>(held: Held, say: Say) =>
  JSON.parse(JSON.stringify(held), (_, value: unknown) => {
    // The reviver sees nested values too. The result is a copy, and fields that are undefined
    // disappear from it.
    const words = typeof value === 'string' && byEnglish.get(value)
    return words ? say(words) : value
  }) as Held
