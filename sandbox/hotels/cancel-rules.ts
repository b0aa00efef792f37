/*
 * Holds the cancellation terms shown for each cancel type, as HTML paragraphs in English, Chinese,
 * German, Japanese and Korean. The Record type makes the compiler ask for an entry whenever a
 * cancel type is added. A change to a deadline or share has to be made in all five languages.
 */
import type { CancelType } from '@/golf/course'
import type { Words } from '../words'

/**
 * Each argument becomes its own paragraph, joined without a separator. Texts are inserted as they
 * are, which is why the bold tags in the conditional terms work.
 */
const lines = (...texts: string[]) => texts.map(text => `<p>${text}</p>`).join('')

/** Must match `booking/cancel-terms.ts`. */
export const cancelRules: Record<CancelType, Words> = {
  FREE_CANCEL: [
    lines('Free of charge until 18:00 on the day before you arrive.', 'After that, the whole stay is due.'),
    lines('入住前一天 18:00 前可免费取消。', '逾期取消将收取全部房费。'),
    lines('Kostenlos bis 18:00 Uhr am Tag vor der Anreise.', 'Danach ist der ganze Aufenthalt zu bezahlen.'),
    lines('ご到着前日の18:00まで無料でキャンセルできます。', 'それ以降は宿泊料金の全額を申し受けます。'),
    lines('도착 전날 18:00까지 무료로 취소할 수 있습니다.', '이후에는 숙박 요금 전액이 청구됩니다.'),
  ],
  CONDITION_CANCEL: [
    lines(
      '<b>Up to 7 days before you arrive:</b> free of charge.',
      '<b>Up to 3 days before:</b> half of the price.',
      '<b>Later:</b> the whole price.',
    ),
    lines(
      '<b>入住前 7 天以上：</b>免费取消。',
      '<b>入住前 3 至 7 天：</b>收取 50% 房费。',
      '<b>3 天以内：</b>收取全部房费。',
    ),
    lines(
      '<b>Bis 7 Tage vor der Anreise:</b> kostenlos.',
      '<b>Bis 3 Tage vorher:</b> die Hälfte des Preises.',
      '<b>Später:</b> der volle Preis.',
    ),
    lines('<b>ご到着の7日前まで：</b>無料', '<b>3日前まで：</b>料金の50%', '<b>それ以降：</b>全額'),
    lines('<b>도착 7일 전까지:</b> 무료', '<b>3일 전까지:</b> 요금의 50%', '<b>그 이후:</b> 전액'),
  ],
  REFUSE_CANCEL: [
    lines('This price cannot be cancelled or changed.'),
    lines('该价格预订后不可取消或更改。'),
    lines('Dieser Preis kann weder storniert noch geändert werden.'),
    lines('この料金はキャンセル・変更ができません。'),
    lines('이 요금은 취소하거나 변경할 수 없습니다.'),
  ],
}
