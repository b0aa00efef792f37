/*
 * Holds the cancellation terms that customers read, for each cancel type in five languages, as
 * ready-made HTML. The languages keep one order throughout: English, Chinese, German, Japanese,
 * Korean. The texts only describe the terms; no refund is computed from them, so a change of
 * wording here changes nothing in the amounts.
 */
import type { CancelType } from '@/golf/course'
import type { Words } from '../words'

/**
 * Gives each text a paragraph element of its own and joins them without a separator, so the four
 * condition lines become one string.
 */
const lines = (...texts: string[]) => texts.map(text => `<p>${text}</p>`).join('')

/**
 * The Record type demands an entry for each CancelType, so a new type does not compile until its
 * texts are added.
 */
export const cancelRules: Record<CancelType, Words> = {
  FREE_CANCEL: [
    lines('Free of charge until 18:00 on the day before. After that the whole price is due.'),
    lines('滑雪前一天 18:00 前可免费取消，逾期收取全额费用。'),
    lines('Kostenlos bis 18:00 Uhr am Vortag. Danach ist der volle Preis fällig.'),
    lines('前日の18:00まで無料でキャンセルできます。それ以降は全額を申し受けます。'),
    lines('전날 18:00까지 무료로 취소할 수 있습니다. 이후에는 전액이 청구됩니다.'),
  ],
  CONDITION_CANCEL: [
    lines(
      'More than 7 days before: free of charge.',
      '7 to 3 days before: half of the price.',
      'Later: the whole price.',
      'If the lifts stand still because of the wind, you get everything back.',
    ),
    lines(
      '提前 7 天以上：免费取消。',
      '提前 3 至 7 天：收取 50% 费用。',
      '3 天以内：收取全额费用。',
      '如因大风缆车停运，全额退款。',
    ),
    lines(
      'Mehr als 7 Tage vorher: kostenlos.',
      '7 bis 3 Tage vorher: die Hälfte des Preises.',
      'Später: der volle Preis.',
      'Stehen die Lifte wegen des Windes still, erhalten Sie alles zurück.',
    ),
    lines('7日前より前：無料', '7〜3日前：料金の50%', 'それ以降：全額', '強風でリフトが運休した場合は全額返金します。'),
    lines('7일 전까지: 무료', '7~3일 전: 요금의 50%', '그 이후: 전액', '강풍으로 리프트가 멈추면 전액 환불합니다.'),
  ],
  REFUSE_CANCEL: [
    lines('This ticket cannot be cancelled or moved to another day.'),
    lines('此票预订后不可取消或改期。'),
    lines('Diese Karte kann weder storniert noch auf einen anderen Tag verlegt werden.'),
    lines('このチケットはキャンセル・日程変更ができません。'),
    lines('취소하거나 날짜를 바꿀 수 없는 티켓입니다.'),
  ],
}
