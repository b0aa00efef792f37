/*
 * Writes the rich text about a course: a short opening with its designer and year, and for many
 * courses also a picture, a famous hole and some customs. The choices come from a generator seeded
 * with the course id, while designer and year are taken from the facts, so that both places agree.
 * The booking and weather notes at the end are fixed texts, the same for every course.
 */
import { seededRandom } from '../random.mjs'
import type { Land } from '../places'
import type { Say, Words } from '../words'
import type { Course } from './courses'
import { buildYear, designerOf } from './facts'
import { courseViews } from './pictures'

/**
 * Each land needs at least one opening, because introductionOf picks from its list without a
 * fallback.
 */
const openings: Record<Land, Words[]> = {
  sea: [
    [
      'The wind decides here. Nine holes run along the water, and on a clear day the ball seems to hang over the waves before it comes back to the fairway.',
      '这里由风说了算。九个洞沿海而行，晴天时球仿佛先悬在浪花上方，再回到球道。',
      'Hier entscheidet der Wind. Neun Bahnen laufen am Wasser entlang, und an klaren Tagen scheint der Ball über den Wellen zu stehen, bevor er auf die Bahn zurückkehrt.',
    ],
    [
      'Between dunes and coconut palms the course follows the shore for four kilometres, and no two greens are alike.',
      '球场在沙丘与椰林之间沿海岸延伸四公里，没有两个相同的果岭。',
      'Zwischen Dünen und Palmen folgt der Platz vier Kilometer lang dem Ufer, und kein Grün gleicht dem anderen.',
    ],
  ],
  forest: [
    [
      'Old trees stand close to the fairways, and streams cross them on eleven holes. Who hits it straight is in for a quiet day.',
      '古树紧邻球道，溪流穿过其中十一个洞。打得直的人，将度过安静的一天。',
      'Alte Bäume stehen dicht an den Bahnen, Bäche kreuzen elf von ihnen. Wer gerade schlägt, hat einen ruhigen Tag.',
    ],
    [
      'A park more than a course: wide lawns, herons at the ponds, and shade for most of the way.',
      '与其说是球场，不如说是一座公园：开阔的草坪、池边的白鹭，以及一路的绿荫。',
      'Eher ein Park als ein Platz: weite Wiesen, Reiher an den Teichen und fast überall Schatten.',
    ],
  ],
  desert: [
    [
      'Green ribbons through sand and rock. The air is dry, the ball flies far, and the evenings are the best part of the day.',
      '绿色丝带穿过沙与石。空气干燥，球飞得更远，而傍晚是一天中最美的时光。',
      'Grüne Bänder zwischen Sand und Fels. Die Luft ist trocken, der Ball fliegt weit, und der Abend ist der schönste Teil des Tages.',
    ],
  ],
  mountain: [
    [
      'Every tee is a balcony. The course climbs two hundred metres and comes down again by way of three waterfalls.',
      '每个发球台都是一座观景台。球场爬升两百米，再经三道瀑布蜿蜒而下。',
      'Jeder Abschlag ist ein Balkon. Der Platz steigt zweihundert Meter an und führt an drei Wasserfällen wieder hinab.',
    ],
    [
      'Snow lies on the peaks while the fairways are in flower. Take one club less than usual: in the thin air the ball flies further.',
      '山顶尚有积雪，球道已是花开。请选小一号球杆：空气稀薄，球飞得更远。',
      'Auf den Gipfeln liegt Schnee, während die Bahnen blühen. Nehmen Sie einen Schläger weniger: In der dünnen Luft fliegt der Ball weiter.',
    ],
  ],
}

/**
 * The ~ stands for the designer and the # for the year. Each may appear only once per translation,
 * as replace with a string changes just the first match.
 */
const history: Words = ['Laid out by ~ and opened in #.', '由 ~ 设计，# 年开业。', 'Entworfen von ~, eröffnet #.']

/**
 * Complete HTML with its own heading, so it is appended as it is and must not go through
 * paragraph.
 */
