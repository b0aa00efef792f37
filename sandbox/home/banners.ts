/*
 * Sample data for the banners of the home tab: a table whose entries combine a destination, a
 * drawn picture and texts in English, Chinese and German. The destination decides which optional
 * fields matter: an id for a detail page, a region for a list, a path for a link. Regions are
 * constants declared above the table, because the table reads them while the module loads. Dates
 * are kept as a number of days ahead, so that entries do not go out of date.
 */
import type { BannerInfo } from '@/home/service'
import type { PictureKind } from '../pictures/index.mjs'
import type { Words } from '../words'

/**
 * A place that a banner opens a list for, given as three codes from narrow to wide. A code of 0
 * means that the place is not narrowed down to that level: Yunnan has no city, and Japan has
 * neither city nor province.
 */
export interface Region {
  name: Words
  /**
   * The code of the town, such as 310 for Sanya, which the course search also accepts as its
   * region.
   */
  city: number
  /**
   * The code of the province, or of a similar part of a country, such as 811 for Hokkaido.
   */
  province: number
  /**
   * Set for every region here, even where the two narrower codes are 0.
   */
  country: number
}

/**
 * Keeps the constants below to one line each. The names go into Words in the order English,
 * Chinese, German, which must not change, as languages are told apart by position. The three codes
 * are all plain numbers, so swapping two of them would still compile; they run from city to
 * country.
 */
const region = (en: string, zh: string, de: string, city: number, province: number, country: number): Region => ({
  name: [en, zh, de],
  city,
  province,
  country,
})

/**
 * All three levels are filled in. The course search finds the town by each of them: 310 gives just
 * Sanya, while 46 and 1 also take in the places around it.
 */
const sanya = region('Sanya', '三亚', 'Sanya', 310, 46, 1)
/**
 * A whole province: the city is 0, and 53 is the narrowest code that applies.
 */
const yunnan = region('Yunnan', '云南', 'Yunnan', 0, 53, 1)
/**
 * Shared by two banners, one for hotels and one for trips. Both hold the same object, so changing
 * it in one place would change it for the other.
 */
const phuket = region('Phuket', '普吉岛', 'Phuket', 1204, 76, 66)
/**
 * A whole country, so only the last code says anything. Code that looks for the narrowest place
 * has to skip both zeros before it reaches 81.
 */
const japan = region('Japan', '日本', 'Japan', 0, 0, 81)
/**
 * Lies within Japan and so repeats its country code, 81; only the province sets it apart.
 */
const hokkaido = region('Hokkaido', '北海道', 'Hokkaido', 0, 811, 81)
const nagano = region('Nagano', '长野', 'Nagano', 0, 820, 81)
/**
 * The province code 3518 begins with the country code 351, but neither is derived from the other,
 * so both have to be written out.
 */
const algarve = region('Algarve', '阿尔加维', 'Algarve', 0, 3518, 351)
/**
 * Province and country are both 84 here, so a code alone does not tell which level it belongs to.
 * Only the field does.
 */
const daNang = region('Da Nang', '岘港', 'Da Nang', 8402, 84, 84)

/**
 * One banner before it is turned into an answer for a customer. The first four fields and the two
 * texts are required; the others depend on the destination and are left out where they do not
 * apply. The compiler does not tie them to the destination, so an entry that opens a list without
 * its region would still pass.
 */
