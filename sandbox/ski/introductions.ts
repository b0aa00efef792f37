/*
 * Writes the introductions and travel directions of a resort in five languages. The long
 * introduction joins the resort's name, one of three characters and a sentence on its size; the
 * short one is that sentence alone. Both take their numbers from figuresOf, so they match the
 * figures shown elsewhere for the resort.
 */
import type { Words } from '../words'
import { figuresOf } from './facts'
import type { Resort } from './resorts'

/**
 * Each text continues a sentence that starts with the resort's name, so it begins with a verb or,
 * in Japanese and Korean, with a particle. A new text must do the same.
 */
const characters: Words[] = [
  [
    'lies at the tree line, with long morning sun and dry snow well into spring. Beginners have a valley of their own; the north face is for those who like it steep and quiet.',
    '位于林线之上，清晨阳光充足，直到春天雪质仍然干爽。初学者有专属山谷，北坡则适合喜欢陡峭与安静的滑雪者。',
    'liegt an der Baumgrenze, mit langer Morgensonne und trockenem Schnee bis in den Frühling. Anfänger haben ein eigenes Tal, die Nordseite ist für alle, die es steil und still mögen.',
    'は森林限界に位置し、朝日が長く当たり、春まで乾いた雪が続きます。初心者には専用の谷があり、北斜面は急で静かなコースです。',
    '은 수목한계선에 자리해 아침 햇살이 길고 봄까지 건조한 눈이 이어집니다. 초보자 전용 골짜기가 있고, 북쪽 사면은 가파르고 조용합니다.',
  ],
  [
    'is a mountain for families: wide runs that meet at one square, a nursery beside the gondola, and hot soup at every second lift.',
    '是适合家庭的雪山：宽阔的雪道汇集到同一个广场，缆车旁有托儿所，每隔一座缆车站就有热汤。',
    'ist ein Berg für Familien: breite Pisten, die an einem Platz zusammenkommen, eine Kinderbetreuung neben der Gondel und heiße Suppe an jedem zweiten Lift.',
    'は家族向けの山です。広いコースはすべて一つの広場に集まり、ゴンドラの隣に託児所、リフト2基ごとに温かいスープがあります。',
    '은 가족을 위한 산입니다. 넓은 슬로프가 한 광장으로 모이고 곤돌라 옆에 놀이방이 있으며, 리프트 두 곳마다 따뜻한 수프가 있습니다.',
  ],
  [
    'gets its snow from the west and keeps it in the shade. The long run from the top to the village takes half an hour, with a view over the whole range.',
    '迎接西来的降雪，并在背阴处长久保存。从山顶到村庄的长雪道要滑半小时，沿途可以眺望整条山脉。',
    'bekommt seinen Schnee aus dem Westen und behält ihn im Schatten. Die lange Abfahrt vom Gipfel ins Dorf dauert eine halbe Stunde, mit Blick über die ganze Kette.',
    'には西から雪が届き、日陰に長く残ります。山頂から村までのロングコースは30分、山脈全体を見渡せます。',
    '에는 서쪽에서 눈이 와서 그늘에 오래 남습니다. 정상에서 마을까지 내려오는 긴 슬로프는 30분이 걸리며 산맥 전체가 보입니다.',
  ],
]

const size = (runs: number, kilometres: number): Words => [
  `${runs} runs with ${kilometres} km in all.`,
  `共有 ${runs} 条雪道，总长 ${kilometres} 公里。`,
  `${runs} Pisten mit zusammen ${kilometres} km.`,
  `全${runs}コース、総延長${kilometres}km。`,
  `슬로프 ${runs}개, 총 ${kilometres}km.`,
]

/**
 * Calls write once per language index. The cast is needed because map returns an array of unknown
 * length, while Words has a fixed number of entries; the list of indices has to match it.
 */
const inEach = (write: (language: number) => string) => [0, 1, 2, 3, 4].map(write) as unknown as Words

export const introductionOf = (resort: Resort) => {
  // The id picks the text, so it stays the same for a resort: 4 % 3 is 1, the mountain for
  // families.
  const character = characters[resort.id % characters.length]!
  const { slopes, kilometres } = figuresOf(resort)
  const figures = size(slopes, kilometres)
  // English and German need a space after the name. Chinese is written without one, and the
  // Japanese and Korean particles attach directly to the name.
  const blank = (language: number) => (language === 0 || language === 2 ? ' ' : '')
  return inEach(
    language => `<p>${resort.name[language]}${blank(language)}${character[language]}</p><p>${figures[language]}</p>`,
  )
}

/**
 * Plain text without paragraph elements, unlike introductionOf.
 */
export const shortIntroductionOf = (resort: Resort) => {
  const { slopes, kilometres } = figuresOf(resort)
  return size(slopes, kilometres)
}

export const directionsTo = ({ id, town: { name } }: Resort): Words => {
  // Ranges from 15 to 60 minutes in steps of five: resort 23 gives 15 + 3 * 5 = 30.
  const minutes = 15 + (id % 10) * 5
  return [
    `<p>${minutes} minutes by shuttle from ${name[0]}, every hour from 07:30 on. By car, snow chains may be needed.</p>`,
    `<p>从${name[1]}乘班车约 ${minutes} 分钟，07:30 起每小时一班。自驾可能需要防滑链。</p>`,
    `<p>${minutes} Minuten mit dem Skibus ab ${name[2]}, stündlich ab 07:30 Uhr. Mit dem Auto können Schneeketten nötig sein.</p>`,
    `<p>${name[3]}からシャトルバスで${minutes}分、07:30から1時間ごとに運行。車の場合はチェーンが必要なことがあります。</p>`,
    `<p>${name[4]}에서 셔틀로 ${minutes}분, 07:30부터 매시간 운행합니다. 자가용은 체인이 필요할 수 있습니다.</p>`,
  ]
}
