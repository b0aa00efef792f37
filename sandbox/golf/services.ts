/*
 * Names the services that a plan can include, in five languages, with the icon name as key.
 */
import type { Words } from '../words'

/** Services that plans can include, by the names of their icons. */
export const services = {
  flag: ['Green fee', '果岭费', 'Greenfee', 'グリーンフィー', '그린피'],
  caddie: ['Caddie', '球童', 'Caddie', 'キャディー', '캐디'],
  cart: ['Golf cart', '球车', 'Golfcart', '乗用カート', '카트'],
  locker: ['Locker and shower', '更衣柜与淋浴', 'Spind und Dusche', 'ロッカー・シャワー', '라커와 샤워'],
  meal: ['Meal at the clubhouse', '会所餐食', 'Mahlzeit im Clubhaus', 'クラブハウスでの食事', '클럽하우스 식사'],
  golf: ['Bucket of practice balls', '练习球一筐', 'Eimer Übungsbälle', '練習ボール1カゴ', '연습공 한 바구니'],
  car: ['Transfer from the hotel', '酒店接送', 'Transfer vom Hotel', 'ホテル送迎', '호텔 픽업'],
} satisfies Record<string, Words>

/**
 * Derived from the table, so a new service there is accepted at once and a misspelt one fails type
 * checking.
 */
export type Service = keyof typeof services
