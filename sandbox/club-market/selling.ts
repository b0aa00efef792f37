/*
 * Serves members who want to sell a card: sellOptions sends the choices of the form, and takeOffer
 * checks the answers. Both read the same list of questions, so a question added there is both
 * shown and required.
 */
import type { CardOffer, SellOptions } from '@/club-market/service'
import { refuse, type Arrived, type Caller } from '../commands'
import { sayIn, type Say, type Words } from '../words'
import { brands } from './brands'
import { kinds } from './kinds'
import { origins, refusals } from './words'

const asked: { id: number; name: Words; values: Words[] }[] = [
  {
    id: 11,
    name: ['Kind of membership', '会籍类型', 'Art der Mitgliedschaft', '会員権の種類', '회원권 종류'],
    values: kinds.map(({ name }) => name),
  },
  {
    id: 12,
    name: ['Years left', '剩余年限', 'Restlaufzeit', '残りの年数', '남은 기간'],
    values: [
      ['Up to five', '5 年以内', 'Bis fünf Jahre', '5年以内', '5년 이하'],
      ['More than five', '5 年以上', 'Über fünf Jahre', '5年超', '5년 초과'],
      ['For life', '终身', 'Auf Lebenszeit', '終身', '평생'],
    ],
  },
]
/**
 * The position plus 1 is the id sent for both from and card_type, so 1 is fresh and 2 is used.
 */
const states = [origins.fresh, origins.used]

/**
 * The id of an answer is the question's id times 10 plus its position: 110 to 113 for the kinds,
 * 120 to 122 for the years. An eleventh answer to question 11 would collide with 120.
 */
export const sellOptions = (say: Say): SellOptions => ({
  from: states.map(({ source }, place) => ({ id: place + 1, name: say(source) })),
  brand_list: brands.map(({ id, name }) => ({ id, name: say(name) })),
  card_type: states.map(({ state }, place) => ({ id: place + 1, name: say(state) })),
  dynamic: asked.map(({ id, name, values }) => ({
    id,
    type_name: say(name),
    values: values.map((value, place) => ({ id: id * 10 + place, type_name: say(value) })),
  })),
})

/** Accepts an offer that answers all questions. It isn't put on sale, as it would have to be reviewed first. */
export const takeOffer = (offer: Arrived<CardOffer>, { language }: Caller) => {
  const { dynamic } = offer as unknown as { dynamic?: Record<string, string> }
  // Number turns a missing choice into NaN and a zero into 0, and both fail. Each question needs
  // an entry that isn't empty under its own id. The result can be NaN or 0 as well as a boolean,
  // so it is only tested as yes or no.
  const complete =
    offer.agree === '1' &&
    Number(offer.brand_id) &&
    Number(offer.card_type) &&
    Number(offer.from) &&
    asked.every(({ id }) => dynamic?.[id])
  return complete ? { succeed: 1, data: [] } : refuse(sayIn(language)(refusals.offer))
}