const signature: Words = [
  '<h4>The hole that people talk about</h4><p>The 14th, a par 3 of 168 yards over water. The green is shaped like a tea leaf, and the bunker behind it has saved many a ball.</p>',
  '<h4>最受热议的一洞</h4><p>第 14 洞，168 码的三杆洞，需越过水面。果岭形如茶叶，其后的沙坑救过不少球。</p>',
  '<h4>Die Bahn, von der alle sprechen</h4><p>Die 14, ein Par 3 von 168 Yards über Wasser. Das Grün hat die Form eines Teeblatts, und der Bunker dahinter hat schon manchen Ball gerettet.</p>',
]

const customs: Words = [
  '<h4>Good to know</h4><ul><li>Collared shirts; soft spikes only</li><li>Rangefinders are welcome</li><li>Last start two and a half hours before sunset</li></ul>',
  '<h4>温馨提示</h4><ul><li>请穿有领上衣和软钉球鞋</li><li>可使用测距仪</li><li>最晚开球时间为日落前两个半小时</li></ul>',
  '<h4>Gut zu wissen</h4><ul><li>Hemden mit Kragen, nur Softspikes</li><li>Entfernungsmesser sind erlaubt</li><li>Letzter Start zweieinhalb Stunden vor Sonnenuntergang</li></ul>',
]

/**
 * The text goes in unescaped, so it has to be valid HTML already.
 */
const paragraph = (text: string) => `<p>${text}</p>`

/** Rich text, from a few lines to several screens. */
export const introductionOf = (course: Course, say: Say) => {
  // The seed has another prefix than the one in factsOf, so both use a sequence of their own for
  // the same course.
  const { pick, chance } = seededRandom(`introduction ${course.id}`)
  // The designer goes in before the year, so a designer's name must not contain a #, which would
  // take the year's place.
  const facts = say(history)
    .replace('~', say(designerOf(course)))
    .replace('#', String(buildYear(course)))
  // The opening is picked before the chance below is drawn. Swapping the two could change the text
  // of existing courses.
  const start = paragraph(`${say(pick(openings[course.town.land]))} ${facts}`)
  // About three courses in ten get just this paragraph, which gives the page a short text to show
  // as well.
  if (chance(0.3)) return start
  // Takes the second view. If the course has fewer than two, the picture is left out and the rest
  // still follows.
  const picture = courseViews(course)[1]
  return start + (picture ? `<p><img src="${picture}" alt=""></p>` : '') + say(signature) + say(customs)
}

/**
 * The 30 minutes are also stated in the advice on the order form, so change both together.
 */
export const claim: Words = [
  '<p>Please be at the front desk <b>30 minutes before</b> your tee time and show your passport or identity card. Groups of fewer than three may be joined by other players. Children from eight years on may play with an adult.</p>',
  '<p>请于开球前 <b>30 分钟</b>到前台，出示护照或身份证。不足三人可能与其他球员拼组。八岁以上儿童可由成人陪同下场。</p>',
  '<p>Bitte seien Sie <b>30 Minuten vor</b> Ihrer Startzeit am Empfang und zeigen Sie Reisepass oder Personalausweis. Gruppen unter drei Personen können ergänzt werden. Kinder ab acht Jahren spielen in Begleitung Erwachsener.</p>',
]

/**
 * The two hours for the confirmation are repeated in the advice on the order form, too.
 */
export const policy: Words = [
  '<p>The club confirms within two hours. In thunderstorms the course closes for as long as they last; a round of fewer than nine holes can be made up within a year.</p>',
  '<p>球会将在两小时内确认。雷雨期间球场暂停开放；未打满九洞者可在一年内补打。</p>',
  '<p>Der Club bestätigt innerhalb von zwei Stunden. Bei Gewitter ist der Platz so lange geschlossen; eine Runde unter neun Löchern kann innerhalb eines Jahres nachgeholt werden.</p>',
]
