/*
 * Lists hand-written holidays as plain data in three arrays: timed sales, golf-and-hotel packages
 * and packages without golf. Prices are in yuan. Titles and numbers are typed in separately, so
 * only care keeps a title such as "two rounds" in step with its `rounds`.
 */
import type { PictureName } from '../pictures/address'
import type { Words } from '../words'

/** What somebody has to say about a holiday; the catalogue adds what follows from it. */
export interface Told {
  /**
   * Unique across the three arrays, not just within one. Generated holidays use the town id times
   * ten plus 1, 2 or 3, so town 310 would take 3101 to 3103; a new id has to stay clear of those.
   */
  id: number
  /**
   * The id of a town: 310 is Sanya in a sale, a golf package and the sailing trip. The texts name
   * the place themselves, so moving a holiday means changing both.
   */
  town: number
  /**
   * Titles that count days count one more than this: 4 nights in Chengdu are sold as five days. 0
   * marks a holiday without a stay.
   */
  nights: number
  /**
   * 0 for a holiday without golf. Entries that have nights have no more rounds than nights, which
   * leaves a separate day for each round after the day of arrival.
   */
  rounds: number
  /**
   * In the order English, Chinese, German. The lists here stop after the third language, while
   * other `Words` go on with Japanese and Korean.
   */
  name: Words
  subtitle: Words
  /**
   * Typed as `PictureName` and not as a string, so the compiler rejects a name of the wrong form.
   * Holidays may share one: `golf-sea-30` serves both Da Nang entries.
   */
  picture: PictureName
  /** Otherwise it follows from the courses and hotels. */
  price?: number
}
/**
 * The inherited `price` is the reduced one that applies during the sale.
 */
export interface ToldSale extends Told {
  /**
   * Higher than `price` wherever both are given. Kunming's 798 against 399 is exactly the "half
   * price" of its subtitle, so the three have to change together.
   */
  priceBefore?: number
  /**
   * A length of time, not a moment. Qingdao's 1 goes with a subtitle that says the sale ends
   * within the hour.
   */
  hours: number
}

