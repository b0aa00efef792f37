/*
 * Supplies the wording of invented posts, video captions, questions with answers, and comments.
 * Each text is a tuple in the fixed order English, Chinese, German, so a language is picked by
 * position and swapped entries would show the wrong tongue. The arrays hold no logic and don't
 * refer to one another; joining a title to a sentence or a comment to a post is left to the code
 * that imports them. Placeholders have to survive translation letter for letter, because a changed
 * name inside the braces would no longer match the one to be replaced.
 */
import type { Words } from '../../words'

/** Texts of the sample posts. {course} and {town} are replaced by names. */

export const titles: Words[] = [
  ['First light at {course}', '{course}的清晨第一杆', 'Das erste Licht auf {course}'],
  ['Three days in {town}', '{town}三日', 'Drei Tage in {town}'],
  ['Autumn came early', '秋天来早了', 'Der Herbst kam früh'],
  ['Worth the early alarm', '早起是值得的', 'Der frühe Wecker hat sich gelohnt'],
  ['My best round so far', '目前为止最好的一场', 'Meine bisher beste Runde'],
  [
    'Seven days, four courses, one set of clubs',
    '七天，四座球场，一套球杆',
    'Sieben Tage, vier Plätze, ein Schlägersatz',
  ],
  ['What to do in {town} after the round', '打完球，在{town}还能做什么', 'Was man in {town} nach der Runde macht'],
  ['A caddie who knew every slope', '认得每一道坡的球童', 'Ein Caddie, der jede Neigung kannte'],
  ['Two beginners and a lot of sand', '两个新手和很多沙子', 'Zwei Anfänger und viel Sand'],
]

/**
 * Body texts, written so that each makes sense without a particular title above it. Two of them
 * need a name filled in: the long way back uses {town} and the quick greens use {course}. The
 * placeholder moves with the grammar, standing late in the English clause but second in
 * '回{town}时', so it must be replaced by its name and not by a fixed offset. No text in these
 * arrays repeats the same placeholder, so one replacement per name is enough.
 */
export const sentences: Words[] = [
  [
    'Half past six, three holes to ourselves, and noodles on the terrace afterwards.',
    '六点半开球，前三洞只有我们，打完在露台上吃了一碗面。',
    'Halb sieben, drei Löcher für uns allein, und danach Nudeln auf der Terrasse.',
  ],
  [
    'Nobody ahead, nobody behind, and leaves on every green.',
    '前后都没有人，每片果岭上都落着叶子。',
    'Niemand vor uns, niemand hinter uns, und Laub auf jedem Grün.',
  ],
  ['The wind comes at noon, so play early.', '中午起风，尽量早点开球。', 'Mittags kommt der Wind, also spielt früh.'],
  [
    'We took the long way back to {town} and stopped for tea twice.',
    '回{town}时绕了远路，停下来喝了两次茶。',
    'Zurück nach {town} nahmen wir den langen Weg und hielten zweimal für einen Tee.',
  ],
  [
    'The seventh is the hole that everybody photographs. The eleventh is the one that you remember.',
    '第七洞人人都拍照，第十一洞才让人记住。',
    'Das siebte Loch fotografieren alle. An das elfte erinnert man sich.',
  ],
  [
    'I lost four balls and found six, which makes it a good day.',
    '丢了四颗球，捡到六颗，算是不错的一天。',
    'Vier Bälle verloren, sechs gefunden: ein guter Tag.',
  ],
  [
    'The greens at {course} are quicker than they look.',
    '{course}的果岭比看上去快得多。',
    'Die Grüns auf {course} sind schneller, als sie aussehen.',
  ],
  [
    'My legs were sore the next day. It was worth it.',
    '第二天腿很酸，但是值得。',
    'Am nächsten Tag taten mir die Beine weh. Es hat sich gelohnt.',
  ],
  [
    'Bring a jacket: the last four holes lie in the shade.',
    '带件外套，最后四洞都在阴影里。',
    'Nehmt eine Jacke mit: Die letzten vier Löcher liegen im Schatten.',
  ],
  [
    'By Thursday nobody spoke of the office any more.',
    '到了星期四，已经没人再提公司的事了。',
    'Am Donnerstag sprach niemand mehr vom Büro.',
  ],
]

