/*
 * Builds Asian country records as module constants, each one a nested literal in which `town`
 * results are passed to `region` and region results to `country`. The nesting is what ties a town
 * to its region and country, as the records hold no parent ids. Names are positional, written
 * English, Chinese, Japanese, Korean and then optional German, and the helpers store German third.
 * `index.ts` imports the constants and flattens them into one list with one id lookup, so an id
 * has to be unique among countries, regions and towns together. A new country stays out of the
 * picker until `index.ts` lists it.
 */
import { country, region, town } from './place'

/**
 * Regions and towns keep the order of this literal, not that of their ids: Nagano is 820 yet
 * stands second, between 811 and 812. The number after 820 is already taken, because Korea's
 * regions are 821 to 824. Awaji Island passes a fifth name, so its German entry is "Insel Awaji",
 * while Sapporo passes four and gets "Sapporo" in German. Landmarks refer to towns such as 8101
 * and 8112 by number, so renumbering a town here means changing it in `landmarks.ts` too.
 */
export const japan = country(81, 'JP', 'JPY', [
  region(
    811,
    ['Hokkaido', '北海道', '北海道', '홋카이도'],
    [
      town(8101, 42.95, 141.3, 'forest', 'Sapporo', '札幌', '札幌', '삿포로'),
      town(8102, 42.83, 140.68, 'mountain', 'Niseko', '二世古', 'ニセコ', '니세코'),
      town(8103, 41.87, 140.7, 'sea', 'Hakodate', '函馆', '函館', '하코다테'),
    ],
  ),
  region(
    820,
    ['Nagano', '长野', '長野', '나가노'],
    [
      town(8104, 36.34, 138.6, 'mountain', 'Karuizawa', '轻井泽', '軽井沢', '가루이자와'),
      town(8105, 36.68, 137.87, 'mountain', 'Hakuba', '白马', '白馬', '하쿠바'),
    ],
  ),
  region(
    812,
    ['Chiba', '千叶', '千葉', '지바'],
    [
      town(8106, 35.55, 140.25, 'forest', 'Chiba', '千叶', '千葉', '지바'),
      town(8107, 35.78, 140.35, 'forest', 'Narita', '成田', '成田', '나리타'),
    ],
  ),
  region(
    813,
    ['Shizuoka', '静冈', '静岡', '시즈오카'],
    [
      town(8108, 35.28, 138.93, 'mountain', 'Gotemba', '御殿场', '御殿場', '고텐바'),
      town(8109, 34.95, 139.07, 'sea', 'Ito', '伊东', '伊東', '이토'),
    ],
  ),
  region(
    814,
    ['Hyogo', '兵库', '兵庫', '효고'],
    [
      town(8110, 34.83, 135.1, 'forest', 'Miki', '三木', '三木', '미키'),
      town(8111, 34.38, 134.83, 'sea', 'Awaji Island', '淡路岛', '淡路島', '아와지섬', 'Insel Awaji'),
    ],
  ),
  region(815, ['Kyoto', '京都', '京都', '교토'], [town(8112, 35.08, 135.5, 'forest', 'Kyoto', '京都', '京都', '교토')]),
  region(
    816,
    ['Miyazaki', '宫崎', '宮崎', '미야자키'],
    [town(8113, 31.95, 131.4, 'sea', 'Miyazaki', '宫崎', '宮崎', '미야자키')],
  ),
  region(
    817,
    ['Okinawa', '冲绳', '沖縄', '오키나와'],
    [
      town(8114, 26.48, 127.88, 'sea', 'Onna', '恩纳', '恩納', '온나'),
      town(8115, 24.82, 125.3, 'sea', 'Miyakojima', '宫古岛', '宮古島', '미야코지마'),
    ],
  ),
])

/**
 * The displayed country name comes from the code "KR", not from the constant's name, so it reads
 * "South Korea" in English. Names that are spelled alike in two languages, such as 京畿道 for
 * Gyeonggi, must still be written twice because position decides the language. Busan is both
 * region and town with identical names, which `placeLine` merges into "Busan, South Korea".
 */
