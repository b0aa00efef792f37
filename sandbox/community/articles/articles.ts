/*
 * Makes travel articles out of a few templates: one for each golf article, and one for a town on
 * demand. `write` puts a town's name into the templates and draws gallery, second tag and date
 * from a generator seeded with the article's id. The list is built once, when the module loads,
 * from the golf articles and every third town, at most 33 of them. `articleOf` looks in that list
 * first and otherwise writes the town's article at that moment, so a town outside the list still
 * has a page.
 */
import { courses } from '../../golf/courses'
import { golfArticles } from '../../golf/articles'
import { coverOf } from '../../golf/pictures'
import { pictureAddress } from '../../pictures/address'
import { seededRandom } from '../../random.mjs'
import { towns, type Land, type Place } from '../../places'
import type { Words } from '../../words'
import { fill } from '../fill'

/**
 * The texts are kept in all their languages, and one is picked only when a request is answered.
 */
export interface Article {
  id: number
  title: Words
  introduction: Words
  parts: { heading: Words; text: Words; picture: string }[]
  pictures: string[]
  cover: string
  /**
   * Positions in the list `tags` below, starting at 0. The app receives them one higher.
   */
  tags: number[]
  /**
   * Missing when the article has no town of its own, or when that town has no course.
   */
  course?: { id: number; name: Words }
  /** Milliseconds. */
  at: number
}

/**
 * Articles refer to these by position, here in `landTag` and in the fixed 3 of the golf articles.
 * Add new tags at the end, or existing articles change their tags.
 */
export const tags: Words[] = [
  ['By the sea', '海边', 'Am Meer'],
  ['In the mountains', '山里', 'In den Bergen'],
  ['Food', '美食', 'Essen'],
  ['Getting better', '球技', 'Besser werden'],
  ['Weekends', '周末', 'Wochenenden'],
]
/**
 * Forest and desert have no tag of their own, so both fall under "Weekends".
 */
const landTag: Record<Land, number> = { sea: 0, mountain: 1, forest: 4, desert: 4 }

/**
 * A town's id modulo the number of titles picks one: 6 % 4 is 2, which gives "Where golfers eat in
 * {town}".
 */
const titles: Words[] = [
  ['A weekend with three rounds in {town}', '{town}三场球的周末', 'Ein Wochenende mit drei Runden in {town}'],
  ['{town} for those who do not play', '不打球的人在{town}做什么', '{town} für alle, die nicht spielen'],
  ['Where golfers eat in {town}', '球友在{town}吃什么', 'Wo Golfer in {town} essen'],
  ['{town} out of season', '淡季的{town}', '{town} außerhalb der Saison'],
]
const introduction: Words = [
  'Two courses, one long lunch and a way back that nobody hurried. We were in {town} and wrote down what we would do again.',
  '两座球场，一顿慢慢吃的午餐，一条谁都不着急的回程路。我们去了{town}，记下了还想再做一次的事。',
  'Zwei Plätze, ein langes Mittagessen und ein Rückweg ohne Eile. Wir waren in {town} und haben notiert, was wir wieder tun würden.',
]

/**
 * `write` has exactly three pictures for these three parts and pairs them by position. A fourth
 * part needs a fourth picture there.
 */
const parts: { heading: Words; text: Words }[] = [
  {
    heading: ['Play early', '早点开球', 'Früh spielen'],
    text: [
      'The first tee times go to those who live here, and they know why: the greens are still wet, the wind sleeps until ten, and by noon you sit at the table. Book two days ahead at weekends.',
      '最早的开球时间都被本地人订走了，原因他们很清楚：果岭还带着露水，十点前没有风，中午就能坐下来吃饭。周末请提前两天预订。',
      'Die ersten Startzeiten gehören den Einheimischen, und sie wissen, warum: Die Grüns sind noch feucht, der Wind schläft bis zehn, und mittags sitzt man am Tisch. Am Wochenende zwei Tage vorher buchen.',
    ],
  },
  {
    heading: ['Lunch is part of the round', '午餐也是一场球的一部分', 'Das Mittagessen gehört zur Runde'],
    text: [
      'Every second house in {town} cooks, and the best one has no sign. Follow the people with grass on their shoes.',
      '{town}每两户就有一户开饭馆，最好的那家没有招牌。跟着鞋上沾着草的人走就对了。',
      'In {town} kocht jedes zweite Haus, und das beste hat kein Schild. Folgen Sie den Leuten mit Gras an den Schuhen.',
    ],
  },
  {
    heading: ['The way back', '回程', 'Der Rückweg'],
    text: [
      'Leave the clubs at the hotel and walk. It takes forty minutes, and the light is at its best after five.',
      '把球包留在酒店，走路回去吧。四十分钟的路，五点以后的光线最美。',
      'Lassen Sie die Schläger im Hotel und gehen Sie zu Fuß. Es dauert vierzig Minuten, und nach fünf ist das Licht am schönsten.',
    ],
  },
]

