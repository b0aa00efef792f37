import type { Course } from '../courses'
import type { Offer } from '../offers'
import type { Service } from '../services'
import type { Words } from '../../words'

/** A service at extra cost, in CNY. */
interface GolfExtra {
  id: number
  name: Words
  icon: Service
  price: number
  /** Charged for odd numbers of players, for even ones, for each player, or once. */
  per: 'odd' | 'even' | 'player' | 'order'
  optional?: boolean
}

const extras: GolfExtra[] = [
  {
    id: 11,
    name: [
      'A cart of its own for the odd player',
      '单数球员独享球车',
      'Eigenes Cart für den einzelnen Spieler',
      '奇数人数時のカート追加料金',
      '홀수 인원 카트 추가',
    ],
    icon: 'cart',
    price: 40,
    per: 'odd',
  },
  { id: 12, name: ['Insurance', '球员保险', 'Versicherung', '保険', '보험'], icon: 'flag', price: 10, per: 'player' },
  {
    id: 13,
    name: ['Second caddie', '第二名球童', 'Zweiter Caddie', 'キャディー追加', '캐디 추가'],
    icon: 'caddie',
    price: 60,
    per: 'even',
  },
  {
    id: 14,
    name: [
      'Cool box with drinks',
      '冰镇饮料箱',
      'Kühlbox mit Getränken',
      'クーラーボックス（飲み物付き）',
      '음료 아이스박스',
    ],
    icon: 'meal',
    price: 25,
    per: 'order',
    optional: true,
  },
  {
    id: 15,
    name: ['Bucket of practice balls', '练习球一筐', 'Eimer Übungsbälle', '練習ボール1カゴ', '연습공 한 바구니'],
    icon: 'golf',
    price: 30,
    per: 'player',
    optional: true,
  },
]

/** A third of the courses has all extras, another third only the optional ones. */
export const extrasOf = ({ id }: Course, { pay }: Offer) =>
  pay !== 'ahead' || id % 3 === 0 ? [] : extras.filter(({ optional }) => id % 3 === 1 || optional)

export const timesFor = ({ per }: GolfExtra, players: number) =>
  ({ odd: players % 2, even: players % 2 ? 0 : 1, player: players, order: 1 })[per]
