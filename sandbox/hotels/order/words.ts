/*
 * Holds the texts for hotel orders: refusals, notes on the stages, the introduction of the booking
 * form and the Wi-Fi label. The position in a list stands for the language, in the order English,
 * Chinese, German, Japanese, Korean, so a new text has to follow it.
 */
import type { Stage } from '../../booking/order'
import type { Words } from '../../words'

/**
 * `satisfies` checks the lists but keeps the exact keys, so a misspelled reason fails to compile.
 * The tests look for parts of the English sentences and have to change along with them.
 */
export const reasons = {
  full: [
    'There are not enough rooms left for these nights.',
    '所选日期房量不足。',
    'Für diese Nächte sind nicht genug Zimmer frei.',
    'ご希望の日程では空室が足りません。',
    '선택한 날짜에 남은 객실이 부족합니다.',
  ],
  guests: [
    'Please enter the name of every guest.',
    '请填写每位入住人的姓名。',
    'Bitte geben Sie die Namen aller Gäste an.',
    '宿泊者全員の氏名を入力してください。',
    '모든 투숙객의 이름을 입력해 주세요.',
  ],
} satisfies Record<string, Words>

/** The duration of a stage, if it is limited, and a description. */
export const progress: Partial<Record<Stage, { time?: Words; message: Words }>> = {
  unpaid: {
    message: [
      'We hold the room for you until then.',
      '我们将为您保留房间至付款截止。',
      'So lange halten wir das Zimmer für Sie frei.',
      'それまでお部屋を確保します。',
      '그때까지 객실을 확보해 둡니다.',
    ],
  },
  received: {
    time: ['30 min', '30分钟', '30 Min.', '30分', '30분'],
    message: [
      'The hotel is confirming your booking.',
      '酒店正在确认您的预订。',
      'Das Hotel bestätigt gerade Ihre Buchung.',
      'ホテルが予約を確認しています。',
      '호텔에서 예약을 확인하고 있습니다.',
    ],
  },
  ready: {
    message: [
      'Your room is waiting for you.',
      '房间已为您准备好。',
      'Ihr Zimmer ist für Sie reserviert.',
      'お部屋をご用意してお待ちしております。',
      '객실이 예약되었습니다.',
    ],
  },
  cancelled: {
    message: [
      'The room is no longer held.',
      '房间已取消保留。',
      'Das Zimmer ist nicht mehr reserviert.',
      'お部屋の確保は解除されました。',
      '객실 예약이 해제되었습니다.',
    ],
  },
}

/**
 * The texts contain HTML paragraphs, so they have to be shown as markup. The time of 15:00 also
 * appears in `bookStay`, as the start of the stay, and in the arrival times of `roomPrice`; the
 * three must agree.
 */
export const intro: Words = [
  '<p>Check-in from 15:00. The hotel keeps your room for the whole first night.</p><p>Extra beds are paid for at the hotel.</p>',
  '<p>15:00 以后办理入住。酒店将为您整晚保留房间。</p><p>加床费用请到店支付。</p>',
  '<p>Check-in ab 15:00 Uhr. Das Hotel hält Ihr Zimmer die ganze erste Nacht frei.</p><p>Zustellbetten werden vor Ort bezahlt.</p>',
  '<p>チェックインは15:00からです。お部屋は初日の夜を通して確保します。</p><p>エキストラベッドの料金は現地でお支払いください。</p>',
  '<p>체크인은 15:00부터입니다. 첫날 밤 내내 객실을 확보해 둡니다.</p><p>추가 침대 요금은 호텔에서 결제합니다.</p>',
]

export const wifi: Words = ['Wi-Fi', '无线网络', 'WLAN', 'Wi-Fi', '와이파이']