/** Holidays that other pages name or show. */
export const sales: ToldSale[] = [
  {
    id: 9,
    town: 310,
    nights: 0,
    rounds: 2,
    picture: 'golf-sea-7',
    price: 1288,
    priceBefore: 1960,
    hours: 62,
    name: ['Sanya, two rounds', '三亚两场球', 'Sanya, zwei Runden'],
    subtitle: [
      'Two sea courses, caddie and cart included',
      '两座海景球场，含球童与球车',
      'Zwei Plätze am Meer, mit Caddie und Cart',
    ],
  },
  {
    id: 24,
    town: 520,
    nights: 0,
    rounds: 1,
    picture: 'golf-forest-18',
    price: 399,
    priceBefore: 798,
    hours: 15,
    name: ['Tuesday rounds in Kunming', '昆明周二特惠场', 'Dienstagsrunden in Kunming'],
    subtitle: ['Half price until noon', '中午前半价', 'Bis Mittag zum halben Preis'],
  },
  {
    id: 25,
    town: 1204,
    nights: 3,
    rounds: 2,
    picture: 'golf-sea-12',
    price: 1580,
    priceBefore: 2240,
    hours: 200,
    name: [
      'Phuket long weekend: three nights by the lake and two rounds',
      '普吉岛长周末：湖畔三晚加两场球',
      'Langes Wochenende auf Phuket: drei Nächte am See und zwei Runden',
    ],
    subtitle: [
      'Green fee, caddie, cart and breakfast',
      '含果岭费、球童、球车与早餐',
      'Greenfee, Caddie, Cart und Frühstück',
    ],
  },
  {
    id: 26,
    town: 8101,
    nights: 0,
    rounds: 1,
    picture: 'golf-forest-31',
    price: 980,
    priceBefore: 1320,
    hours: 30,
    name: ['Sapporo, with the first snow in sight', '札幌初雪前的一场球', 'Sapporo, der erste Schnee in Sicht'],
    subtitle: ['Last rounds before the winter break', '冬季封场前的最后机会', 'Letzte Runden vor der Winterpause'],
  },
  {
    id: 27,
    town: 8402,
    nights: 0,
    rounds: 1,
    picture: 'golf-sea-30',
    price: 720,
    priceBefore: 1090,
    hours: 6,
    name: ['Da Nang dunes', '岘港沙丘球场', 'Dünen von Da Nang'],
    subtitle: ['Afternoon round with a sea breeze', '海风中的下午场', 'Nachmittagsrunde mit Meeresbrise'],
  },
  {
    id: 28,
    town: 521,
    nights: 0,
    rounds: 1,
    picture: 'golf-mountain-6',
    price: 860,
    priceBefore: 1180,
    hours: 96,
    name: ['Golf at 3,100 metres', '海拔 3100 米的高尔夫', 'Golf auf 3.100 Metern'],
    subtitle: ['The ball flies further in thin air', '空气稀薄，球飞得更远', 'In dünner Luft fliegt der Ball weiter'],
  },
  {
    id: 29,
    town: 97101,
    nights: 0,
    rounds: 1,
    picture: 'golf-desert-8',
    price: 1490,
    priceBefore: 1990,
    hours: 44,
    name: ['Dubai by night', '迪拜夜场', 'Dubai bei Nacht'],
    subtitle: ['Floodlit until midnight', '灯光球场开放至午夜', 'Flutlicht bis Mitternacht'],
  },
  {
    id: 30,
    town: 546,
    nights: 0,
    rounds: 1,
    picture: 'golf-sea-18',
    price: 560,
    priceBefore: 760,
    hours: 1,
    name: ['Qingdao at sunrise', '青岛日出场', 'Qingdao bei Sonnenaufgang'],
    subtitle: ['Ends within the hour', '一小时内结束', 'Endet in weniger als einer Stunde'],
  },
]

/**
 * Every entry has both nights and rounds. Package 8 has the price 0, which means on request:
 * `departures` then finds no days and `requestedParty` returns nothing. The 0 has to be written
 * out, because a missing price is worked out from courses and hotels instead.
 */
