/*
 * Lists sights, airports and stations with their own coordinates, each tied to a town by id. The
 * helper shapes an entry without an id, `list` holds the entries, and the exported array adds ids
 * from their positions at load time. Names go in the order of `Words`, with German third, which
 * differs from the argument order of `town`.
 */
import type { Words } from '../words'

export interface Landmark {
  id: number
  name: Words
  /**
   * Id of a town in the country files. It is a plain number, so a wrong one still compiles.
   */
  town: number
  latitude: number
  longitude: number
}

/**
 * The rest parameter stores the names exactly as passed and fills no gaps: Canton Tower ends up
 * with two names, and unlike `town` nothing copies the English name into the German slot. The
 * three leading numbers share one type, so swapping latitude and longitude isn't caught by the
 * compiler.
 */
const landmark = (town: number, latitude: number, longitude: number, ...name: Words): Omit<Landmark, 'id'> => ({
  name,
  town,
  latitude,
  longitude,
})

/**
 * Names may stop early but can't skip a language. Seongsan Ilchulbong therefore repeats its
 * English name as the German one, because Japanese and Korean follow it. The town is the one a
 * landmark is attached to and may be some way off: Edinburgh Castle belongs to North Berwick
 * (4402), about 22 km to the east. That is why an entry has its own coordinates. Add new entries
 * at the end, as the position decides the id.
 */
