/*
 * Holds wording for combos as lists with one text per language. Position decides the language:
 * English, Chinese, German, Japanese, Korean. The rules are turned into HTML once, when the module
 * loads.
 */
import type { Text, Words } from '../../words'

/** Texts shared by all combos. */

const list = (...lines: string[]) => `<ul>${lines.map(line => `<li>${line}</li>`).join('')}</ul>`

/** "~" is replaced by the number. */
export const rounds: Words = [
  '~ × 18 holes with caddie and shared cart',
  '18 洞 × ~ 场，含球童与双人球车',
  '~ × 18 Löcher mit Caddie und geteiltem Cart',
  '18ホール × ~、キャディ・2人乗りカート込み',
  '18홀 × ~, 캐디와 2인 카트 포함',
]
/**
 * The unit is one night for one person, so the number must not count rooms.
 */
export const nights: Words = [
  '~ × one night for one of two in a room, with breakfast',
  '双人间住宿 × ~ 晚（每人），含早餐',
  '~ × eine Nacht im Doppelzimmer, pro Person, mit Frühstück',
  '2名1室のご宿泊 × ~泊（お一人様）、朝食付き',
  '2인 1실 숙박 × ~박(1인), 조식 포함',
]

/**
 * The five lists say the same three things in the same order, so a changed rule has to be changed
 * in each language.
 */
export const rules: Words = [
  list(
    'Each code is good for one person and one use.',
    'Not on public holidays. Weekends cost no more.',
    'Paid combos are not refunded; codes may be passed on.',
  ),
  list('每个确认码限一人使用一次。', '法定节假日不可用，周末不加价。', '付款后不可退款，确认码可转赠。'),
  list(
    'Jeder Code gilt für eine Person und einmal.',
    'Nicht an Feiertagen. Am Wochenende ohne Aufpreis.',
    'Bezahltes wird nicht erstattet; Codes dürfen verschenkt werden.',
  ),
  list(
    'コード1つにつき1名様1回限り。',
    '祝日は利用不可。週末も追加料金なし。',
    '購入後の返金不可。コードの譲渡は可能です。',
  ),
  list(
    '코드 하나로 1인 1회 사용합니다.',
    '공휴일 사용 불가, 주말 추가 요금 없음.',
    '결제 후 환불 불가, 코드 양도 가능.',
  ),
]

/**
 * `satisfies` checks each value as a `Text` but keeps the exact keys, so a misspelt state fails to
 * compile.
 */
export const codeStates = {
  open: [
    'Ready to use',
    '待使用',
    'Einlösbar',
    '利用可能',
    '사용 가능',
    'พร้อมใช้',
    'À utiliser',
    'Sin usar',
    'Redo att användas',
    'Klaar voor gebruik',
    'Sẵn sàng sử dụng',
    'Sedia digunakan',
    'Siap digunakan',
  ],
  used: 'used',
} satisfies Record<string, Text>
