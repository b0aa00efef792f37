/*
 * Keeps the fixed texts of the club market. Each is a tuple in the order English, Chinese, German,
 * Japanese, Korean, from which say picks by the caller's language, so a new text needs all five in
 * this order. Some are HTML fragments that go into the records as they are, others plain text. The
 * purchase terms are keyed by pay mode and name a deposit of 20%, which must agree with
 * depositShare in place-order.
 */
import { payModes } from '@/club-market/service'
import type { Words } from '../words'

/**
 * attributesOf pairs each label with a value. satisfies checks the entries against Words but keeps
 * the exact keys, so a mistyped label doesn't compile.
 */
export const labels = {
  holder: ['Holder', '持卡人', 'Inhaber', '名義', '소유자'],
  fee: ['Annual fee', '年费', 'Jahresbeitrag', '年会費', '연회비'],
  guests: ['Guests', '嘉宾', 'Gäste', '同伴者', '동반자'],
} satisfies Record<string, Words>

/**
 * The used flag of a membership picks the entry. state describes the card and source tells who
 * sells it; detail sends both, preview only the state. The form for selling offers both entries as
 * choices.
 */
export const origins = {
  fresh: {
    state: ['New card', '新卡', 'Neue Karte', '新規', '신규'],
    source: ['From the club', '球会发行', 'Vom Club', 'クラブ発行', '클럽 발행'],
  },
  used: {
    state: ['Used card', '旧卡', 'Gebrauchte Karte', '譲渡', '기존 카드'],
    source: ['From a member', '会员转让', 'Von einem Mitglied', '会員からの譲渡', '회원 양도'],
  },
} satisfies Record<string, Record<string, Words>>

/** By pay mode. */
export const purchaseTerms: Record<number, Words> = {
  1: [
    '<p>You pay the whole price now. We check the card with the club within three working days.</p><p>If the club says no, all of it comes back.</p>',
    '<p>现在支付全款，我们将在 3 个工作日内与球会核验。</p><p>如球会未通过，全额退款。</p>',
    '<p>Sie zahlen jetzt den ganzen Preis. Wir prüfen die Karte binnen drei Werktagen mit dem Club.</p><p>Lehnt er ab, kommt alles zurück.</p>',
    '<p>代金の全額を今お支払いいただきます。3営業日以内にクラブへ確認します。</p><p>クラブが承認しない場合は、全額を返金します。</p>',
    '<p>지금 전액을 결제합니다. 영업일 3일 이내에 클럽에 확인합니다.</p><p>클럽이 승인하지 않으면 전액 환불됩니다.</p>',
  ],
  [payModes.deposit]: [
    '<p>You pay a deposit of 20% now. We check the card with the club within three working days; the balance is due after that.</p><p>If the club says no, the deposit comes back in full.</p>',
    '<p>现在支付 20% 定金，我们将在 3 个工作日内与球会核验，之后支付尾款。</p><p>如球会未通过，定金全额退还。</p>',
    '<p>Sie zahlen jetzt 20 % an. Wir prüfen die Karte binnen drei Werktagen mit dem Club, danach ist der Rest fällig.</p><p>Lehnt er ab, kommt die Anzahlung ganz zurück.</p>',
    '<p>予約金として20%を今お支払いいただきます。3営業日以内にクラブへ確認し、その後に残金をお支払いいただきます。</p><p>クラブが承認しない場合は、予約金を全額返金します。</p>',
    '<p>지금 예약금 20%를 결제합니다. 영업일 3일 이내에 클럽에 확인한 뒤 잔금을 결제합니다.</p><p>클럽이 승인하지 않으면 예약금은 전액 환불됩니다.</p>',
  ],
  [payModes.later]: [
    '<p>You pay nothing now. The club sends you its contract, and you pay there.</p>',
    '<p>现在无需付款。球会将寄送合同，您在球会付款。</p>',
    '<p>Sie zahlen jetzt nichts. Der Club schickt Ihnen den Vertrag, und Sie zahlen dort.</p>',
    '<p>今のお支払いはありません。クラブから契約書が届き、クラブでお支払いいただきます。</p>',
    '<p>지금은 결제하지 않습니다. 클럽이 계약서를 보내 드리며, 클럽에서 결제합니다.</p>',
  ],
}