export interface SampleBanner {
  /**
   * Names the page to open, in the form of a subject and a kind of page, such as golf_list or
   * hotel_detail, or link_in and link_out for links. The type is a plain string, so a misspelt
   * destination is not caught when compiling, whereas a misspelt kind of picture is.
   */
  to: string
  /** Kind and seed of the drawn picture, and its height. */
  picture: `${PictureKind}-${number}`
  /**
   * Belongs to the picture above and differs between entries, so that banners of unequal height
   * stand next to each other. The table uses just 129, 172 and 215, which lie 43 apart.
   */
  height: number
  /**
   * Given in three languages, fewer than the reasons for closed days in plans.ts have, so a reader
   * of Words cannot count on an entry for every language.
   */
  title: Words
  /**
   * Amounts in these texts are part of the wording and are not converted: "CNY 1,680" stays in CNY
   * for a customer who pays in yen. Each language writes the number in its own way, as in "1.680"
   * in German, so a changed price has to be edited in all three.
   */
  text: Words
  /**
   * Ids for detail pages, such as course_id for a course or hotel_id for a hotel. Trips need
   * combo_type beside travel_id, since it tells golf packages, plain trips and flash sales apart.
   * Lists and index pages go without, so code that reads this has to allow for undefined.
   */
  info?: BannerInfo
  /**
   * Used by banners that open a list, to limit it to one place. It is optional even there: the
   * list of cars opens without one.
   */
  region?: Region
  /** Opens with the day that is so many days ahead. */
  days?: number
  /**
   * Set only for link_in and link_out. The links in the table are paths without a host, for both
   * kinds, so whoever opens them has to supply the origin. Some carry a query with several
   * parameters, which has to survive being passed on, including the & between them.
   */
  link?: string
}

