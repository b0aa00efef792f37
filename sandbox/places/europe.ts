/*
 * Builds the country records that `index.ts` groups under Europe, again as towns nested in regions
 * nested in countries. The order of the countries in the picker is set by the array in `index.ts`,
 * while regions and towns appear in the order written here. Many longitudes are negative because
 * the places lie west of Greenwich, and currency is given per country, so "EUR" is repeated.
 */
import { country, region, town } from './place'

/**
 * Landscape belongs to the town, not the region: Almería is "desert" although Marbella in the same
 * region is "sea". The sign of the longitude changes within the country too, from -4.93 for
 * Marbella to 2.68 for Mallorca.
 */
export const spain = country(34, 'ES', 'EUR', [
  region(
    341,
    ['Andalusia', '安达卢西亚', 'アンダルシア', '안달루시아', 'Andalusien'],
    [
      town(3401, 36.53, -4.93, 'sea', 'Marbella', '马贝拉', 'マルベーリャ', '마르베야'),
      town(3402, 36.68, -4.6, 'sea', 'Málaga', '马拉加', 'マラガ', '말라가'),
      town(3403, 36.32, -5.33, 'forest', 'Sotogrande', '索托格兰德', 'ソトグランデ', '소토그란데'),
      town(3404, 37.12, -2.1, 'desert', 'Almería', '阿尔梅里亚', 'アルメリア', '알메리아'),
    ],
  ),
  region(
    342,
    ['Balearic Islands', '巴利阿里群岛', 'バレアレス諸島', '발레아레스 제도', 'Balearen'],
    [town(3405, 39.6, 2.68, 'sea', 'Mallorca', '马略卡岛', 'マヨルカ島', '마요르카')],
  ),
  region(
    343,
    ['Canary Islands', '加那利群岛', 'カナリア諸島', '카나리아 제도', 'Kanarische Inseln'],
    [town(3406, 28.1, -16.68, 'desert', 'Tenerife', '特内里费岛', 'テネリフェ島', '테네리페', 'Teneriffa')],
  ),
  region(
    344,
    ['Basque Country', '巴斯克地区', 'バスク州', '바스크 지방', 'Baskenland'],
    [town(3407, 43.28, -1.95, 'sea', 'San Sebastián', '圣塞巴斯蒂安', 'サン・セバスティアン', '산세바스티안')],
  ),
])

/**
 * The country id has three digits, so its regions have four and its towns five. It also limits
 * Spain's region ids, now 341 to 344, because a region numbered 351 would clash with Portugal
 * itself.
 */
export const portugal = country(351, 'PT', 'EUR', [
  region(
    3518,
    ['Algarve', '阿尔加维', 'アルガルヴェ', '알가르브'],
    [
      town(35101, 37.1, -8.12, 'sea', 'Vilamoura', '维拉摩拉', 'ヴィラモウラ', '빌라모라'),
      town(35102, 37.13, -8.68, 'sea', 'Lagos', '拉各斯', 'ラゴス', '라구스'),
      town(35103, 37.17, -7.68, 'forest', 'Tavira', '塔维拉', 'タヴィラ', '타비라'),
    ],
  ),
  region(
    3511,
    ['Lisbon', '里斯本', 'リスボン', '리스본', 'Lissabon'],
    [
      town(35104, 38.74, -9.4, 'sea', 'Cascais', '卡斯凯什', 'カスカイス', '카스카이스'),
      town(35105, 39.35, -9.18, 'sea', 'Óbidos', '奥比杜什', 'オビドス', '오비두스'),
    ],
  ),
  region(
    3512,
    ['Madeira', '马德拉', 'マデイラ', '마데이라'],
    [town(35106, 32.7, -16.85, 'mountain', 'Funchal', '丰沙尔', 'フンシャル', '푼샬')],
  ),
])

/**
 * The parts of the country serve as regions, so a town reads "Ayr, Scotland, United Kingdom". The
 * code has to be the ISO one, "GB", as the country's names are looked up from it. England passes
 * no German name since the English one is right in German too.
 */