/**
 * Short captions for video posts, kept apart from the sentences because they describe a shot
 * rather than a day. They go through the same replacement: 'Over the water at {course}.' carries
 * its placeholder in all three languages, while the caption about the last hole has none and comes
 * out unchanged.
 */
export const videos: Words[] = [
  ['The last hole of the day, in one piece.', '当天最后一洞，一镜到底。', 'Das letzte Loch des Tages, am Stück.'],
  ['Over the water at {course}.', '在{course}过水。', 'Übers Wasser auf {course}.'],
  ['', '', ''],
]

/**
 * Each question keeps its own answers beside it, since an answer such as 'They have two sets.'
 * means nothing under another question. The placeholders differ by entry: the shuttle question
 * needs both {town} and {course}, the one about clubs needs {course}, and the one about months
 * needs {town}. Code that fills them should therefore have both names at hand. The answers contain
 * no placeholders, so they can be shown as they are. Every question here has two answers, but the
 * type allows any number, including none.
 */
export const questions: { asked: Words; answers: Words[] }[] = [
  {
    asked: [
      'Is there a shuttle from {town} to {course}, or is a taxi easier?',
      '从{town}到{course}有班车吗？还是打车更方便？',
      'Fährt ein Shuttle von {town} nach {course}, oder ist ein Taxi einfacher?',
    ],
    answers: [
      [
        'Take the taxi. The shuttle leaves only when eight people are on it.',
        '打车吧，班车要坐满八个人才开。',
        'Nehmt das Taxi. Der Shuttle fährt erst, wenn acht Leute darin sitzen.',
      ],
      [
        'Ask at your hotel. Ours drove us for nothing.',
        '问一下酒店，我们住的那家免费送。',
        'Fragt im Hotel. Unseres hat uns umsonst gefahren.',
      ],
    ],
  },
  {
    asked: [
      'Can I rent left-handed clubs at {course}?',
      '{course}可以租到左手球杆吗？',
      'Kann man auf {course} Linkshänderschläger leihen?',
    ],
    answers: [
      [
        'They have two sets. Ring them the day before.',
        '一共两套，提前一天打电话。',
        'Es gibt zwei Sätze. Ruft am Vortag an.',
      ],
      [
        'I brought my own, to be safe.',
        '保险起见，我自己带的。',
        'Ich habe sicherheitshalber meine eigenen mitgebracht.',
      ],
    ],
  },
  {
    asked: [
      'Which month is best for {town}, if I do not like rain?',
      '不喜欢下雨的话，几月去{town}最好？',
      'Welcher Monat ist für {town} der beste, wenn man keinen Regen mag?',
    ],
    answers: [
      [
        'The second half of October. The summer guests are gone, and the sun is still there.',
        '十月下旬。夏天的游客走了，太阳还在。',
        'Die zweite Oktoberhälfte. Die Sommergäste sind weg, die Sonne ist noch da.',
      ],
      ['We had five dry days in March.', '我们三月去，五天都没下雨。', 'Wir hatten im März fünf trockene Tage.'],
    ],
  },
]

/**
 * Replies from other readers, free of placeholders, so they need no course or town. Some pick up
 * details found in the sentences, such as the terrace or the wind, but nothing in the data ties a
 * comment to a certain post. A new one should therefore read sensibly under any of them. The
 * lengths differ widely on purpose of content, from 'What a sky.' to the advice about clubs, and
 * the translations don't match each other in length either.
 */
export const comments: Words[] = [
  ['Saved for April.', '收藏了，四月就去。', 'Für April gemerkt.'],
  [
    'Which terrace was that? We pass there on Friday.',
    '是哪家的露台？我们星期五路过。',
    'Welche Terrasse war das? Wir kommen am Freitag vorbei.',
  ],
  ['Now I am hungry.', '看饿了。', 'Jetzt habe ich Hunger.'],
  ['Walking after eighteen holes? Respect.', '打完十八洞还走路？佩服。', 'Nach achtzehn Löchern noch zu Fuß? Respekt.'],
  [
    'We were there last week and had the same wind. Take one club more on the way out and two on the way back, and do not be ashamed of it.',
    '我们上周也去了，风一样大。去程多拿一号杆，回程多拿两号，别不好意思。',
    'Wir waren letzte Woche dort, mit demselben Wind. Nehmt hin einen Schläger mehr und zurück zwei, und schämt euch nicht.',
  ],
  ['What a sky.', '这天空太美了。', 'Was für ein Himmel.'],
]
