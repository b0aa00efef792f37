import { expect, it } from 'vitest'
import { markedParts } from './marked'

it.each([
  ['Golf Club, golfers', 'golf', ['', 'golf', ' Club, ', 'golf', 'ers']],
  ['What (a) day.', '(a) ', ['What ', '(a) ', 'day.']],
  ['Any day', '', ['Any day']],
])('marks in "%s" every "%s"', (text, word, parts) => expect(markedParts(text, word)).toEqual(parts))
