import { expect, it } from 'vitest'
import { amountText, scoreText, wholeAmount } from './amounts'
import { changeSystemInfo } from './interface-settings'
import { languages } from './languages'

const amounts = [0, 0.0000004, 0.5, 7.005, 85.5, 999.999, 1280, 12800.05, 1234567.89]

it.each(languages.map(({ html }, position) => [html, String(position + 1)]))(
  'formats amounts and scores in %s',
  (html, language) => {
    changeSystemInfo({ language })
    const usual = new Intl.NumberFormat(html, {
      minimumFractionDigits: 2,
      maximumFractionDigits: 2,
      trailingZeroDisplay: 'stripIfInteger',
    })
    expect(amounts.map(amountText)).toEqual(amounts.map(amount => usual.format(amount)))
    const usualScore = new Intl.NumberFormat(html, { minimumFractionDigits: 1, maximumFractionDigits: 1 })
    expect([5, 4.75].map(scoreText)).toEqual([5, 4.75].map(score => usualScore.format(score)))
  },
)

it('formats numbers sent as strings, and gives an empty text for anything else', () => {
  changeSystemInfo({ language: '4' })
  expect(['1280.50', '1,234,567.80', '-120', '', null, 'free'].map(amountText)).toEqual([
    '1,280.50',
    '1,234,567.80',
    '-120',
    '',
    '',
    '',
  ])
  expect([wholeAmount('1280.90'), wholeAmount(-0.5)]).toEqual(['1,280', '0'])
})
