/*
 * Groups the kinds of goods into the four categories of the mall. The commands find a category by
 * its id, the records turn it into what is sent, and its goods are found through their kinds, not
 * listed here.
 */
import type { GoodsKind, PictureKind } from '../pictures/index.mjs'
import type { Words } from '../words'

export interface Category {
  id: number
  title: Words
  subtitle: Words
  picture: `${PictureKind}-${number}`
  /**
   * Each of the seven kinds stands in one category, so the 150 goods are split without overlap:
   * 44, 43, 21 and 42. A kind left out would be in no category's list.
   */
  kinds: GoodsKind[]
}

export const categories: Category[] = [
  {
    id: 1,
    title: ['Clubs and balls', '球杆与球', 'Schläger und Bälle', 'クラブとボール', '클럽과 볼'],
    subtitle: [
      'New for the first tee',
      '第一洞的新装备',
      'Neu für den ersten Abschlag',
      '1番ホールへの新しい相棒',
      '첫 티를 위한 새 장비',
    ],
    picture: 'golf-forest-9',
    kinds: ['driver', 'balls'],
  },
  {
    id: 2,
    title: ['Sun and rain', '晴雨装备', 'Sonne und Regen', '晴れの日も雨の日も', '햇빛과 비'],
    subtitle: [
      'Dressed for eighteen holes of anything',
      '十八洞，风雨无阻',
      'Gerüstet für achtzehn Löcher bei jedem Wetter',
      'どんな天気の18ホールにも',
      '어떤 날씨의 18홀에도',
    ],
    picture: 'golf-sea-9',
    kinds: ['umbrella', 'cap'],
  },
  {
    id: 3,
    title: ['To wear', '服饰', 'Zum Anziehen', 'ウェア', '의류'],
    subtitle: [
      'From the range to the clubhouse',
      '从练习场到会所',
      'Von der Range bis ins Clubhaus',
      '練習場からクラブハウスまで',
      '연습장에서 클럽하우스까지',
    ],
    picture: 'golf-desert-9',
    kinds: ['polo'],
  },
  {
    id: 4,
    title: ['On the way', '随行', 'Für unterwegs', 'おでかけに', '이동할 때'],
    subtitle: ['All that comes along', '随身所需', 'Alles, was mitkommt', '一緒に持っていくもの', '함께 챙길 것들'],
    picture: 'golf-mountain-9',
    kinds: ['bag', 'bottle'],
  },
]
