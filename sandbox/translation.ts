import { Hono } from 'hono'
import { posts } from './community/posts/posts'
import { opinions } from './reviews/opinions'
import { sayIn } from './words'

/**
 * Simulates the translation service. Sample posts have real translations. A review is replaced by one with the same rating
 * in the requested language, and any other text only gets the language's code in front.
 */

const codes: Record<string, string> = { zh: '1', jp: '2', cht: '3', en: '4', kor: '5', th: '6', de: '7', fra: '8' }
const written = Object.values(opinions).flatMap(({ texts }) => texts)

const translated = (text: string, to: string) => {
  const post = posts.find(({ language, text: words }) => language && sayIn(language)(words) === text)
  if (post && codes[to]) return sayIn(codes[to])(post.text)
  const score = written.find(opinion => opinion.text === text)?.score
  const alike = opinions[codes[to] ?? '']?.texts.find(opinion => opinion.score === score)
  return alike?.text ?? `(${to}) ${text}`
}

export const translation = new Hono()

translation.post('/sandbox/translation/oauth/2.0/token', context => context.json({ access_token: 'sandbox' }))
translation.post('/sandbox/translation/rpc/2.0/mt/texttrans/v1', async context => {
  const { q, to } = await context.req.json<{ q: string; to: string }>()
  if (context.req.query('access_token') !== 'sandbox') return context.json({ error_code: 110 })
  return context.json({ result: { trans_result: [{ src: q, dst: translated(q, to) }] } })
})
