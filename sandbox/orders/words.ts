import type { Words } from '../words'

/** Why something cannot be done with an order. */
export const reasons = {
  noPlan: ['This price is no longer offered.', '该价格已下架。', 'Dieser Preis wird nicht mehr angeboten.', 'この料金は販売を終了しました。', '더 이상 판매하지 않는 요금입니다.'],
  soldOut: ['This price is sold out for the day.', '该日期已售罄。', 'Für diesen Tag ist dieser Preis ausverkauft.', 'この日は売り切れです。', '해당 날짜는 매진되었습니다.'],
  tooLate: ['This tee time has passed.', '该开球时间已过。', 'Diese Startzeit ist vorbei.', 'このスタート時刻は過ぎています。', '이미 지난 티타임입니다.'],
  noTeeTime: ['This tee time is not on offer.', '该开球时间不可预订。', 'Diese Startzeit wird nicht angeboten.', 'このスタート時刻は予約できません。', '예약할 수 없는 티타임입니다.'],
  players: ['Please check the number of players and their names.', '请核对打球人数和姓名。', 'Bitte prüfen Sie Anzahl und Namen der Spieler.', '人数と氏名をご確認ください。', '인원수와 이름을 확인해 주세요.'],
  contact: ['Please tell us how to reach you.', '请填写联系方式。', 'Bitte sagen Sie uns, wie wir Sie erreichen.', '連絡先を入力してください。', '연락처를 입력해 주세요.'],
  coupon: ['This coupon cannot be used for this order.', '该优惠券不适用于此订单。', 'Dieser Gutschein gilt nicht für diese Buchung.', 'このクーポンはこの予約に使えません。', '이 주문에 사용할 수 없는 쿠폰입니다.'],
  points: ['You do not have these points.', '积分不足。', 'So viele Punkte haben Sie nicht.', 'ポイントが不足しています。', '포인트가 부족합니다.'],
  price: ['The price has changed. Please load the page again.', '价格已变动，请刷新页面。', 'Der Preis hat sich geändert. Bitte laden Sie die Seite neu.', '料金が変わりました。ページを再読み込みしてください。', '가격이 변경되었습니다. 페이지를 새로 고쳐 주세요.'],
  noCard: ['Your card gives no discount on this order.', '您的会员卡不适用于此订单。', 'Ihre Karte bringt bei dieser Buchung keinen Rabatt.', 'お持ちのカードはこの予約では割引になりません。', '보유하신 카드로 할인되지 않는 주문입니다.'],
  cardBalance: ['The balance of your card does not cover this order.', '会员卡余额不足。', 'Das Guthaben Ihrer Karte reicht für diese Buchung nicht.', 'カードの残高が不足しています。', '카드 잔액이 부족합니다.'],
  wrongPassword: ['The payment PIN is wrong.', '支付密码错误。', 'Die Zahlungs-PIN ist falsch.', '支払いPINが違います。', '결제 비밀번호가 올바르지 않습니다.'],
  locked: [
    'The payment PIN was wrong five times. Please try again in ten minutes, or set a new one.', '支付密码已连续输错五次，请十分钟后再试或重置密码。',
    'Die Zahlungs-PIN war fünfmal falsch. Bitte versuchen Sie es in zehn Minuten wieder oder vergeben Sie eine neue.',
    '支払いPINを5回間違えました。10分後にもう一度お試しいただくか、再設定してください。', '결제 비밀번호를 다섯 번 잘못 입력했습니다. 10분 후 다시 시도하거나 재설정해 주세요.',
  ],
  sameDay: [
    'You have another round on this day. Book again if you want both.', '您当天已有一场球的预订。如需继续，请再次点击预订。',
    'Sie haben an diesem Tag schon eine Runde. Buchen Sie noch einmal, wenn Sie beide möchten.', '同じ日に別の予約があります。両方ご希望の場合は、もう一度予約してください。', '같은 날 다른 예약이 있습니다. 둘 다 원하시면 다시 예약해 주세요.',
  ],
  guestCode: ['The verification code is wrong.', '验证码错误。', 'Der Bestätigungscode ist falsch.', '認証コードが違います。', '인증 코드가 올바르지 않습니다.'],
  noOrder: ['This order does not exist.', '订单不存在。', 'Diese Buchung gibt es nicht.', 'この予約は見つかりません。', '존재하지 않는 주문입니다.'],
  overdue: ['The time to pay is over. Please book again.', '支付已超时，请重新下单。', 'Die Zahlungsfrist ist abgelaufen. Bitte buchen Sie neu.', '支払い期限が過ぎました。もう一度予約してください。', '결제 기한이 지났습니다. 다시 예약해 주세요.'],
  noCancel: ['This order can no longer be cancelled.', '该订单不可取消。', 'Diese Buchung kann nicht mehr storniert werden.', 'この予約はキャンセルできません。', '취소할 수 없는 주문입니다.'],
  noReason: ['Please tell us why you cancel.', '请填写取消原因。', 'Bitte nennen Sie uns den Grund der Stornierung.', 'キャンセルの理由を入力してください。', '취소 사유를 입력해 주세요.'],
  noRefund: ['There is nothing to be returned for this order.', '该订单没有可退款项。', 'Für diese Buchung ist nichts zurückzuzahlen.', 'この予約に返金する金額はありません。', '환불할 금액이 없는 주문입니다.'],
  yuanOnly: ['Balances pay orders in CNY only.', '余额仅可支付人民币订单。', 'Guthaben bezahlen nur Buchungen in CNY.', '残高で支払えるのは人民元の予約のみです。', '잔액은 CNY 주문에만 사용할 수 있습니다.'],
} satisfies Record<string, Words>

export const accepted = {
  cancelled: ['The order has been cancelled.', '订单已取消。', 'Die Buchung ist storniert.', '予約をキャンセルしました。', '주문이 취소되었습니다.'],
} satisfies Record<string, Words>
