/*
 * Holds the terms of cancellation for each CancelType as short pieces of HTML in several
 * languages. The lines function builds each text from its sentences when the module loads, and
 * cancelRules gathers them by type. They are only texts: a deadline or share changed here changes
 * what customers read, not what is calculated elsewhere.
 */
import type { CancelType } from '@/golf/course'
import type { Words } from '../words'

/**
 * Wraps each text in a paragraph and joins them without anything between. The texts are inserted
 * as they are, which is why bold marks work, so a literal "<" or "&" must be written as an HTML
 * entity.
 */
const lines = (...texts: string[]) => texts.map(text => `<p>${text}</p>`).join('')

/**
 * The Record requires an entry for every CancelType, so a new type doesn't compile until it has
 * its terms. Each entry lists English, Chinese, German, Japanese and Korean in this order;
 * swapping two would show customers the wrong language.
 */
export const cancelRules: Record<CancelType, Words> = {
  FREE_CANCEL: [
    lines(
      'Free of charge until 18:00 on the day before you play.',
      'After that, and if nobody comes, the whole price is due.',
    ),
    lines('打球前一天 18:00 前可免费取消。', '逾期取消或未到场，将收取全额费用。'),
    lines(
      'Kostenlos bis 18:00 Uhr am Tag vor der Runde.',
      'Danach und bei Nichterscheinen ist der volle Preis fällig.',
    ),
    lines(
      'プレー前日の18:00まで無料でキャンセルできます。',
      'それ以降、または無断キャンセルの場合は全額を申し受けます。',
    ),
    lines('플레이 전날 18:00까지 무료로 취소할 수 있습니다.', '이후 취소하거나 방문하지 않으면 전액이 청구됩니다.'),
  ],
  CONDITION_CANCEL: [
    lines(
      '<b>More than 7 days before:</b> free of charge.',
      '<b>7 to 3 days before:</b> half of the price.',
      '<b>Later:</b> the whole price.',
      'If the course closes because of the weather, you get everything back.',
    ),
    lines(
      '<b>提前 7 天以上：</b>免费取消。',
      '<b>提前 3 至 7 天：</b>收取 50% 费用。',
      '<b>3 天以内：</b>收取全额费用。',
      '如因天气原因球场关闭，全额退款。',
    ),
    lines(
      '<b>Mehr als 7 Tage vorher:</b> kostenlos.',
      '<b>7 bis 3 Tage vorher:</b> die Hälfte des Preises.',
      '<b>Später:</b> der volle Preis.',
      'Schließt der Platz wegen des Wetters, erhalten Sie alles zurück.',
    ),
    lines(
      '<b>7日前より前：</b>無料',
      '<b>7〜3日前：</b>料金の50%',
      '<b>それ以降：</b>全額',
      '天候によりコースが閉鎖された場合は全額返金します。',
    ),
    lines(
      '<b>7일 전까지:</b> 무료',
      '<b>7~3일 전:</b> 요금의 50%',
      '<b>그 이후:</b> 전액',
      '날씨로 코스가 문을 닫으면 전액 환불합니다.',
    ),
  ],
  REFUSE_CANCEL: [
    lines('This special price cannot be cancelled or moved to another day.'),
    lines('特价产品，预订后不可取消或改期。'),
    lines('Dieser Sonderpreis kann weder storniert noch auf einen anderen Tag verlegt werden.'),
    lines('特別料金のため、キャンセル・日程変更はできません。'),
    lines('특가 상품으로 취소하거나 날짜를 바꿀 수 없습니다.'),
  ],
}