export const korea = country(82, 'KR', 'KRW', [
  region(
    821,
    ['Jeju', '济州', '済州', '제주'],
    [
      town(8201, 33.43, 126.45, 'forest', 'Jeju City', '济州市', '済州市', '제주시', 'Jeju-Stadt'),
      town(8202, 33.3, 126.52, 'sea', 'Seogwipo', '西归浦', '西帰浦', '서귀포'),
    ],
  ),
  region(
    822,
    ['Gyeonggi', '京畿道', '京畿道', '경기도'],
    [
      town(8203, 37.24, 127.2, 'forest', 'Yongin', '龙仁', '龍仁', '용인'),
      town(8204, 37.3, 127.62, 'forest', 'Yeoju', '骊州', '驪州', '여주'),
    ],
  ),
  region(
    823,
    ['Gangwon', '江原道', '江原道', '강원도'],
    [
      town(8205, 37.62, 128.68, 'mountain', 'Pyeongchang', '平昌', '平昌', '평창'),
      town(8206, 38.18, 128.52, 'sea', 'Sokcho', '束草', '束草', '속초'),
    ],
  ),
  region(824, ['Busan', '釜山', '釜山', '부산'], [town(8207, 35.25, 129.15, 'sea', 'Busan', '釜山', '釜山', '부산')]),
])

/**
 * Town ids 1204 to 1215 resemble neither the country id 66 nor the region ids, so a parent can't
 * be worked out from a number. Take care with the five-name regions: dropping one name still
 * compiles, as the fifth is optional, but everything behind it moves up a slot. Without the
 * Japanese name, "Südthailand" would become the Korean one and German would fall back to English.
 */
export const thailand = country(66, 'TH', 'THB', [
  region(
    76,
    ['Southern Thailand', '泰国南部', 'タイ南部', '태국 남부', 'Südthailand'],
    [
      town(1204, 7.92, 98.35, 'sea', 'Phuket', '普吉岛', 'プーケット', '푸켓'),
      town(1205, 9.5, 100.02, 'sea', 'Ko Samui', '苏梅岛', 'サムイ島', '코사무이'),
      town(1206, 8.12, 98.9, 'sea', 'Krabi', '甲米', 'クラビ', '끄라비'),
      town(1207, 8.68, 98.28, 'sea', 'Khao Lak', '考拉', 'カオラック', '카오락'),
    ],
  ),
  region(
    771,
    ['Eastern Thailand', '泰国东部', 'タイ東部', '태국 동부', 'Ostthailand'],
    [
      town(1208, 12.95, 100.98, 'sea', 'Pattaya', '芭提雅', 'パタヤ', '파타야'),
      town(1209, 12.75, 101.25, 'forest', 'Rayong', '罗勇', 'ラヨーン', '라용'),
    ],
  ),
  region(
    772,
    ['Central Thailand', '泰国中部', 'タイ中部', '태국 중부', 'Zentralthailand'],
    [
      town(1210, 13.8, 100.7, 'forest', 'Bangkok', '曼谷', 'バンコク', '방콕'),
      town(1211, 12.57, 99.9, 'sea', 'Hua Hin', '华欣', 'ホアヒン', '후아힌'),
      town(1212, 14.55, 101.4, 'mountain', 'Khao Yai', '考艾', 'カオヤイ', '카오야이'),
      town(1213, 14.08, 99.5, 'forest', 'Kanchanaburi', '北碧', 'カンチャナブリー', '깐짜나부리'),
    ],
  ),
  region(
    773,
    ['Northern Thailand', '泰国北部', 'タイ北部', '태국 북부', 'Nordthailand'],
    [
      town(1214, 18.75, 99.08, 'mountain', 'Chiang Mai', '清迈', 'チェンマイ', '치앙마이'),
      town(1215, 19.95, 99.85, 'mountain', 'Chiang Rai', '清莱', 'チェンライ', '치앙라이'),
    ],
  ),
])

/**
 * Region ids start at 841, right after 840, which is the United States. Ho Chi Minh City uses the
 * full nine arguments: id, two coordinates, landscape and five names, with German last. That last
 * one is stored third in `name`, so its entry begins "Ho Chi Minh City", "胡志明市",
 * "Ho-Chi-Minh-Stadt".
 */
export const vietnam = country(84, 'VN', 'VND', [
  region(
    841,
    ['Central Vietnam', '越南中部', 'ベトナム中部', '베트남 중부', 'Zentralvietnam'],
    [
      town(8402, 16.02, 108.18, 'sea', 'Da Nang', '岘港', 'ダナン', '다낭'),
      town(8403, 15.88, 108.3, 'sea', 'Hoi An', '会安', 'ホイアン', '호이안'),
      town(8404, 12.25, 109.12, 'sea', 'Nha Trang', '芽庄', 'ニャチャン', '냐짱'),
    ],
  ),
  region(
    842,
    ['Northern Vietnam', '越南北部', 'ベトナム北部', '베트남 북부', 'Nordvietnam'],
    [
      town(8405, 21.05, 105.68, 'forest', 'Hanoi', '河内', 'ハノイ', '하노이'),
      town(8406, 20.98, 106.98, 'sea', 'Ha Long', '下龙', 'ハロン', '하롱'),
    ],
  ),
  region(
    843,
    ['Southern Vietnam', '越南南部', 'ベトナム南部', '베트남 남부', 'Südvietnam'],
    [
      town(
        8407,
        10.85,
        106.8,
        'forest',
        'Ho Chi Minh City',
        '胡志明市',
        'ホーチミン市',
        '호찌민시',
        'Ho-Chi-Minh-Stadt',
      ),
      town(8408, 11.95, 108.45, 'mountain', 'Da Lat', '大叻', 'ダラット', '달랏'),
      town(8409, 10.25, 104.02, 'sea', 'Phu Quoc', '富国岛', 'フーコック島', '푸꾸옥'),
    ],
  ),
])

