/*
 * Builds the country records for North America, Oceania, Africa and the Middle East in the same
 * nested form as the Asian and European ones. The module itself doesn't say which continent a
 * country belongs to; `index.ts` makes that grouping. Signs of coordinates vary by country here:
 * North American longitudes are negative, and the places in Australia, New Zealand, South Africa
 * and Mauritius have negative latitudes.
 */
import { country, region, town } from './place'

/**
 * The country id 840 has no link to the ids inside it: towns run from 1001 to 1012 and regions
 * from 1051 to 1056, so town numbers can grow up to 1050 before they meet a region. The Chinese
 * name of Naples carries the state in brackets, which sets it apart from the Italian city.
 * Landmarks refer to 1005, 1009 and 1012.
 */
export const unitedStates = country(840, 'US', 'USD', [
  region(
    1051,
    ['California', '加利福尼亚', 'カリフォルニア', '캘리포니아', 'Kalifornien'],
    [
      town(1001, 36.55, -121.85, 'sea', 'Monterey', '蒙特雷', 'モントレー', '몬터레이'),
      town(1002, 33.75, -116.35, 'desert', 'Palm Springs', '棕榈泉', 'パームスプリングス', '팜스프링스'),
      town(1003, 32.95, -117.15, 'sea', 'San Diego', '圣迭戈', 'サンディエゴ', '샌디에이고'),
    ],
  ),
  region(
    1052,
    ['Arizona', '亚利桑那', 'アリゾナ', '애리조나'],
    [
      town(1004, 33.62, -111.88, 'desert', 'Scottsdale', '斯科茨代尔', 'スコッツデール', '스코츠데일'),
      town(1005, 34.82, -111.78, 'desert', 'Sedona', '塞多纳', 'セドナ', '세도나'),
    ],
  ),
  region(
    1053,
    ['Florida', '佛罗里达', 'フロリダ', '플로리다'],
    [
      town(1006, 28.45, -81.5, 'forest', 'Orlando', '奥兰多', 'オーランド', '올랜도'),
      town(1007, 26.22, -81.72, 'sea', 'Naples', '那不勒斯（佛州）', 'ネープルズ', '네이플스'),
    ],
  ),
  region(
    1054,
    ['Hawaii', '夏威夷', 'ハワイ', '하와이'],
    [
      town(1008, 20.87, -156.6, 'sea', 'Maui', '毛伊岛', 'マウイ島', '마우이'),
      town(1009, 21.42, -157.95, 'sea', 'Oʻahu', '欧胡岛', 'オアフ島', '오아후'),
    ],
  ),
  region(
    1055,
    ['Carolinas', '南北卡罗来纳', 'カロライナ', '캐롤라이나', 'Carolina'],
    [
      town(1010, 35.2, -79.45, 'forest', 'Pinehurst', '派恩赫斯特', 'パインハースト', '파인허스트'),
      town(1011, 33.75, -78.95, 'sea', 'Myrtle Beach', '默特尔比奇', 'マートルビーチ', '머틀비치'),
    ],
  ),
  region(
    1056,
    ['Nevada', '内华达', 'ネバダ', '네바다'],
    [town(1012, 36.12, -115.22, 'desert', 'Las Vegas', '拉斯维加斯', 'ラスベガス', '라스베이거스')],
  ),
])

/**
 * Region ids 1241 and 1242 lie shortly above Thailand's towns, which end at 1215, so both lists
 * have to be watched when either grows.
 */
export const canada = country(124, 'CA', 'CAD', [
  region(
    1241,
    ['Alberta', '艾伯塔', 'アルバータ', '앨버타'],
    [town(1101, 51.17, -115.55, 'mountain', 'Banff', '班夫', 'バンフ', '밴프')],
  ),
  region(
    1242,
    ['British Columbia', '不列颠哥伦比亚', 'ブリティッシュコロンビア', '브리티시컬럼비아'],
    [town(1102, 50.1, -122.98, 'mountain', 'Whistler', '惠斯勒', 'ウィスラー', '휘슬러')],
  ),
])

/**
 * Latitudes are negative and longitudes positive throughout. Sydney at 33.8 instead of -33.8 would
 * be 67.6 degrees, about 7,500 km, from its place. Mornington Peninsula passes a German name
 * because the generic word is translated and moves to the front: "Halbinsel Mornington". Ids end
 * at 615 and 6109, ahead of Indonesia's 621 and 6201.
 */
