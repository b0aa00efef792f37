/*
 * Holds the types and the twenty sample groups from which `startGroups` fills the sandbox.
 * Everything hangs on positions: the place of a group plus one is its id, and its place also seeds
 * its random members. Sample posts are shared out by the remainder of their id: 45 % 20 is 5, so
 * post 45 belongs to "Lost balls, found friends". Adding or removing a group changes that divisor
 * and moves posts, and with them most leaders, to other groups. The group at position 1 is led by
 * the sample member, so reordering gives that member another group.
 */
import type { PictureName } from '../../pictures/address'
import type { Words } from '../../words'

/**
 * The position plus one, as a string, is the id that the app receives and sends back: "Food" at
 * position 2 has the id "3". The groups below name the position instead, so "Eat after eighteen"
 * with its 2 is of type "3". Add new types at the end, because one in the middle shifts both the
 * ids and the types of the groups. A group whose number has no type here makes `startGroups`
 * throw. The names follow the order of languages in `Words`: English, Chinese, German, Japanese,
 * Korean, and for skiing eight more.
 */
export const types: Words[] = [
  ['Golf', '高尔夫', 'Golf', 'ゴルフ', '골프'],
  [
    'Skiing',
    '滑雪',
    'Skifahren',
    'スキー',
    '스키',
    'สกี',
    'Ski',
    'Esquí',
    'Skidåkning',
    'Skiën',
    'Trượt tuyết',
    'Ski',
    'Ski',
  ],
  ['Food', '美食', 'Essen', 'グルメ', '음식'],
  ['Photography', '摄影', 'Fotografie', '写真', '사진'],
  ['Families', '亲子', 'Familien', '家族', '가족'],
  ['Beginners', '新手', 'Anfänger', '初心者', '초보자'],
  ['Road trips', '自驾', 'Rundreisen', 'ドライブ', '자동차 여행'],
]

