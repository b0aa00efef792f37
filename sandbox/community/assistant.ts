import { Hono, type Context } from 'hono'
import { addDays, dayText, today } from '@/service/days'
import { settings } from '@/service/settings'
import { courses } from '../golf/courses'
import { priceOn } from '../golf/prices'
import { towns } from '../places'
import { record, switched } from '../switches'
import { sayIn, type Say, type Words } from '../words'

/** Plays the outside service that the assistant lives at: it knows the sandbox's courses, and answers in the language of its bot. */

/** The languages of the bots, in their order. */
const languages = ['1', '2', '3', '4', '5', '6', '12', '13', '14']

const greeting: Words = [
  'Hello! I know the courses, the hotels beside them and the way there. Where would you like to play?',
  '您好！我熟悉各地的球场、附近的酒店和交通。您想去哪里打球？',
  'Hallo! Ich kenne die Plätze, die Hotels daneben und den Weg dorthin. Wo möchten Sie spielen?',
  'こんにちは！ゴルフ場、近くのホテル、行き方をご案内します。どちらでプレーしますか？',
  '안녕하세요! 골프장과 근처 호텔, 가는 길을 알려 드려요. 어디에서 치고 싶으세요?',
]
const found: Words = [
  'These courses have tee times there:',
  '那里有以下球场可以预订：',
  'Dort gibt es Startzeiten auf diesen Plätzen:',
  'こちらのゴルフ場を予約できます：',
  '예약할 수 있는 골프장입니다:',
]
const lost: Words = [
  'Tell me a town, and I will look for courses there. How about Sanya or Kunming?',
  '请告诉我城市，我来为您查找球场。三亚或昆明怎么样？',
  'Nennen Sie mir einen Ort, dann suche ich dort Plätze. Wie wäre es mit Sanya oder Kunming?',
  '町の名前を教えていただければ、ゴルフ場をお探しします。三亜や昆明はいかがですか？',
  '도시를 말씀해 주시면 골프장을 찾아 드릴게요. 싼야나 쿤밍은 어떠세요?',
]

const linkTo = (course: number) =>
  `https://${settings.siteName}/course.php?act=detail&golf_course_id=${course}&playDate=${dayText(addDays(today(), 3))}`

const answerTo = (query: string, say: Say) => {
  const asked = query.toLowerCase()
  const town = towns.find(({ name }) => name.some(word => word && asked.includes(word.toLowerCase())))
  const there = courses.filter(course => course.town.id === town?.id).slice(0, 3)
  const [first] = there
  if (!first) return say(lost)
  const rows = there.map(course => `- **${say(course.name)}**, CNY ${priceOn(course, addDays(today(), 3))}`)
  return [say(found), rows.join('\n'), `[${say(first.name)}](${linkTo(first.id)})`].join('\n\n')
}

interface Talk {
  id: number
  user_id: string
  bot: number
  update_time: number
  messages: { query: string; chunks: { content: string }[] }[]
}
const talks: Talk[] = []

const botIn = ({ req }: Context) =>
  settings.assistant.keys.indexOf((req.header('authorization') ?? '').replace(/^Bearer {2}/, ''))

const chat = async (context: Context) => {
  const bot = botIn(context)
  if (bot < 0) return context.json({ error: 'Which bot?' }, 401)
  const fields = await context.req.json<{ query: string; conversation: string; user: string }>()
  record({ key: 'ASSISTANT', method: 'POST', url: context.req.path, header: {}, body: '', fields })
  const result = await switched('ASSISTANT', () => {
    const say = sayIn(languages[bot]!)
    const talk = talks.find(({ id }) => String(id) === fields.conversation)
    const open = talk ?? { id: talks.length + 1, user_id: fields.user, bot, update_time: 0, messages: [] }
    if (!talk) talks.push(open)
    const content = open.messages.length ? answerTo(fields.query, say) : say(greeting)
    open.messages.push({ query: fields.query, chunks: [{ content }] })
    open.update_time = Math.floor(Date.now() / 1000)
    return { conversation: String(open.id), chunks: [{ content: '…' }, { content }] }
  })
  if ('dropped' in result) return new Response(null, { headers: { 'x-sandbox': 'drop' } })
  return context.json(result.body as object, (result.status ?? 200) as 200)
}

const past = (context: Context) => {
  const { user, offset } = context.req.query()
  const own = talks.filter(talk => talk.bot === botIn(context))
  return context.json(own.filter(({ id, user_id }) => (offset ? String(id) === offset : user_id === user)).reverse())
}

export const assistant = new Hono()
assistant.post('/sandbox/assistant/api/chat', chat)
assistant.get('/sandbox/assistant/api/chat/conversation', past)