/** At least one for every way that a banner can lead; the first ten make the first page. */
export const banners: SampleBanner[] = [
  {
    to: 'travel_detail',
    picture: 'golf-desert-3',
    height: 215,
    info: { travel_id: 1, combo_type: 'BALL_AND_HOTEL' },
    title: ['Three courses, one red valley', '红色山谷里的三座球场', 'Drei Plätze, ein rotes Tal'],
    text: ['Four days of golf in the dry season', '旱季里的四天高尔夫之旅', 'Vier Tage Golf in der Trockenzeit'],
  },
  {
    to: 'travel_list',
    picture: 'town-6',
    height: 172,
    region: algarve,
    title: ['Harbour weekends', '港湾周末', 'Wochenenden am Hafen'],
    text: ['Tee off at nine, sail at five', '九点开球，五点扬帆', 'Um neun abschlagen, um fünf segeln'],
  },
  {
    to: 'hotel_detail',
    picture: 'room-8',
    height: 172,
    info: { hotel_id: 3 },
    title: ['A room above the eighteenth', '推窗便是十八号洞', 'Ein Zimmer über der Achtzehn'],
    text: ['Sea view, breakfast from five', '海景客房，清晨五点供应早餐', 'Meerblick, Frühstück ab fünf'],
  },
  {
    to: 'golf_detail',
    picture: 'golf-sea-4',
    height: 215,
    info: { course_id: 1 },
    days: 9,
    title: ['The cliffs of Moon Bay', '月亮湾悬崖球场', 'Die Klippen der Mondbucht'],
    text: ['Morning tee times next week', '下周清晨开球时间已开放', 'Abschläge am Morgen, nächste Woche'],
  },
  {
    to: 'link_in',
    picture: 'food-5',
    height: 172,
    link: '/policy/eat-after-eighteen.html?from=home&list=clubhouses',
    title: ['Eat after eighteen', '打完十八洞，好好吃一顿', 'Essen nach der Achtzehn'],
    text: ['Clubhouses worth a table', '值得专程前往的会所餐厅', 'Clubhäuser, die einen Tisch wert sind'],
  },
  {
    to: 'car_index',
    picture: 'car-3',
    height: 129,
    title: ['Door to first tee', '从家门口到一号发球台', 'Von der Tür zum ersten Abschlag'],
    text: ['Cars with room for four bags', '放得下四个球包的专车', 'Wagen mit Platz für vier Bags'],
  },
  {
    to: 'skiing_list',
    picture: 'ski-3',
    height: 215,
    region: hokkaido,
    days: 14,
    title: ['Powder in Hokkaido', '北海道粉雪季', 'Pulverschnee auf Hokkaido'],
    text: ['Lift, lessons and a warm lodge', '缆车、教练与温暖木屋', 'Lift, Kurs und eine warme Hütte'],
  },
  {
    to: 'golf_list',
    picture: 'golf-forest-9',
    height: 172,
    region: yunnan,
    title: ['Spring all year in Yunnan', '四季如春的云南', 'Das ganze Jahr Frühling in Yunnan'],
    text: ['Eleven courses above the heat', '十一座高原避暑球场', 'Elf Plätze über der Hitze'],
  },
  {
    to: 'banner_detail',
    picture: 'hotel-7',
    height: 129,
    info: { banner_id: 5 },
    title: ['Play & stay', '打球，也住下', 'Spielen & bleiben'],
    text: [
      'Two rounds and a pool from CNY 1,680',
      '两场球加泳池酒店，1680 元起',
      'Zwei Runden und ein Pool ab CNY 1.680',
    ],
  },
  {
    to: 'travel_detail',
    picture: 'town-11',
    height: 172,
    info: { travel_id: 4, combo_type: 'TRAVEL' },
    title: ['Qingdao on foot', '漫步青岛', 'Qingdao zu Fuß'],
    text: ['Old streets, cold beer, long beach', '老街、鲜啤与长长的海滩', 'Alte Straßen, kaltes Bier, langer Strand'],
  },

  {
    to: 'golf_index',
    picture: 'golf-mountain-9',
    height: 215,
    title: ['Where to play this month', '这个月去哪里打球', 'Wo man diesen Monat spielt'],
    text: ['Courses at their best right now', '正值最佳状态的球场', 'Plätze in Bestform'],
  },
  {
    to: 'hotel_list',
    picture: 'hotel-2',
    height: 172,
    region: phuket,
    days: 20,
    title: ['Phuket after the rain', '雨后的普吉岛', 'Phuket nach dem Regen'],
    text: ['Beach hotels from CNY 520 a night', '海滩酒店每晚 520 元起', 'Strandhotels ab CNY 520 pro Nacht'],
  },
  {
    to: 'travel_detail',
    picture: 'golf-sea-7',
    height: 172,
    info: { travel_id: 9, combo_type: 'LIMIT_COMBO' },
    title: ['Flash sale: Sanya, two rounds', '限时抢购：三亚两场球', 'Blitzangebot: Sanya, zwei Runden'],
    text: ['Ends when the last place is gone', '名额售完即止', 'Endet mit dem letzten Platz'],
  },
  {
    to: 'hotel_index',
    picture: 'room-3',
    height: 129,
    title: ['Sleep near the course', '住在球场边', 'Schlafen am Platz'],
    text: ['Hotels less than ten minutes away', '十分钟内可达的酒店', 'Hotels in weniger als zehn Minuten'],
  },
  {
    to: 'skiing_index',
    picture: 'ski-8',
    height: 172,
    title: ['First snow is here', '初雪已至', 'Der erste Schnee ist da'],
    text: ['Resorts that open this week', '本周开放的滑雪场', 'Gebiete, die diese Woche öffnen'],
  },
  {
    to: 'link_out',
    picture: 'goods-2',
    height: 172,
    link: '/policy/new-in-the-shop.html',
    title: ['New in the shop', '商城上新', 'Neu im Laden'],
    text: ['Balls, gloves and rain wear', '球、手套与雨具', 'Bälle, Handschuhe und Regenkleidung'],
  },
  {
    to: 'travel_index',
    picture: 'town-14',
    height: 215,
    title: ['Long weekends, short flights', '小长假，短途飞', 'Lange Wochenenden, kurze Flüge'],
    text: ['Trips that fit between two Mondays', '两个周一之间的完美旅程', 'Reisen zwischen zwei Montagen'],
  },
  {
    to: 'golf_detail',
    picture: 'golf-mountain-2',
    height: 172,
    info: { course_id: 4 },
    title: ['Golf under the Jade Dragon Snow Mountain', '玉龙雪山下的高尔夫', 'Golf unter dem Jadedrachen-Schneeberg'],
    text: [
      'The ball flies further at 3,100 metres',
      '海拔 3100 米，球飞得更远',
      'Auf 3.100 Metern fliegt der Ball weiter',
    ],
  },
  {
    to: 'car_list',
    picture: 'car-7',
    height: 129,
    title: ['A driver for the whole day', '全天专属司机', 'Ein Fahrer für den ganzen Tag'],
    text: ['Airport, course, hotel, dinner', '机场、球场、酒店、晚餐', 'Flughafen, Platz, Hotel, Abendessen'],
  },
  {
    to: 'golf_list',
    picture: 'golf-sea-21',
    height: 172,
    region: sanya,
    days: 5,
    title: ['Winter sun in Sanya', '三亚冬日暖阳', 'Wintersonne in Sanya'],
    text: ['26 degrees and free tee times', '26 度，开球时间充足', '26 Grad und freie Abschlagzeiten'],
  },

  {
    to: 'banner_detail',
    picture: 'golf-forest-4',
    height: 172,
    info: { banner_id: 8 },
    title: ['First trip with clubs', '第一次带着球杆去旅行', 'Die erste Reise mit Schlägern'],
    text: ['Kind courses, patient caddies', '友好的球场，耐心的球童', 'Milde Plätze, geduldige Caddies'],
  },
  {
    to: 'hotel_detail',
    picture: 'hotel-11',
    height: 215,
    info: { hotel_id: 6 },
    title: ['Terraces over the bay', '海湾上的露台', 'Terrassen über der Bucht'],
    text: [
      'Third night free until the end of the month',
      '本月底前住三晚免一晚',
      'Die dritte Nacht ist bis Monatsende frei',
    ],
  },
  {
    to: 'travel_detail',
    picture: 'food-9',
    height: 172,
    info: { travel_id: 12, combo_type: 'TRAVEL' },
    title: ['Five days of street food in Chengdu', '成都五日美食之旅', 'Fünf Tage Straßenküche in Chengdu'],
    text: ['Bring an appetite, and some courage', '带上胃口，和一点勇气', 'Mit Hunger und etwas Mut'],
  },
  {
    to: 'skiing_detail',
    picture: 'ski-12',
    height: 129,
    title: ['Night skiing', '夜间滑雪', 'Skifahren bei Nacht'],
    text: ['Lit slopes until nine', '灯光雪道开放至晚九点', 'Beleuchtete Pisten bis neun'],
  },
  {
    to: 'golf_list',
    picture: 'golf-forest-12',
    height: 215,
    region: japan,
    title: ['Autumn leaves, fast greens', '红叶与快果岭', 'Herbstlaub und schnelle Grüns'],
    text: ['Japan in November', '十一月的日本', 'Japan im November'],
  },
  {
    to: 'travel_detail',
    picture: 'golf-sea-30',
    height: 172,
    info: { travel_id: 15, combo_type: 'BALL_AND_HOTEL' },
    title: ['Da Nang: dunes and dragon bridge', '岘港：沙丘与龙桥', 'Da Nang: Dünen und Drachenbrücke'],
    text: ['Three nights, three rounds', '三晚三场球', 'Drei Nächte, drei Runden'],
  },
  {
    to: 'hotel_list',
    picture: 'room-14',
    height: 172,
    region: daNang,
    title: ['Rooms with a sea breeze', '有海风的房间', 'Zimmer mit Meeresbrise'],
    text: ['Da Nang from CNY 380', '岘港酒店 380 元起', 'Da Nang ab CNY 380'],
  },
  {
    to: 'link_in',
    picture: 'portrait-9',
    height: 172,
    link: '/policy/lessons.html?coach=lin&level=1',
    title: ['Lessons that travel with you', '随行的高尔夫课', 'Unterricht, der mitreist'],
    text: ['Half an hour before every round', '每场球前的半小时', 'Eine halbe Stunde vor jeder Runde'],
  },
  {
    to: 'golf_detail',
    picture: 'golf-desert-8',
    height: 129,
    info: { course_id: 7 },
    days: 3,
    title: ['Green in the desert', '沙漠里的一片绿', 'Grün in der Wüste'],
    text: ['Floodlit until midnight', '灯光球场开放至午夜', 'Flutlicht bis Mitternacht'],
  },
  {
    to: 'travel_list',
    picture: 'town-3',
    height: 215,
    region: phuket,
    title: ['Old Phuket Town', '普吉老城', 'Die Altstadt von Phuket'],
    text: ['Coffee, tiles and a slow afternoon', '咖啡、花砖与慢下午', 'Kaffee, Kacheln, ein langsamer Nachmittag'],
  },

  {
    to: 'skiing_list',
    picture: 'ski-17',
    height: 172,
    region: nagano,
    title: ['Hakuba valley pass', '白马谷通票', 'Skipass für das Hakuba-Tal'],
    text: ['Ten resorts, one ticket', '十座雪场，一张通票', 'Zehn Gebiete, ein Ticket'],
  },
  {
    to: 'golf_index',
    picture: 'plan-4',
    height: 172,
    title: ['Know the hole before you play it', '开球前先读懂球道', 'Die Bahn kennen, bevor man spielt'],
    text: ['Plans of every fairway', '每条球道的攻略图', 'Pläne aller Bahnen'],
  },
  {
    to: 'hotel_index',
    picture: 'hotel-19',
    height: 129,
    title: ['Hotels with a practice green', '带练习果岭的酒店', 'Hotels mit Übungsgrün'],
    text: ['Putt before breakfast', '早餐前先推几杆', 'Putten vor dem Frühstück'],
  },
  {
    to: 'travel_detail',
    picture: 'town-21',
    height: 215,
    info: { travel_id: 21, combo_type: 'TRAVEL' },
    title: ['Kyoto without the crowds', '避开人潮的京都', 'Kyoto ohne Gedränge'],
    text: ['Gardens at seven in the morning', '清晨七点的庭园', 'Gärten um sieben Uhr früh'],
  },
  {
    to: 'car_index',
    picture: 'car-12',
    height: 172,
    title: ['Landed late? We wait', '航班晚点？我们等您', 'Spät gelandet? Wir warten'],
    text: ['Airport transfers that follow your flight', '实时跟踪航班的接机服务', 'Transfers, die Ihrem Flug folgen'],
  },
  {
    to: 'banner_detail',
    picture: 'golf-mountain-15',
    height: 172,
    info: { banner_id: 13 },
    title: ['Golf for two', '双人高尔夫', 'Golf zu zweit'],
    text: ['Packages with one price for both', '两人同价套餐', 'Pakete mit einem Preis für beide'],
  },
  {
    to: 'travel_detail',
    picture: 'golf-forest-18',
    height: 129,
    info: { travel_id: 24, combo_type: 'LIMIT_COMBO' },
    title: ['Tuesday rounds in Kunming', '昆明周二特惠场', 'Dienstagsrunden in Kunming'],
    text: ['Half price until noon', '中午前半价', 'Bis Mittag zum halben Preis'],
  },
  {
    to: 'travel_index',
    picture: 'food-14',
    height: 172,
    title: ['Travel by taste', '跟着味道去旅行', 'Reisen nach Geschmack'],
    text: ['Markets, vineyards, noodle bars', '集市、酒庄与面馆', 'Märkte, Weingüter, Nudelbars'],
  },
  {
    to: 'link_out',
    picture: 'goods-7',
    height: 172,
    link: '/policy/club-care.html',
    title: ['Fly with your clubs', '带球杆坐飞机', 'Mit Schlägern fliegen'],
    text: ['What each airline charges', '各航空公司托运收费', 'Was jede Fluglinie verlangt'],
  },
  {
    to: 'golf_detail',
    picture: 'golf-sea-33',
    height: 215,
    info: { course_id: 2 },
    title: ['The longest hole by the sea', '海边最长的一洞', 'Die längste Bahn am Meer'],
    text: ['600 metres, wind from the left', '600 米，左侧来风', '600 Meter, Wind von links'],
  },
]