/** `type` is an index in `types`. */
export const groups: [type: number, picture: PictureName, name: Words, introduction: Words][] = [
  [
    0,
    'golf-sea-2',
    ['Early Birds of Hainan', '海南早起球友会', 'Frühaufsteher von Hainan'],
    [
      'First tee before seven, noodles before eleven. We share open places, lifts and honest scores.',
      '七点前开球，十一点前吃粉。一起拼场、拼车，成绩绝不注水。',
      'Erster Abschlag vor sieben, Nudeln vor elf. Wir teilen freie Plätze, Fahrten und ehrliche Ergebnisse.',
    ],
  ],
  [
    2,
    'food-3',
    ['Eat after eighteen', '十八洞后开饭', 'Essen nach achtzehn'],
    [
      'Clubhouses worth a table, and what to order there',
      '值得坐下来吃一顿的会所，以及该点什么',
      'Clubhäuser, die einen Tisch wert sind, und was man dort bestellt',
    ],
  ],
  [
    1,
    'ski-7',
    ['Powder before noon', '上午滑粉雪', 'Pulverschnee vor Mittag'],
    [
      'Snow reports from people who stand in it',
      '站在雪地里的人发来的雪况',
      'Schneeberichte von Leuten, die darin stehen',
    ],
  ],
  [
    0,
    'golf-desert-5',
    ['Red valley players', '红谷球友', 'Spieler im Roten Tal'],
    [
      'Dry air, long drives, plenty of water',
      '空气干燥，开球很远，多带点水',
      'Trockene Luft, lange Schläge, viel Wasser',
    ],
  ],
  [6, 'town-7', ['Harbour weekends', '港口周末', 'Wochenenden am Hafen'], ['', '', '']],
  [
    5,
    'goods-8',
    ['Lost balls, found friends', '丢了球，交了友', 'Ball verloren, Freunde gefunden'],
    ['For everyone above handicap thirty', '差点三十以上的都来', 'Für alle mit Handicap über dreißig'],
  ],
  [
    0,
    'golf-mountain-10',
    ['Golf above the clouds', '云上高尔夫', 'Golf über den Wolken'],
    ['Courses from two thousand metres up', '海拔两千米以上的球场', 'Plätze ab zweitausend Metern Höhe'],
  ],
  [
    6,
    'car-3',
    ['Room for four bags', '装得下四个球包', 'Platz für vier Taschen'],
    [
      'Which car takes four players, four bags and one cool box',
      '哪款车能装四个人、四个球包和一个冰箱',
      'Welches Auto vier Spieler, vier Taschen und eine Kühlbox fasst',
    ],
  ],
  [
    3,
    'golf-sea-14',
    ['Twenty minutes of good light', '二十分钟好光线', 'Zwanzig Minuten gutes Licht'],
    [
      'Courses at dawn and dusk. No filters, no drones over other players.',
      '清晨和黄昏的球场。不加滤镜，不在别人头顶飞无人机。',
      'Plätze am Morgen und am Abend. Ohne Filter und ohne Drohnen über anderen.',
    ],
  ],
  [
    4,
    'hotel-7',
    ['Nap time is tee time', '孩子午睡我开球', 'Mittagsschlaf ist Startzeit'],
    [
      'Hotels with a pool, a kids’ club and nine holes next door',
      '有泳池、有儿童俱乐部、隔壁还有九个洞的酒店',
      'Hotels mit Pool, Kinderclub und neun Löchern nebenan',
    ],
  ],
  [
    0,
    'golf-forest-3',
    ['Nine after work', '下班九洞', 'Neun nach Feierabend'],
    ['Short rounds that end before dark', '天黑前打完的短场', 'Kurze Runden, die vor der Dunkelheit enden'],
  ],
  [
    5,
    'golf-forest-10',
    ['My first hundred', '第一次破百', 'Meine ersten Hundert'],
    [
      'Questions that nobody dares to ask the pro',
      '不好意思问教练的问题，都可以在这里问',
      'Fragen, die man dem Trainer nicht zu stellen wagt',
    ],
  ],
  [
    1,
    'ski-10',
    ['Slow skiers, long lunches', '慢慢滑，慢慢吃', 'Langsam fahren, lange essen'],
    ['Blue runs with a view and a hut', '有风景、有小木屋的蓝道', 'Blaue Pisten mit Aussicht und Hütte'],
  ],
  [2, 'food-8', ['Tea houses near the first tee', '发球台边的茶馆', 'Teehäuser am ersten Abschlag'], ['', '', '']],
  [
    3,
    'golf-mountain-5',
    [
      'The long and honest company of people who photograph every single hole before they play it',
      '每一洞都要先拍照再打的老实人联合会',
      'Die lange und ehrliche Gesellschaft derer, die jedes Loch fotografieren, bevor sie es spielen',
    ],
    ['Four hours and thirty minutes, at least', '至少四个半小时', 'Mindestens viereinhalb Stunden'],
  ],
  [
    4,
    'golf-sea-6',
    ['Three generations, one flight', '三代同组', 'Drei Generationen, ein Flight'],
    [
      'Grandparents keep the score, children rake the sand',
      '爷爷奶奶记分，孩子耙沙',
      'Die Großeltern zählen, die Kinder harken',
    ],
  ],
  [
    0,
    'golf-desert-9',
    ['Left-handed and proud', '左手将军', 'Linkshänder und stolz darauf'],
    ['Where to rent our clubs', '哪里能租到我们的球杆', 'Wo es unsere Schläger zu leihen gibt'],
  ],
  [
    6,
    'car-13',
    ['Coast road, slowly', '沿海慢慢开', 'Küstenstraße, langsam'],
    [
      'A course each morning, a beach each afternoon',
      '每天上午一座球场，下午一片海滩',
      'Morgens ein Platz, nachmittags ein Strand',
    ],
  ],
  [
    1,
    'ski-3',
    ['Clubs in summer, skis in winter', '夏天挥杆，冬天滑雪', 'Im Sommer Schläger, im Winter Ski'],
    ['Places that are good at both', '两样都好玩的地方', 'Orte, die beides gut können'],
  ],
  [
    5,
    'goods-42',
    ['Second-hand clubs, first-hand advice', '二手球杆，一手经验', 'Gebrauchte Schläger, frischer Rat'],
    ['What to buy first, and what never', '先买什么，什么千万别买', 'Was man zuerst kauft, und was nie'],
  ],
]
