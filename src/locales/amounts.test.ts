import { expect, it } from 'vitest'
import { computed } from 'vue'
import { applyLanguage } from '.'
import { amountText, scoreText, wholeAmount } from './amounts'
import { changeSystemInfo } from './interface-settings'
import { languages } from './languages'

const amounts = [0, 0.0000004, 0.5, 7.005, 85.5, 999.999, 1280, 12800.05, 1234567.89]

it.each(languages.map(({ html }, position) => [html, String(position + 1)]))(
  'formats amounts and scores in %s',
  async (html, language) => {
    changeSystemInfo({ language })
    await applyLanguage()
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

it('formats amounts that are shown already again when the language changes', async () => {
  const shown = computed(() => amountText(1288))
  const texts = []
  for (const language of ['7', '4']) {
    changeSystemInfo({ language })
    await applyLanguage()
    texts.push(shown.value)
  }
  expect(texts).toEqual(['1.288', '1,288'])
})

it('formats numbers sent as strings, and gives an empty text for anything else', () => {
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
