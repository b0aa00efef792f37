import { expect, it } from 'vitest'
import { cardOf, messageOf } from './share-texts'

const long = { shareTitle: '月'.repeat(30), shareContent: 'a'.repeat(61), shareUrl: 'https://vantoro.example/7' }

it('shortens title and summary of a card, but only the summary of a text message', () => {
  expect(cardOf(long)).toEqual({
    title: '月'.repeat(28),
    summary: 'a'.repeat(60),
    image: '',
    link: 'https://vantoro.example/7',
  })
  expect(messageOf(long, '岚途')).toBe(`【岚途】https://vantoro.example/7 ${'月'.repeat(30)}${'a'.repeat(60)}...`)
})

it('removes an emoji that would be cut in half', () => {
  const { title, summary } = cardOf({ shareTitle: '月'.repeat(27) + '⛳🏌', shareContent: 'a'.repeat(59) + '🏌' })
  expect([title, summary]).toEqual(['月'.repeat(27) + '⛳', 'a'.repeat(59)])
  expect(() => encodeURIComponent(summary)).not.toThrow()
})

it('accepts short and missing texts', () => {
  expect(cardOf({ shareTitle: 'Moon Bay', shareContent: null })).toEqual({
    title: 'Moon Bay',
    summary: '',
    image: '',
    link: '',
  })
  expect(messageOf({ shareTitle: 'Moon Bay', shareContent: 'By the sea' }, 'Vantoro')).toBe(
    '【Vantoro】 Moon BayBy the sea...',
  )
})
