import { expect, it } from 'vitest'
import { changeSystemInfo } from './interface-settings'
import { labelled, phrase, question } from './phrase'

it.each([
  [['Use', 'Points'], 'Use Points'],
  [['选择', '语言'], '选择语言'],
  [[2, ' people'], '2 people'],
  [['', 'Total:', 12, '家'], 'Total: 12家'],
  [['รับคูปอง', 'CNY', 50], 'รับคูปอง CNY\u00a050'],
  [['余额', 'CNY', 50], '余额 CNY\u00a050'],
  [['クーポン', '−10%'], 'クーポン −10%'],
  [['언어', '선택'], '언어 선택'],
  [[2, '명'], '2명'],
  [['이용약관', '을 읽고 동의합니다'], '이용약관을 읽고 동의합니다'],
  [['잔액', '(CNY 5)', '부족'], '잔액(CNY\u00a05) 부족'],
  [['사진', '‘a.jpg’'], '사진 ‘a.jpg’'],
  [['ยอดคงเหลือ', '(CNY 5)', 'ไม่เพียงพอ'], 'ยอดคงเหลือ (CNY\u00a05) ไม่เพียงพอ'],
  [['Ihr Paket', '„Golf“', 'ist gebucht'], 'Ihr Paket „Golf“ ist gebucht'],
  [['Golf booking', 'requires a login'], 'Golf booking requires a login'],
])('joins %j as "%s"', (parts, text) => expect(phrase(...parts)).toBe(text))

it.each([
  ['1', 'Total：50', 'Total：', 'Really？'],
  ['4', 'Total: 50', 'Total:', 'Really?'],
  ['8', 'Total\u202f: 50', 'Total\u202f:', 'Really\u202f?'],
])('writes colons and question marks as usual in language %s', (language, ...written) => {
  changeSystemInfo({ language })
  expect([labelled('Total', 50), labelled('Total'), question('Really')]).toEqual(written)
  expect(question('Really ?')).toBe('Really ?')
})