/**
 * The region "Kuala Lumpur and Selangor" and its town "Kuala Lumpur" both stay in a place line,
 * since `placeLine` drops a name only if the whole string repeats: "Kuala Lumpur, Kuala Lumpur and
 * Selangor, Malaysia". A region with one town still takes an array.
 */
export const malaysia = country(60, 'MY', 'MYR', [
  region(
    601,
    [
      'Kuala Lumpur and Selangor',
      '吉隆坡与雪兰莪',
      'クアラルンプール・セランゴール',
      '쿠알라룸푸르·슬랑오르',
      'Kuala Lumpur und Selangor',
    ],
    [town(6001, 3.1, 101.65, 'forest', 'Kuala Lumpur', '吉隆坡', 'クアラルンプール', '쿠알라룸푸르')],
  ),
  region(
    602,
    ['Johor', '柔佛', 'ジョホール', '조호르'],
    [
      town(6002, 1.58, 103.75, 'forest', 'Johor Bahru', '新山', 'ジョホールバル', '조호르바루'),
      town(6003, 1.52, 104.13, 'sea', 'Desaru', '迪沙鲁', 'デサル', '데사루'),
    ],
  ),
  region(
    603,
    ['Kedah', '吉打', 'ケダ', '크다'],
    [town(6004, 6.36, 99.78, 'sea', 'Langkawi', '兰卡威', 'ランカウイ', '랑카위')],
  ),
  region(
    604,
    ['Sabah', '沙巴', 'サバ', '사바'],
    [town(6005, 5.98, 116.12, 'sea', 'Kota Kinabalu', '亚庇', 'コタキナバル', '코타키나발루')],
  ),
])

/**
 * The country lies on both sides of the equator, so the sign of the latitude has to be checked
 * town by town: Bali and Java are negative, Bintan and Batam positive. Losing the minus on Nusa
 * Dua would move it from -8.8 to 8.8, which is 17.6 degrees or roughly 1,960 km in
 * `distanceBetween`.
 */
export const indonesia = country(62, 'ID', 'IDR', [
  region(
    621,
    ['Bali', '巴厘岛', 'バリ島', '발리'],
    [
      town(6201, -8.8, 115.18, 'sea', 'Nusa Dua', '努沙杜瓦', 'ヌサドゥア', '누사두아'),
      town(6202, -8.31, 115.18, 'mountain', 'Bedugul', '布度库', 'ブドゥグル', '브두굴'),
    ],
  ),
  region(
    622,
    ['Riau Islands', '廖内群岛', 'リアウ諸島', '리아우 제도', 'Riau-Inseln'],
    [
      town(6203, 1.13, 104.45, 'sea', 'Bintan', '民丹岛', 'ビンタン島', '빈탄'),
      town(6204, 1.08, 104.02, 'sea', 'Batam', '巴淡岛', 'バタム島', '바탐'),
    ],
  ),
  region(
    623,
    ['Java', '爪哇', 'ジャワ島', '자바'],
    [
      town(6205, -6.3, 106.8, 'forest', 'Jakarta', '雅加达', 'ジャカルタ', '자카르타'),
      town(6206, -7.72, 110.43, 'mountain', 'Yogyakarta', '日惹', 'ジョグジャカルタ', '욕야카르타'),
    ],
  ),
])

/**
 * German shows two sources of names side by side: the country becomes "Philippinen" through its
 * code, whereas Luzon, Visayas and the towns pass no German name and keep the English one.
 */
export const philippines = country(63, 'PH', 'PHP', [
  region(
    631,
    ['Luzon', '吕宋', 'ルソン島', '루손'],
    [
      town(6301, 15.17, 120.58, 'forest', 'Clark', '克拉克', 'クラーク', '클라크'),
      town(6302, 14.12, 120.97, 'mountain', 'Tagaytay', '大雅台', 'タガイタイ', '타가이타이'),
    ],
  ),
  region(
    632,
    ['Visayas', '米沙鄢', 'ビサヤ諸島', '비사야'],
    [town(6303, 10.37, 123.87, 'sea', 'Cebu', '宿务', 'セブ', '세부')],
  ),
])
