/*
 * Holds the texts about cars in five languages. Their order is English, Chinese, German, Japanese,
 * Korean, and it has to stay the same in each entry, because a language is found by its position.
 * `carReasons` tell why `takeRide` refuses an order; `carRules` go out with the price of a trip.
 */
import type { Words } from '../words'

/**
 * One reason covers several causes, so its wording has to fit them all: `noCar` also answers an
 * unknown car, a repeated one, an empty list or an invalid count, and `pickUp` an unreadable time
 * as well as a blank address.
 */
export const carReasons = {
  noRoute: [
    'This route is not offered on one of these days. Please choose another one.',
    '该路线在所选日期暂不可订，请重新选择。',
    'Diese Route wird an einem der Tage nicht angeboten. Bitte wählen Sie eine andere.',
    'このルートはご希望の日に運行していません。別のルートをお選びください。',
    '선택한 날짜에는 이 노선을 이용할 수 없습니다. 다른 노선을 선택해 주세요.',
  ],
  noCar: [
    'One of these cars is no longer free. Please choose again.',
    '所选车型已订满，请重新选择。',
    'Eines dieser Autos ist nicht mehr frei. Bitte wählen Sie neu.',
    'ご希望の車は満車になりました。もう一度お選びください。',
    '선택한 차량이 마감되었습니다. 다시 선택해 주세요.',
  ],
  pickUp: [
    'Please tell us where and when the driver should pick you up.',
    '请填写上车时间和上车地点。',
    'Bitte sagen Sie uns, wann und wo der Fahrer Sie abholen soll.',
    'お迎えの時間と場所を入力してください。',
    '픽업 시간과 장소를 입력해 주세요.',
  ],
  tooSoon: [
    'This pick-up time has passed.',
    '该上车时间已过。',
    'Diese Abholzeit ist vorbei.',
    'このお迎え時間は過ぎています。',
    '이미 지난 픽업 시간입니다.',
  ],
} satisfies Record<string, Words>

/**
 * These texts contain HTML, unlike the reasons. They only state the terms: for a first pick-up on
 * the 12th, cancelling is free until 18:00 on the 11th. A changed figure has to be edited in all
 * five languages.
 */
export const carRules = {
  booking: [
    '<p>The price includes the car, its driver, fuel and basic insurance. Tolls, parking and extra hours are paid on the way.</p><ul><li>The driver waits for up to 30 minutes, at airports for 60.</li><li>You hear the driver’s name and number the evening before.</li></ul>',
    '<p>价格包含车辆、司机、燃油及基本保险。过路费、停车费及超时费用请于行程中支付。</p><ul><li>司机免费等候30分钟，机场等候60分钟。</li><li>出行前一晚将告知司机姓名和电话。</li></ul>',
    '<p>Im Preis enthalten sind Auto, Fahrer, Kraftstoff und Grundversicherung. Maut, Parkgebühren und zusätzliche Stunden zahlen Sie unterwegs.</p><ul><li>Der Fahrer wartet bis zu 30 Minuten, an Flughäfen 60.</li><li>Name und Nummer des Fahrers erfahren Sie am Abend vorher.</li></ul>',
    '<p>料金には車両、ドライバー、燃料、基本保険が含まれます。高速代、駐車料金、延長料金は現地でお支払いください。</p><ul><li>ドライバーは30分、空港では60分までお待ちします。</li><li>ドライバーの氏名と電話番号は前日の夜にお知らせします。</li></ul>',
    '<p>요금에는 차량, 기사, 연료, 기본 보험이 포함됩니다. 통행료, 주차비, 추가 시간은 현지에서 결제합니다.</p><ul><li>기사는 30분, 공항에서는 60분까지 기다립니다.</li><li>기사 이름과 연락처는 전날 저녁에 알려 드립니다.</li></ul>',
  ],
  cancelling: [
    '<p>Free of charge until 18:00 on the day before the first pick-up. After that, nothing comes back.</p>',
    '<p>首日上车前一天18:00前可免费取消，逾期不予退款。</p>',
    '<p>Kostenlos bis 18 Uhr am Tag vor der ersten Abholung. Danach wird nichts erstattet.</p>',
    '<p>初日のお迎え前日の18時まで無料です。それ以降は返金できません。</p>',
    '<p>첫 픽업 전날 18시까지 무료로 취소할 수 있습니다. 이후에는 환불되지 않습니다.</p>',
  ],
} satisfies Record<string, Words>