/**
 * rights is HTML with its own paragraphs, whereas club is plain text that introduction wraps in
 * one. Both serve each club alike, so they can't hold anything that differs between clubs.
 */
export const about = {
  rights: [
    '<p>Members book tee times fourteen days ahead, guests seven. Two mornings a week are kept for members alone. The card opens the range, the locker rooms and the pool.</p><p>Lockers are given out by the year. Whoever passes the card on pays a fee of 5% to the club, and the new holder is asked to a round with the captain. A card that has not been used for three years can be put to rest without a fee.</p>',
    '<p>会员可提前 14 天预订开球时间，嘉宾为 7 天。每周有两个上午仅向会员开放。持卡可使用练习场、更衣室和泳池。</p><p>衣柜按年分配。转让时须向球会支付 5% 的手续费，新持卡人将受邀与队长同场打球。三年未使用的会籍可免费暂停。</p>',
    '<p>Mitglieder buchen Startzeiten vierzehn Tage im Voraus, Gäste sieben. Zwei Vormittage in der Woche gehören den Mitgliedern allein. Die Karte öffnet Driving Range, Umkleiden und Pool.</p><p>Spinde werden jahrweise vergeben. Bei einer Übertragung gehen 5 % an den Club.</p>',
    '<p>会員は14日前から、ゲストは7日前からスタート時間を予約できます。週に2回、午前は会員専用です。練習場、ロッカールーム、プールをご利用いただけます。</p><p>ロッカーは1年ごとの契約です。譲渡の際は5%の手数料をクラブにお支払いいただきます。</p>',
    '<p>회원은 14일 전부터, 동반자는 7일 전부터 티타임을 예약할 수 있습니다. 일주일에 두 번, 오전은 회원 전용입니다. 연습장, 라커룸, 수영장을 이용할 수 있습니다.</p><p>라커는 1년 단위로 배정됩니다. 양도 시 클럽에 5%의 수수료를 냅니다.</p>',
  ],
  club: [
    'Eighteen holes, a clubhouse that stays open until the last group is in, and caddies who have known the greens for years.',
    '18 洞球场，会所营业至最后一组收杆，球童熟知每一片果岭。',
    'Achtzehn Löcher, ein Clubhaus, das offen bleibt, bis der letzte Flight zurück ist, und Caddies, die die Grüns seit Jahren kennen.',
    '18ホール。最後の組が上がるまで開いているクラブハウスと、グリーンを知り尽くしたキャディがお迎えします。',
    '18홀 코스, 마지막 조가 들어올 때까지 여는 클럽하우스, 그린을 오래 보아 온 캐디가 있습니다.',
  ],
} satisfies Record<string, Words>

/**
 * takePurchase answers gone for an unknown price id or one of another membership, and quantity for
 * a number that isn't whole, is below the kind's minimum or exceeds what is left. Two corporate
 * memberships are thus refused even when in stock, as the minimum is 3. takeOffer answers offer
 * for an incomplete form. The refusal for a missing contact comes from the booking words instead.
 */
export const refusals = {
  gone: [
    'This membership is no longer on sale.',
    '该会籍已下架。',
    'Diese Mitgliedschaft wird nicht mehr verkauft.',
    'この会員権は販売を終了しました。',
    '더 이상 판매하지 않는 회원권입니다.',
  ],
  quantity: [
    'So many memberships are not to be had.',
    '可购数量不符。',
    'Diese Anzahl ist nicht zu haben.',
    'この数量では購入できません。',
    '구매할 수 없는 수량입니다.',
  ],
  offer: [
    'Please tell us all that we ask about the card.',
    '请完整填写会籍卡信息。',
    'Bitte machen Sie alle Angaben zur Karte.',
    '会員権の情報をすべて入力してください。',
    '회원권 정보를 모두 입력해 주세요.',
  ],
} satisfies Record<string, Words>