export const unitedKingdom = country(44, 'GB', 'GBP', [
  region(
    441,
    ['Scotland', '苏格兰', 'スコットランド', '스코틀랜드', 'Schottland'],
    [
      town(4401, 56.32, -2.85, 'sea', 'St Andrews', '圣安德鲁斯', 'セント・アンドルーズ', '세인트앤드루스'),
      town(4402, 55.97, -2.85, 'sea', 'North Berwick', '北贝里克', 'ノース・ベリック', '노스베릭'),
      town(4403, 57.91, -4.09, 'sea', 'Dornoch', '多诺赫', 'ドーノッホ', '도노크'),
      town(4404, 55.48, -4.57, 'sea', 'Ayr', '艾尔', 'エア', '에어'),
      town(4405, 57.15, -2.2, 'sea', 'Aberdeen', '阿伯丁', 'アバディーン', '애버딘'),
      town(4406, 56.7, -3.72, 'mountain', 'Pitlochry', '皮特洛赫里', 'ピトロッホリー', '피틀로크리'),
    ],
  ),
  region(
    442,
    ['England', '英格兰', 'イングランド', '잉글랜드'],
    [
      town(4407, 51.33, -0.58, 'forest', 'Surrey', '萨里', 'サリー', '서리'),
      town(4408, 53.62, -2.97, 'sea', 'Southport', '绍斯波特', 'サウスポート', '사우스포트'),
    ],
  ),
  region(
    443,
    ['Northern Ireland', '北爱尔兰', '北アイルランド', '북아일랜드', 'Nordirland'],
    [town(4409, 55.17, -6.65, 'sea', 'Portrush', '波特拉什', 'ポートラッシュ', '포트러시')],
  ),
])

/**
 * Munster is passed without a German name, so the German line for Lahinch uses the English region
 * name.
 */
export const ireland = country(353, 'IE', 'EUR', [
  region(
    3531,
    ['Munster', '芒斯特', 'マンスター', '먼스터'],
    [
      town(35301, 52.08, -9.48, 'mountain', 'Killarney', '基拉尼', 'キラーニー', '킬라니'),
      town(35302, 52.93, -9.3, 'sea', 'Lahinch', '拉欣奇', 'ラヒンチ', '라힌치'),
    ],
  ),
])

/**
 * Savoy needs its German form "Savoyen", while Provence, Cannes and Annecy are spelled the same in
 * both languages.
 */
export const france = country(33, 'FR', 'EUR', [
  region(
    331,
    ['Provence', '普罗旺斯', 'プロヴァンス', '프로방스'],
    [town(3301, 43.6, 6.95, 'forest', 'Cannes', '戛纳', 'カンヌ', '칸')],
  ),
  region(
    332,
    ['Savoy', '萨瓦', 'サヴォワ', '사부아', 'Savoyen'],
    [town(3302, 45.94, 6.09, 'mountain', 'Annecy', '阿讷西', 'アヌシー', '안시')],
  ),
])

/**
 * German readers would see "Munich" if the fifth name were left out, because the fallback is
 * English. Tegernsee, Sylt and Schleswig-Holstein are already German and need none.
 */
export const germany = country(49, 'DE', 'EUR', [
  region(
    491,
    ['Bavaria', '巴伐利亚', 'バイエルン', '바이에른', 'Bayern'],
    [
      town(4901, 47.79, 11.78, 'mountain', 'Tegernsee', '泰根塞', 'テーゲルンゼー', '테게른제'),
      town(4902, 48.1, 11.75, 'forest', 'Munich', '慕尼黑', 'ミュンヘン', '뮌헨', 'München'),
    ],
  ),
  region(
    492,
    ['Schleswig-Holstein', '石勒苏益格－荷尔斯泰因', 'シュレースヴィヒ＝ホルシュタイン', '슐레스비히홀슈타인'],
    [town(4903, 54.88, 8.33, 'sea', 'Sylt', '叙尔特岛', 'ジュルト島', '쥘트')],
  ),
])

/**
 * Bolzano is stored as "Bolzano", "博尔扎诺", "Bozen", "ボルツァーノ", "볼차노": the German name comes last in
 * the call but third in the record.
 */
export const italy = country(39, 'IT', 'EUR', [
  region(
    391,
    ['Tuscany', '托斯卡纳', 'トスカーナ', '토스카나', 'Toskana'],
    [town(3901, 43.37, 11.3, 'forest', 'Siena', '锡耶纳', 'シエナ', '시에나')],
  ),
  region(
    392,
    ['South Tyrol', '南蒂罗尔', '南チロル', '남티롤', 'Südtirol'],
    [town(3902, 46.48, 11.3, 'mountain', 'Bolzano', '博尔扎诺', 'ボルツァーノ', '볼차노', 'Bozen')],
  ),
])

/**
 * The names come from the runtime's data for "TR", so the English wording may be "Turkey" or
 * "Türkiye" depending on its version.
 */
export const turkey = country(90, 'TR', 'TRY', [
  region(
    901,
    ['Antalya', '安塔利亚', 'アンタルヤ', '안탈리아'],
    [town(9001, 36.88, 31.03, 'sea', 'Belek', '贝莱克', 'ベレク', '벨렉')],
  ),
])
