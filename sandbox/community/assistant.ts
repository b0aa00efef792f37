/*
 * Takes questions on one route and lists past conversations on another, and keeps them in memory.
 * The position of the caller's key in the settings is the bot's number, which also selects its
 * language and phrases in `botWords`. The first message of a conversation gets the greeting. Each
 * later one is searched for the name of a town, and the reply is Markdown with up to three
 * courses, their prices and links.
 */
import { Hono, type Context } from 'hono'
import { addDays, dayText, today } from '@/service/days'
import { settings } from '@/service/settings'
import { courses, type Course } from '../golf/courses'
import { priceOn } from '../golf/prices'
import { towns } from '../places'
import { searchText } from '../search-text'
import { record, switched } from '../switches'
import { golfPackages } from '../travel/catalogue'
import { sayIn } from '../words'
import { articleOf } from './articles/articles'
import { botWords } from './bot-words'

/** Simulates the outside service that runs the assistant. Each bot answers in its language, from the sandbox's data. */

const site = (path: string) => `https://${settings.siteName}/${path}`
/**
 * Used for the prices and for the date in the course link, so that both speak of the same day. It
 * is a function because today changes while the sandbox runs.
 */
const inThreeDays = () => addDays(today(), 3)

const priceOf = (course: Course) => `${course.country.currency} ${priceOn(course, inThreeDays())(1)}`

/** The town that a question mentions. */
const townIn = (query: string) => {
  // The question goes through the same `searchText` as the names, so both sides are compared in
  // the same form. Empty lines of a name are skipped below, since every text includes the empty
  // string and the first such town would always match.
  const asked = searchText([[query, query]])
  return towns.find(({ name }) =>
    searchText([name])
      .split('\n')
      .some(word => word && asked.includes(word)),
  )
}

const answerTo = (query: string, bot: number) => {
  const [language, words] = botWords[bot]!
  const say = sayIn(language)
  const town = townIn(query)
  // Without a town the id is undefined, which no course has, so the list is empty.
  const there = courses.filter(course => course.town.id === town?.id).slice(0, 3)
  const [first] = there
  if (!town || !first) return words.lost
  const holiday = golfPackages.find(({ place }) => place.id === town.id)
  const article = articleOf(town.id)
  const playDate = dayText(inThreeDays())
  // A town need not have a holiday or an article. The filter drops those gaps before the
  // paragraphs are joined by blank lines.
  return [
    words.found,
    there.map(course => `- **${say(course.name)}**, ${priceOf(course)}`).join('\n'),
    `[${say(first.name)}](${site(`course.php?act=detail&golf_course_id=${first.id}&playDate=${playDate}`)})`,
    words.more,
    holiday && `[${say(holiday.name)}](${site(`tourism.php?act=travel_info&tourism_id=${holiday.id}`)})`,
    article && `[${say(article.title)}](${site(`news.php?act=news_detail&news_id=${article.id}`)})`,
  ]
    .filter(Boolean)
    .join('\n\n')
}

interface Conversation {
  id: number
  user_id: string
  bot: number
  update_time: number
  messages: { query: string; chunks: { content: string }[] }[]
}
/**
 * Entries are only ever added, so the length plus one is a new id.
 */
const conversations: Conversation[] = []

/**
 * Gives -1 for a key that isn't in the settings. The pattern removes "Bearer" only when exactly
 * two spaces follow.
 */
const botIn = ({ req }: Context) =>
  settings.assistant.keys.indexOf((req.header('authorization') ?? '').replace(/^Bearer {2}/, ''))

const chat = async (context: Context) => {
  const bot = botIn(context)
  if (bot < 0) return context.json({ error: 'Which bot?' }, 401)
  const fields = await context.req.json<{ query: string; conversation: string; user: string }>()
  // Recorded before the switch is consulted, so a request that gets dropped is counted too.
  record({ key: 'ASSISTANT', method: 'POST', url: context.req.path, header: {}, body: '', fields })
  const result = await switched('ASSISTANT', () => {
    // Ids are numbers here and strings in requests. An empty or unknown one finds nothing and
    // opens a new conversation.
    const talk = conversations.find(({ id }) => String(id) === fields.conversation)
    const open = talk ?? { id: conversations.length + 1, user_id: fields.user, bot, update_time: 0, messages: [] }
    if (!talk) conversations.push(open)
    // The question that opens a conversation is stored but not answered: the reply is the
    // greeting.
    const content = open.messages.length ? answerTo(fields.query, bot) : botWords[bot]![1].hello
    open.messages.push({ query: fields.query, chunks: [{ content }] })
    open.update_time = Math.floor(Date.now() / 1000)
    // The reply comes in two chunks, of which the first is just an ellipsis. The stored message
    // holds the full text alone.
    return { conversation: String(open.id), chunks: [{ content: '…' }, { content }] }
  })
  if ('dropped' in result) return new Response(null, { headers: { 'x-sandbox': 'drop' } })
  return context.json(result.body as object, (result.status ?? 200) as 200)
}

/**
 * With `offset`, the one conversation of that id, otherwise all of the user's, newest first.
 * `filter` makes a new array, so reversing it leaves the stored order alone. An unknown key gives
 * -1, which no conversation has, and so an empty list.
 */
const past = (context: Context) => {
  const { user, offset } = context.req.query()
  const own = conversations.filter(talk => talk.bot === botIn(context))
  return context.json(own.filter(({ id, user_id }) => (offset ? String(id) === offset : user_id === user)).reverse())
}

export const assistant = new Hono()
assistant.post('/sandbox/assistant/api/chat', chat)
assistant.get('/sandbox/assistant/api/chat/conversation', past)
