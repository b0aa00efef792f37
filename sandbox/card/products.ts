/*
 * Builds the membership plans and balance cards that the sandbox sells, as fixed lists computed
 * once when the module loads. plansIn and cardsIn then turn these lists into the shape of the
 * service's answers. Names pass through unchanged, while intros and rules are kept as Words and
 * put into the caller's language by say at each call.
 */
import type { CardOnSale, Plan } from '@/card/service'
import { registerText } from '../member/finance-texts'
import { pictureAddress } from '../pictures/address'
import type { Say, Words } from '../words'

/** The plans and cards on sale. Their names are the same in every language. */

const years = { plan: 1, card: 3 }

/**
 * Entries belong to plans by position: the first to Solo, the last to Family. Within an entry the
 * order is English, Chinese, German, Japanese, Korean, as in the texts below.
 */
const companions: Words[] = [
  [
    'Card prices at partner courses',
    '合作球场享会员价',
    'Kartenpreise auf Partnerplätzen',
    '提携コースで会員価格',
    '제휴 골프장 회원가',
  ],
  [
    'Card prices at partner courses for you and one guest',
    '您和一位同伴在合作球场享会员价',
    'Kartenpreise auf Partnerplätzen für Sie und einen Gast',
    '提携コースで本人と同伴者1名が会員価格',
    '본인과 동반자 1명 제휴 골프장 회원가',
  ],
  [
    'Card prices at partner courses for you and three guests',
    '您和三位同伴在合作球场享会员价',
    'Kartenpreise auf Partnerplätzen für Sie und drei Gäste',
    '提携コースで本人と同伴者3名が会員価格',
    '본인과 동반자 3명 제휴 골프장 회원가',
  ],
]
const planRule: Words = [
  '<p>Show the card at the front desk. It is not to be passed on.</p>',
  '<p>请在前台出示会员卡，仅限本人使用。</p>',
  '<p>Zeigen Sie die Karte am Empfang. Sie ist nicht übertragbar.</p>',
  '<p>フロントでカードをご提示ください。譲渡はできません。</p>',
  '<p>프런트에서 카드를 제시해 주세요. 양도할 수 없습니다.</p>',
]
const cardIntro: Words = [
  'Every round from one balance',
  '一卡畅打，余额支付',
  'Jede Runde aus einem Guthaben',
  '1つの残高ですべてのラウンドを',
  '하나의 잔액으로 모든 라운드를',
]
const cardRule: Words = [
  '<p>The balance pays bookings in CNY, together with the payment PIN. It is not paid out.</p>',
  '<p>余额可支付人民币订单，使用时需输入支付密码，不可提现。</p>',
  '<p>Das Guthaben bezahlt Buchungen in CNY, zusammen mit der Zahlungs-PIN. Es wird nicht ausgezahlt.</p>',
  '<p>残高は人民元の予約に、支払いPINと共にご利用いただけます。払い戻しはできません。</p>',
  '<p>잔액은 결제 비밀번호와 함께 CNY 주문에 사용할 수 있으며 환급되지 않습니다.</p>',
]

/**
 * The place in the name list decides the rest: Family has place 2, so id 3, 2 ** 2 = 4 players,
 * price 980 + 700 * 2 = 2380 and renewal 2380 * 0.8 = 1904. A fourth name needs a fourth entry in
 * companions, or its intro is undefined.
 */
const planOf = (name: string, place: number) => {
  const players = 2 ** place
  const price = 980 + 700 * place
  return { id: place + 1, name: `Q.L.M ${name}`, players, price, renewal: price * 0.8, intro: companions[place]! }
}
export const plans = ['Solo', 'Companion', 'Family'].map(planOf)
export type SoldPlan = (typeof plans)[number]
export const rules = { plan: planRule, card: cardRule }
/** These texts also appear in the members' records. */
;[planRule, ...companions].forEach(registerText)
export { cardIntro, years }

/**
 * The value doubles from card to card: 5000, 10000, 20000. Ids start at 1 as they do for plans, so
 * an id alone doesn't tell a plan from a card.
 */
export const cards = ['Silver', 'Gold', 'Platinum'].map((name, place) => ({
  id: place + 1,
  name: `Q.L.M ${name}`,
  value: 5000 * 2 ** place,
}))
export type SoldCard = (typeof cards)[number]

export const plansIn = (say: Say): Plan[] =>
  plans.map(({ id, name, intro, price, renewal }) => ({
    plan_id: id,
    plan_name: name,
    plan_intro: say(intro),
    plan_rule: say(planRule),
    first_price: price,
    renew_price: renewal,
    valid_period_months: years.plan,
    classify: { pic: pictureAddress(`golf-sea-${id + 20}`) },
  }))

export const cardsIn = (say: Say): CardOnSale[] =>
  cards.map(({ id, name, value }) => ({
    card_id: id,
    title: name,
    intro: say(cardIntro),
    rule: say(cardRule),
    recharge_amount: value,
    validity: years.card,
    pic: pictureAddress(`golf-mountain-${id + 20}`),
  }))