export const golfPackages: Told[] = [
  {
    id: 1,
    town: 1005,
    nights: 3,
    rounds: 3,
    picture: 'golf-desert-3',
    price: 6880,
    name: ['Red Valley, three courses in four days', '红谷四天三场高尔夫之旅', 'Rotes Tal, drei Plätze in vier Tagen'],
    subtitle: ['Four days of golf in the dry season', '旱季里的四天高尔夫之旅', 'Vier Tage Golf in der Trockenzeit'],
  },
  {
    id: 15,
    town: 8402,
    nights: 3,
    rounds: 3,
    picture: 'golf-sea-30',
    price: 3680,
    name: ['Da Nang: dunes and dragon bridge', '岘港：沙丘与龙桥', 'Da Nang: Dünen und Drachenbrücke'],
    subtitle: ['Three nights, three rounds', '三晚三场球', 'Drei Nächte, drei Runden'],
  },
  {
    id: 2,
    town: 310,
    nights: 2,
    rounds: 2,
    picture: 'hotel-11',
    price: 2980,
    name: ['Winter sun in Sanya', '三亚冬日暖阳', 'Wintersonne in Sanya'],
    subtitle: [
      'Two nights above the bay and two rounds',
      '海湾之上两晚两场球',
      'Zwei Nächte über der Bucht und zwei Runden',
    ],
  },
  {
    id: 3,
    town: 1208,
    nights: 3,
    rounds: 3,
    picture: 'golf-sea-25',
    price: 2460,
    name: ['Pattaya for four friends', '芭提雅好友四人行', 'Pattaya für vier Freunde'],
    subtitle: [
      'Villa with a pool, driver and three rounds',
      '泳池别墅、专车与三场球',
      'Villa mit Pool, Fahrer und drei Runden',
    ],
  },
  {
    id: 5,
    town: 8108,
    nights: 2,
    rounds: 2,
    picture: 'golf-mountain-15',
    price: 5480,
    name: ['Under Mount Fuji', '富士山下', 'Am Fuße des Fuji'],
    subtitle: ['Hot spring inn and two rounds', '温泉旅馆加两场球', 'Gasthaus mit heißer Quelle und zwei Runden'],
  },
  {
    id: 6,
    town: 4401,
    nights: 5,
    rounds: 5,
    picture: 'golf-sea-21',
    price: 12800,
    name: ['Scotland, where the game was born', '苏格兰：高尔夫的故乡', 'Schottland, wo das Spiel geboren wurde'],
    subtitle: ['Six days of links golf', '六天林克斯球场之旅', 'Sechs Tage auf Linksplätzen'],
  },
  {
    id: 7,
    town: 35101,
    nights: 5,
    rounds: 4,
    picture: 'golf-sea-9',
    price: 7290,
    name: ['Algarve in spring', '春日阿尔加维', 'Die Algarve im Frühling'],
    subtitle: [
      'Five nights, four rounds, one rented car',
      '五晚四场，含租车',
      'Fünf Nächte, vier Runden, ein Mietwagen',
    ],
  },
  {
    id: 8,
    town: 520,
    nights: 6,
    rounds: 3,
    picture: 'golf-forest-9',
    price: 0,
    name: ['Kunming for the whole summer', '昆明避暑季', 'Ein ganzer Sommer in Kunming'],
    subtitle: ['Price on request', '价格请咨询', 'Preis auf Anfrage'],
  },
]

/**
 * No entry has a round, and the ones in Qingdao, Sanya and Phuket have no night either, so code
 * that handles these must cope with both numbers being 0.
 */
export const plainPackages: Told[] = [
  {
    id: 12,
    town: 565,
    nights: 4,
    rounds: 0,
    picture: 'food-9',
    price: 1980,
    name: ['Five days of street food in Chengdu', '成都五日美食之旅', 'Fünf Tage Straßenküche in Chengdu'],
    subtitle: ['Bring an appetite, and some courage', '带上胃口，和一点勇气', 'Mit Hunger und etwas Mut'],
  },
  {
    id: 21,
    town: 8112,
    nights: 3,
    rounds: 0,
    picture: 'town-21',
    price: 4280,
    name: ['Kyoto without the crowds', '避开人潮的京都', 'Kyoto ohne Gedränge'],
    subtitle: ['Gardens at seven in the morning', '清晨七点的庭园', 'Gärten um sieben Uhr früh'],
  },
  {
    id: 4,
    town: 546,
    nights: 0,
    rounds: 0,
    picture: 'town-11',
    price: 268,
    name: ['Qingdao on foot', '漫步青岛', 'Qingdao zu Fuß'],
    subtitle: [
      'Old streets, sea wall and a cold beer',
      '老街、海堤与一杯冰啤酒',
      'Alte Gassen, Ufermauer und ein kühles Bier',
    ],
  },
  {
    id: 22,
    town: 310,
    nights: 0,
    rounds: 0,
    picture: 'town-3',
    price: 360,
    name: ['Sailing at sunset', '日落帆船', 'Segeln bei Sonnenuntergang'],
    subtitle: ['Two hours on Sanya Bay', '三亚湾两小时', 'Zwei Stunden in der Bucht von Sanya'],
  },
  {
    id: 23,
    town: 1204,
    nights: 0,
    rounds: 0,
    picture: 'town-6',
    price: 420,
    name: ['Old Phuket Town', '普吉老城', 'Die Altstadt von Phuket'],
    subtitle: ['Coffee, tiles and a slow afternoon', '咖啡、花砖与慢下午', 'Kaffee, Kacheln, ein langsamer Nachmittag'],
  },
]