const day = 86_400_000
/**
 * Read once, so that an article written later by `articleOf` counts its age from the same moment
 * as those in the list. It has to stand above the list, which calls `write` while the module
 * loads.
 */
const startTime = Date.now()

/**
 * `more` is spread last, so its fields replace the generated ones, including `tags` and `cover`.
 */
const write = (id: number, land: Land, title: Words, town: Words, more: Partial<Article> = {}): Article => {
  const { whole, pick } = seededRandom(`article ${id}`)
  // In the order of `parts`. The first one is also the cover, unless `more` brings another.
  const pictures = [`golf-${land}-${id}`, `food-${id}`, `town-${id}`] as const
  // The properties are evaluated from top to bottom, so the draws come in a fixed order: number of
  // pictures, second tag, age in days. A draw added between them changes those after it. If three
  // pictures are drawn for id 12 by the sea, the gallery is town-12, golf-sea-13 and golf-sea-14.
  // The set leaves a single tag when the drawn one equals that of the land.
  return {
    id,
    title,
    introduction: fill(introduction, { town }),
    parts: parts.map(({ heading, text }, index) => ({
      heading,
      text: fill(text, { town }),
      picture: pictureAddress(pictures[index]!),
    })),
    pictures: Array.from({ length: pick([0, 0, 1, 3, 3, 6, 9, 11]) }, (_, index) =>
      pictureAddress(index % 3 ? `golf-${land}-${id + index}` : `town-${id + index}`),
    ),
    cover: pictureAddress(pictures[0]),
    tags: [...new Set([landTag[land], whole(2, 4)])],
    at: startTime - whole(1, 400) * day,
    ...more,
  }
}

/** Each town has an article, with the town's id. */
const ofTown = ({ id, name, towns: [town] }: Place) => {
  // The first course whose town has this id, or undefined.
  const course = courses.find(({ town }) => town.id === id)
  // Spreading undefined adds no field, so a town without a course, or with a course that has no
  // cover, keeps the cover made by `write`.
  return write(id, town!.land, fill(titles[id % titles.length]!, { town: name }), name, {
    course,
    ...(course && coverOf(course) && { cover: coverOf(course) }),
  })
}

/**
 * Golf articles belong to no town, but the templates need a name, so they take that of the first
 * place.
 */
const home = towns[0]!.name
/**
 * The value 'all' is not a land, so forest stands in for it in the names of the gallery and the
 * parts' pictures. The cover and the tag "Getting better" replace the generated ones.
 */
const aboutPlay = golfArticles.map(({ id, about, title, picture }) =>
  write(id, about === 'all' ? 'forest' : about, title, home, { cover: pictureAddress(picture), tags: [3] }),
)

/** The articles of the community's list, newest first. */
export const hotArticles = [
  ...aboutPlay,
  ...towns
    .filter((_, index) => index % 3 === 0)
    .slice(0, 33)
    .map(ofTown),
].sort((one, other) => other.at - one.at)

/**
 * An entry of the list wins over a town with the same id. Text that is no number becomes NaN,
 * which equals no id, so the result is undefined.
 */
export const articleOf = (id: number | string) => {
  const town = towns.find(place => place.id === Number(id))
  return hotArticles.find(article => article.id === Number(id)) ?? (town && ofTown(town))
}