export const australia = country(61, 'AU', 'AUD', [
  region(
    611,
    ['Queensland', '昆士兰', 'クイーンズランド', '퀸즐랜드'],
    [
      town(6101, -28.02, 153.35, 'sea', 'Gold Coast', '黄金海岸', 'ゴールドコースト', '골드코스트'),
      town(6102, -16.9, 145.7, 'forest', 'Cairns', '凯恩斯', 'ケアンズ', '케언스'),
      town(6103, -26.45, 153.03, 'sea', 'Noosa', '努萨', 'ヌーサ', '누사'),
    ],
  ),
  region(
    612,
    ['New South Wales', '新南威尔士', 'ニューサウスウェールズ', '뉴사우스웨일스'],
    [
      town(6104, -33.8, 151.1, 'forest', 'Sydney', '悉尼', 'シドニー', '시드니'),
      town(6105, -32.78, 151.35, 'forest', 'Hunter Valley', '猎人谷', 'ハンターバレー', '헌터밸리'),
    ],
  ),
  region(
    613,
    ['Victoria', '维多利亚', 'ビクトリア', '빅토리아'],
    [
      town(6106, -37.95, 145.1, 'forest', 'Melbourne', '墨尔本', 'メルボルン', '멜버른'),
      town(
        6107,
        -38.42,
        144.88,
        'sea',
        'Mornington Peninsula',
        '莫宁顿半岛',
        'モーニントン半島',
        '모닝턴반도',
        'Halbinsel Mornington',
      ),
    ],
  ),
  region(
    614,
    ['Tasmania', '塔斯马尼亚', 'タスマニア', '태즈메이니아', 'Tasmanien'],
    [town(6108, -41.05, 147.4, 'sea', 'Bridport', '布里德波特', 'ブリッドポート', '브리드포트')],
  ),
  region(
    615,
    ['Western Australia', '西澳大利亚', '西オーストラリア', '웨스턴오스트레일리아', 'Westaustralien'],
    [town(6109, -31.9, 115.9, 'forest', 'Perth', '珀斯', 'パース', '퍼스')],
  ),
])

/**
 * Wānaka and Taupō are written with their long vowels, so an exact comparison with "Wanaka" or
 * "Taupo" fails. The two islands act as regions and have German names, while the towns use the
 * English ones.
 */
export const newZealand = country(64, 'NZ', 'NZD', [
  region(
    641,
    ['South Island', '南岛', '南島', '남섬', 'Südinsel'],
    [
      town(6401, -44.95, 168.85, 'mountain', 'Queenstown', '皇后镇', 'クイーンズタウン', '퀸스타운'),
      town(6402, -44.73, 169.18, 'mountain', 'Wānaka', '瓦纳卡', 'ワナカ', '와나카'),
      town(6403, -43.52, 172.55, 'forest', 'Christchurch', '基督城', 'クライストチャーチ', '크라이스트처치'),
    ],
  ),
  region(
    642,
    ['North Island', '北岛', '北島', '북섬', 'Nordinsel'],
    [
      town(6404, -36.72, 174.68, 'forest', 'Auckland', '奥克兰', 'オークランド', '오클랜드'),
      town(6405, -38.64, 176.12, 'forest', 'Taupō', '陶波', 'タウポ', '타우포'),
      town(6406, -35.22, 173.95, 'sea', 'Kerikeri', '凯里凯里', 'ケリケリ', '케리케리'),
    ],
  ),
])

/**
 * Region and town share their names in both cases, so the line for Dubai shortens to "Dubai,
 * United Arab Emirates". These towns have the highest place ids, above the start of the landmark
 * ids at 90001.
 */
export const emirates = country(971, 'AE', 'AED', [
  region(
    9711,
    ['Dubai', '迪拜', 'ドバイ', '두바이'],
    [town(97101, 25.07, 55.25, 'desert', 'Dubai', '迪拜', 'ドバイ', '두바이')],
  ),
  region(
    9712,
    ['Abu Dhabi', '阿布扎比', 'アブダビ', '아부다비'],
    [town(97102, 24.4, 54.55, 'desert', 'Abu Dhabi', '阿布扎比', 'アブダビ', '아부다비')],
  ),
])

/**
 * The region's name contains the town's but isn't equal to it, so both are shown: "Marrakesh,
 * Marrakesh-Safi, Morocco". German spells them with "sch", which is why both pass a fifth name.
 */
export const morocco = country(212, 'MA', 'MAD', [
  region(
    2121,
    ['Marrakesh-Safi', '马拉喀什－萨菲', 'マラケシュ＝サフィ', '마라케시사피', 'Marrakesch-Safi'],
    [town(21201, 31.58, -7.93, 'desert', 'Marrakesh', '马拉喀什', 'マラケシュ', '마라케시', 'Marrakesch')],
  ),
])

/**
 * The id 27 falls between China's region ids, which run from 20 to 22 and go on at 40, so that
 * number isn't free for a Chinese region.
 */
export const southAfrica = country(27, 'ZA', 'ZAR', [
  region(
    271,
    ['Western Cape', '西开普', '西ケープ', '웨스턴케이프', 'Westkap'],
    [
      town(2701, -33.93, 18.85, 'mountain', 'Stellenbosch', '斯泰伦博斯', 'ステレンボッシュ', '스텔렌보스'),
      town(2702, -33.95, 22.42, 'sea', 'George', '乔治', 'ジョージ', '조지'),
    ],
  ),
])

/**
 * "East Coast" means little alone and relies on the country behind it: "Belle Mare, East Coast,
 * Mauritius".
 */
export const mauritius = country(230, 'MU', 'MUR', [
  region(
    2301,
    ['East Coast', '东海岸', '東海岸', '동해안', 'Ostküste'],
    [town(23001, -20.25, 57.74, 'sea', 'Belle Mare', '贝勒马尔', 'ベル・マール', '벨마르')],
  ),
])
