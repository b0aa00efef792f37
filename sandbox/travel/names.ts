/*
 * Supplies names and subtitles for generated holidays in five languages. Name templates contain
 * "~", which `namedAfter` fills with a town, and `subtitleOf` builds a line from nights, rounds
 * and one extra. Everything relies on position: index 0 is English, then come Chinese, German,
 * Japanese and Korean, and the separators in `commas` follow the same order.
 */
import type { Land } from '../places'
import type { Words } from '../words'

/** Names for generated holidays. "~" is replaced by the town. */

export const golfNames: Record<Land, Words[]> = {
  sea: [
    ['~: golf by the sea', '~海岸高尔夫假期', '~: Golf am Meer', '~ 海辺のゴルフ旅', '~ 바닷가 골프 여행'],
    [
      '~: salt air and late rounds',
      '~海风与日落球场',
      '~: Seeluft und späte Runden',
      '~ 潮風と夕暮れゴルフ',
      '~ 노을 지는 바다 골프',
    ],
    [
      '~: a room above the water',
      '枕海而眠，~球旅',
      '~: ein Zimmer über dem Wasser',
      '~ 海を望む宿とゴルフ',
      '~ 바다 전망 골프 여행',
    ],
  ],
  forest: [
    ['~: golf among old trees', '~林间高尔夫假期', '~: Golf unter alten Bäumen', '~ 森のゴルフ旅', '~ 숲속 골프 여행'],
    ['~: quiet fairways', '~静谧球道之旅', '~: stille Fairways', '~ 静かなフェアウェイ', '~ 고요한 페어웨이'],
    ['~ for four friends', '~好友四人球旅', '~ für vier Freunde', '~ 仲間とゴルフ旅', '~ 친구와 떠나는 골프'],
  ],
  desert: [
    ['~: green in the desert', '~沙漠绿洲球旅', '~: Grün in der Wüste', '~ 砂漠のゴルフ旅', '~ 사막 골프 여행'],
    [
      '~: golf in the winter sun',
      '~冬日暖阳球旅',
      '~: Golf in der Wintersonne',
      '~ 冬の陽だまりゴルフ',
      '~ 따뜻한 겨울 골프',
    ],
  ],
  mountain: [
    ['~: golf in clear air', '~高山高尔夫假期', '~: Golf in klarer Luft', '~ 高原のゴルフ旅', '~ 고원 골프 여행'],
    [
      '~: rounds with a mountain view',
      '~群山环抱的球旅',
      '~: Runden mit Bergblick',
      '~ 山を望むゴルフ旅',
      '~ 산을 바라보는 골프',
    ],
  ],
}

/**
 * The town stands at the start, in the middle or at the end, depending on the language. That is
 * why each text has its own "~" instead of the town being put in front.
 */
export const plainNames: Words[] = [
  ['~ on foot', '漫步~', '~ zu Fuß', '歩いて楽しむ~', '걸어서 만나는 ~'],
  ['~: markets and kitchens', '~市集与美食', '~: Märkte und Küchen', '~ 市場と食の旅', '~ 시장과 맛 기행'],
  ['~ at a slow pace', '慢游~', '~ in aller Ruhe', 'のんびり~', '느긋한 ~ 여행'],
  ['~ with children', '~亲子假期', '~ mit Kindern', '家族で~', '아이와 함께 ~'],
  ['~ through a lens', '镜头里的~', '~ durch die Linse', 'カメラと歩く~', '사진으로 담는 ~'],
]

export const saleNames: Words[] = [
  ['~: weekday mornings', '~平日早场特惠', '~: Werktags am Morgen', '~ 平日朝のゴルフ', '~ 평일 오전 골프'],
  ['~: rounds until sunset', '~黄昏场特惠', '~: Runden bis Sonnenuntergang', '~ 夕方のゴルフ', '~ 오후 골프 특가'],
  [
    '~: golf at short notice',
    '~说走就走的球局',
    '~: Golf kurz entschlossen',
    '~ 思い立ったらゴルフ',
    '~ 바로 떠나는 골프',
  ],
]

/**
 * Used for holidays with golf only; the others get `guided`.
 */
const extras: Words[] = [
  ['breakfast included', '含早餐', 'mit Frühstück', '朝食付き', '조식 포함'],
  ['transfers included', '含接送', 'mit Transfers', '送迎付き', '차량 포함'],
  ['caddie and cart included', '含球童与球车', 'mit Caddie und Cart', 'キャディ・カート付き', '캐디와 카트 포함'],
]
const guided: Words = ['with a guide', '含导游', 'mit Reiseleitung', 'ガイド付き', '가이드 포함']

/**
 * Only a count of exactly 1 takes the singular.
 */
const counted = (count: number, [one, many]: [string, string]) => `${count} ${count === 1 ? one : many}`

/**
 * Chinese, Japanese and Korean have no separate plural here, so the number is simply put in front.
 */
const nightWords = (count: number): Words => [
  counted(count, ['night', 'nights']),
  `${count}晚`,
  counted(count, ['Nacht', 'Nächte']),
  `${count}泊`,
  `${count}박`,
]
const roundWords = (count: number): Words => [
  counted(count, ['round', 'rounds']),
  `${count}场球`,
  counted(count, ['Runde', 'Runden']),
  `${count}ラウンド`,
  `${count}라운드`,
]

/**
 * The length of this list decides how many languages `listed` returns. A new language needs a
 * separator here, or its subtitles would be missing.
 */
const commas = [', ', '，', ', ', '、', ', ']

/** Joins texts by commas, in every language. */
const listed = (parts: Words[]) =>
  commas.map((comma, language) => parts.map(part => part[language]).join(comma)) as unknown as Words

/**
 * Zero nights or rounds are left out. `extra` may be any whole number from 0, as it wraps around:
 * 3 nights, 2 rounds and extra 4 give 4 % 3 = 1, thus "3 nights, 2 rounds, transfers included".
 * Without rounds, `extra` has no effect.
 */
export const subtitleOf = (nights: number, rounds: number, extra: number) =>
  listed([
    ...(nights ? [nightWords(nights)] : []),
    ...(rounds ? [roundWords(rounds)] : []),
    rounds ? extras[extra % extras.length]! : guided,
  ])

/**
 * A town without a name in some language appears under its first name. `map` loses the fixed
 * length of `Words`, hence the cast.
 */
export const namedAfter = (town: Words, name: Words) =>
  name.map((text, language) => text!.replace('~', town[language] || town[0])) as unknown as Words