const list = [
  landmark(310, 18.303, 109.412, 'Sanya Phoenix Airport', '三亚凤凰国际机场', 'Flughafen Sanya'),
  landmark(310, 18.222, 109.643, 'Yalong Bay', '亚龙湾', 'Yalong-Bucht'),
  landmark(511, 19.935, 110.459, 'Haikou Meilan Airport', '海口美兰国际机场', 'Flughafen Haikou'),
  landmark(520, 25.102, 102.929, 'Kunming Changshui Airport', '昆明长水国际机场', 'Flughafen Kunming'),
  landmark(521, 26.872, 100.234, 'Lijiang Old Town', '丽江古城', 'Altstadt von Lijiang'),
  landmark(521, 27.098, 100.179, 'Jade Dragon Snow Mountain', '玉龙雪山', 'Jadedrachen-Schneeberg'),
  landmark(530, 23.106, 113.324, 'Canton Tower', '广州塔'),
  landmark(530, 23.392, 113.299, 'Guangzhou Baiyun Airport', '广州白云国际机场', 'Flughafen Guangzhou'),
  landmark(531, 22.639, 113.811, 'Shenzhen Bao’an Airport', '深圳宝安国际机场', 'Flughafen Shenzhen'),
  landmark(540, 24.447, 118.064, 'Gulangyu', '鼓浪屿'),
  landmark(540, 24.544, 118.128, 'Xiamen Gaoqi Airport', '厦门高崎国际机场', 'Flughafen Xiamen'),
  landmark(546, 36.06, 120.314, 'Zhanqiao Pier', '栈桥', 'Zhanqiao-Pier'),
  landmark(550, 30.243, 120.15, 'West Lake', '西湖', 'Westsee'),
  landmark(550, 30.229, 120.434, 'Hangzhou Xiaoshan Airport', '杭州萧山国际机场', 'Flughafen Hangzhou'),
  landmark(556, 31.24, 121.49, 'The Bund', '外滩', 'Der Bund'),
  landmark(556, 31.194, 121.32, 'Shanghai Hongqiao Station', '上海虹桥站', 'Bahnhof Shanghai Hongqiao'),
  landmark(556, 31.144, 121.805, 'Shanghai Pudong Airport', '上海浦东国际机场', 'Flughafen Shanghai Pudong'),
  landmark(558, 39.916, 116.397, 'Forbidden City', '故宫', 'Verbotene Stadt'),
  landmark(558, 40.08, 116.585, 'Beijing Capital Airport', '北京首都国际机场', 'Flughafen Peking'),
  landmark(559, 40.356, 116.016, 'Great Wall at Badaling', '八达岭长城', 'Große Mauer bei Badaling'),
  landmark(565, 30.733, 104.146, 'Giant Panda Base', '大熊猫繁育研究基地', 'Panda-Aufzuchtstation'),
  landmark(567, 29.562, 106.578, 'Hongya Cave', '洪崖洞', 'Hongya-Höhle'),
  landmark(571, 30.545, 114.304, 'Yellow Crane Tower', '黄鹤楼', 'Turm des Gelben Kranichs'),
  landmark(572, 34.384, 109.278, 'Terracotta Army', '秦始皇兵马俑', 'Terrakotta-Armee'),
  landmark(574, 40.037, 94.804, 'Mogao Caves', '莫高窟', 'Mogao-Grotten'),
  landmark(8101, 42.775, 141.692, 'New Chitose Airport', '新千岁机场', 'Flughafen Neu-Chitose', '新千歳空港'),
  landmark(8107, 35.772, 140.392, 'Narita Airport', '成田国际机场', 'Flughafen Narita', '成田国際空港'),
  landmark(8108, 35.361, 138.727, 'Mount Fuji', '富士山', 'Fuji', '富士山'),
  landmark(8112, 35.039, 135.729, 'Golden Pavilion', '金阁寺', 'Goldener Pavillon', '金閣寺'),
  landmark(8114, 26.217, 127.719, 'Shuri Castle', '首里城', 'Burg Shuri', '首里城'),
  landmark(8201, 33.507, 126.493, 'Jeju Airport', '济州国际机场', 'Flughafen Jeju', '済州国際空港', '제주국제공항'),
  landmark(
    8202,
    33.458,
    126.942,
    'Seongsan Ilchulbong',
    '城山日出峰',
    'Seongsan Ilchulbong',
    '城山日出峰',
    '성산일출봉',
  ),
  landmark(8207, 35.159, 129.16, 'Haeundae Beach', '海云台海水浴场', 'Strand von Haeundae', '海雲台', '해운대해수욕장'),
  landmark(1204, 8.113, 98.317, 'Phuket Airport', '普吉国际机场', 'Flughafen Phuket'),
  landmark(1204, 7.896, 98.296, 'Patong Beach', '芭东海滩', 'Strand von Patong'),
  landmark(1208, 12.926, 100.871, 'Pattaya Walking Street', '芭提雅步行街'),
  landmark(1210, 13.69, 100.75, 'Suvarnabhumi Airport', '素万那普机场', 'Flughafen Suvarnabhumi'),
  landmark(1210, 13.75, 100.491, 'Grand Palace', '曼谷大皇宫', 'Großer Palast'),
  landmark(1214, 18.805, 98.921, 'Doi Suthep', '素贴山'),
  landmark(8402, 16.044, 108.199, 'Da Nang Airport', '岘港国际机场', 'Flughafen Da Nang'),
  landmark(8402, 16.061, 108.227, 'Dragon Bridge', '龙桥', 'Drachenbrücke'),
  landmark(8403, 15.877, 108.326, 'Hoi An Ancient Town', '会安古镇', 'Altstadt von Hoi An'),
  landmark(6001, 3.158, 101.712, 'Petronas Towers', '吉隆坡双子塔', 'Petronas-Türme'),
  landmark(6201, -8.829, 115.085, 'Uluwatu Temple', '乌鲁瓦图断崖', 'Tempel von Uluwatu'),
  landmark(3402, 36.675, -4.499, 'Málaga Airport', '马拉加机场', 'Flughafen Málaga'),
  landmark(35101, 37.014, -7.966, 'Faro Airport', '法鲁机场', 'Flughafen Faro'),
  landmark(35102, 37.023, -8.997, 'Cape St Vincent', '圣文森特角', 'Kap St. Vinzenz'),
  landmark(4401, 56.342, -2.789, 'St Andrews Castle', '圣安德鲁斯城堡'),
  landmark(4402, 55.949, -3.2, 'Edinburgh Castle', '爱丁堡城堡'),
  landmark(4409, 55.241, -6.512, 'Giant’s Causeway', '巨人堤道'),
  landmark(1005, 34.82, -111.793, 'Cathedral Rock', '大教堂岩'),
  landmark(1009, 21.262, -157.806, 'Diamond Head', '钻石头山'),
  landmark(1012, 36.115, -115.173, 'Las Vegas Strip', '拉斯维加斯大道'),
  landmark(6101, -28.003, 153.43, 'Surfers Paradise', '冲浪者天堂'),
  landmark(6104, -33.857, 151.215, 'Sydney Opera House', '悉尼歌剧院', 'Opernhaus von Sydney'),
  landmark(6401, -45.021, 168.739, 'Queenstown Airport', '皇后镇机场', 'Flughafen Queenstown'),
  landmark(97101, 25.197, 55.274, 'Burj Khalifa', '哈利法塔'),
]

/**
 * The first entry, Sanya Phoenix Airport, becomes 90001 and Yalong Bay 90002. Inserting, removing
 * or moving an entry renumbers those behind it, so an id stored elsewhere would then mean a
 * different landmark. The numbers stay clear of place ids as long as the list is short: the next
 * place id above the start is Dubai's 97101, which the 7,101st entry would reach.
 */
export const landmarks = list.map((landmark, position): Landmark => ({ ...landmark, id: 90_001 + position }))
