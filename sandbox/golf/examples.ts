import type { Course } from './courses'

/** Courses for rare cases, and those that the home tab's banners promise. */
export const examples: Record<number, Partial<Course>> = {
  /** Has everything. */
  1: {
    score: 4.8,
    reviews: 1236,
    standing: 0.9,
    cover: 4,
    hasVideo: true,
    cardPartner: true,
    offers: 8,
    daysOnSale: 120,
    closedOn: undefined,
  },
  /** By the sea, with the best rating. */
  2: { score: 4.9, reviews: 742, standing: 0.95, cover: 33 },
  /** No pictures. */
  3: { pictures: 0 },
  /** High in the mountains. */
  4: { score: 4.7, reviews: 388, cover: 2 },
  /** Sold out today and tomorrow. */
  5: { score: 4.9, reviews: 954, standing: 0.8, fullFor: 2, closedOn: undefined },
  /** Prices in yen beside those in the member's currency. */
  6: { score: 4.6, reviews: 217, localPrices: true },
  /** In the desert, and lit at night. */
  7: { offers: 10, pictures: 7, score: 4.8, reviews: 505, standing: 0.85, cover: 8, hasVideo: true, localPrices: true },
  /** No coordinates. */
  8: { position: undefined },
  /** No reviews. */
  9: { score: 0, reviews: 0 },
  /** Closed for two weeks. */
  10: { closedFor: 14 },
  /** A very long name. */
  11: {
    name: [
      'Thousand Paper Lanterns of the Northern Kingdom International Golf & Country Club, Old Teak Forest Championship Course',
      '北国千盏天灯国际高尔夫乡村俱乐部（古柚木林锦标赛球场）',
    ],
  },
  /** Every kind of plan. */
  12: { offers: 10, pictures: 6, localPrices: true, cardPartner: true, closedOn: undefined },
  /** Sells nothing online. */
  13: { offers: 0 },
}
