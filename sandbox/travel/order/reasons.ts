import type { Words } from '../../words'

/** Why an order for a holiday is refused. Reasons for all kinds of orders are in `booking/words.ts`. */
export const holidayReasons = {
  gone: [
    'This holiday is no longer offered.',
    '该产品已下架。',
    'Diese Reise wird nicht mehr angeboten.',
    'この商品は販売を終了しました。',
    '더 이상 판매하지 않는 상품입니다.',
  ],
  day: [
    'Please choose a day that lies ahead.',
    '请选择今天或之后的日期。',
    'Bitte wählen Sie einen Tag, der noch kommt.',
    '今日以降の日付をお選びください。',
    '오늘 이후의 날짜를 선택해 주세요.',
  ],
  guests: [
    'There are not enough places left for so many guests.',
    '剩余名额不足。',
    'Für so viele Gäste sind nicht genug Plätze frei.',
    '残席が不足しています。',
    '남은 자리가 부족합니다.',
  ],
  quantity: [
    'This combo is not sold in this quantity.',
    '购买数量不符合要求。',
    'Diese Menge wird nicht verkauft.',
    'この数量では購入できません。',
    '구매할 수 없는 수량입니다.',
  ],
} satisfies Record<string, Words>
