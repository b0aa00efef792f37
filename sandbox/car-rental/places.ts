/*
 * Builds the list of places where cars can be rented, once at load, and a lookup by code on top of
 * it. Airports and stations come from the tables of rows, towns from the golf courses outside
 * China, and landmarks only from those same towns. All four sources end up in the same shape, so
 * searches and stores need not know where a place came from.
 */
import { courses } from '../golf/courses'
import { placeOf, type Place } from '../places'
import { landmarks } from '../places/landmarks'
import type { Words } from '../words'

/** A place with rental cars: an airport, a station, a town with golf courses or a landmark. */
export interface RentalPlace {
  /** The IATA code of an airport. */
  code: string
  /**
   * Stores depend on this too: an airport gets desks, longer opening hours and a higher chance of
   * each further supplier than the other kinds.
   */
  kind: 'airport' | 'station' | 'city' | 'landmark'
  name: Words
  /**
   * For a city this is looked up with the town's own id, so the place and its town are the same.
   */
  town: Place
  /**
   * In degrees, negative in the south.
   */
  latitude: number
  /**
   * In degrees, negative in the west. The check for a pick-up that has passed counts four minutes
   * per degree: 140.392 for NRT puts the clock there about 9 hours and 22 minutes ahead of UTC. A
   * wrong sign would shift that clock the other way.
   */
  longitude: number
}

/**
 * The names in `own` follow the order English, Chinese, German, Japanese, Korean. A row without
 * them is named after its town.
 */
type Row = readonly [code: string, town: number, latitude: number, longitude: number, ...own: string[]]

/**
 * Own names are written without the word for airport, because `airportName` adds it: "Kansai"
 * becomes "Kansai Airport" and "Flughafen Kansai".
 */
const airportRows: Row[] = [
  ['CTS', 8101, 42.775, 141.692, 'New Chitose', '新千岁', 'Neu-Chitose', '新千歳', '신치토세'],
  ['HKD', 8103, 41.77, 140.822],
  ['NRT', 8107, 35.772, 140.392],
  ['KIX', 8110, 34.434, 135.244, 'Kansai', '关西', 'Kansai', '関西', '간사이'],
  ['KMI', 8113, 31.877, 131.449],
  ['OKA', 8114, 26.196, 127.646, 'Naha', '那霸', 'Naha', '那覇', '나하'],
  ['MMY', 8115, 24.783, 125.295],
  ['CJU', 8201, 33.507, 126.493, 'Jeju', '济州', 'Jeju', '済州', '제주'],
  ['ICN', 8203, 37.46, 126.441, 'Incheon', '仁川', 'Incheon', '仁川', '인천'],
  ['PUS', 8207, 35.18, 128.938],
  ['HKT', 1204, 8.113, 98.317],
  ['USM', 1205, 9.548, 100.062],
  ['KBV', 1206, 8.099, 98.986],
  ['BKK', 1210, 13.69, 100.75, 'Suvarnabhumi', '素万那普', 'Suvarnabhumi', 'スワンナプーム', '수완나품'],
  ['CNX', 1214, 18.767, 98.963],
  ['CEI', 1215, 19.952, 99.883],
  ['DAD', 8402, 16.044, 108.199],
  ['CXR', 8404, 11.998, 109.219, 'Cam Ranh', '金兰', 'Cam Ranh', 'カムラン', '깜라인'],
  ['HAN', 8405, 21.221, 105.807],
  ['SGN', 8407, 10.819, 106.652],
  ['DLI', 8408, 11.75, 108.367],
  ['PQC', 8409, 10.17, 103.993],
  ['KUL', 6001, 2.746, 101.71],
  ['JHB', 6002, 1.641, 103.67],
  ['LGK', 6004, 6.33, 99.729],
  ['BKI', 6005, 5.937, 116.051],
  ['DPS', 6201, -8.748, 115.167, 'Bali', '巴厘岛', 'Bali', 'バリ', '발리'],
  ['CGK', 6205, -6.126, 106.656],
  ['YIA', 6206, -7.9, 110.057],
  ['CRK', 6301, 15.186, 120.56],
  ['MNL', 6302, 14.509, 121.02, 'Manila', '马尼拉', 'Manila', 'マニラ', '마닐라'],
  ['CEB', 6303, 10.307, 123.979],
  ['AGP', 3402, 36.675, -4.499],
  ['LEI', 3404, 36.844, -2.37],
  ['PMI', 3405, 39.552, 2.739],
  ['TFS', 3406, 28.044, -16.572],
  ['EAS', 3407, 43.357, -1.791],
  ['FAO', 35101, 37.014, -7.966, 'Faro', '法鲁', 'Faro', 'ファロ', '파루'],
  ['LIS', 35104, 38.774, -9.134, 'Lisbon', '里斯本', 'Lissabon', 'リスボン', '리스본'],
  ['FNC', 35106, 32.698, -16.775],
  ['EDI', 4402, 55.95, -3.373, 'Edinburgh', '爱丁堡', 'Edinburgh', 'エディンバラ', '에든버러'],
  ['INV', 4403, 57.543, -4.048, 'Inverness', '因弗内斯', 'Inverness', 'インヴァネス', '인버네스'],
  ['PIK', 4404, 55.509, -4.587, 'Prestwick', '普雷斯特威克', 'Prestwick', 'プレストウィック', '프레스트윅'],
  ['ABZ', 4405, 57.202, -2.198],
  ['LHR', 4407, 51.47, -0.454, 'Heathrow', '希思罗', 'Heathrow', 'ヒースロー', '히스로'],
  ['KIR', 35301, 52.181, -9.524, 'Kerry', '凯里', 'Kerry', 'ケリー', '케리'],
  ['SNN', 35302, 52.702, -8.925, 'Shannon', '香农', 'Shannon', 'シャノン', '섀넌'],
  ['NCE', 3301, 43.658, 7.216, 'Nice', '尼斯', 'Nizza', 'ニース', '니스'],
  ['MUC', 4902, 48.354, 11.786],
  ['GWT', 4903, 54.913, 8.34],
  ['FLR', 3901, 43.81, 11.205, 'Florence', '佛罗伦萨', 'Florenz', 'フィレンツェ', '피렌체'],
  ['VRN', 3902, 45.396, 10.888, 'Verona', '维罗纳', 'Verona', 'ヴェローナ', '베로나'],
  ['AYT', 9001, 36.899, 30.8, 'Antalya', '安塔利亚', 'Antalya', 'アンタルヤ', '안탈리아'],
  ['MRY', 1001, 36.587, -121.843],
  ['PSP', 1002, 33.83, -116.507],
  ['SAN', 1003, 32.734, -117.19],
  ['PHX', 1004, 33.434, -112.012, 'Phoenix', '菲尼克斯', 'Phoenix', 'フェニックス', '피닉스'],
  ['MCO', 1006, 28.429, -81.309],
  ['RSW', 1007, 26.536, -81.755, 'Fort Myers', '迈尔斯堡', 'Fort Myers', 'フォートマイヤーズ', '포트마이어스'],
  ['OGG', 1008, 20.899, -156.43],
  ['HNL', 1009, 21.319, -157.922, 'Honolulu', '檀香山', 'Honolulu', 'ホノルル', '호놀룰루'],
  ['MYR', 1011, 33.68, -78.928],
  ['LAS', 1012, 36.084, -115.154],
  ['YYC', 1101, 51.114, -114.02, 'Calgary', '卡尔加里', 'Calgary', 'カルガリー', '캘거리'],
  ['YVR', 1102, 49.195, -123.184, 'Vancouver', '温哥华', 'Vancouver', 'バンクーバー', '밴쿠버'],
  ['OOL', 6101, -28.165, 153.505],
  ['CNS', 6102, -16.886, 145.755],
  ['SYD', 6104, -33.946, 151.177],
  ['MEL', 6106, -37.673, 144.843],
  ['PER', 6109, -31.94, 115.967],
  ['ZQN', 6401, -45.021, 168.739],
  ['CHC', 6403, -43.489, 172.532],
  ['AKL', 6404, -37.008, 174.792],
  ['DXB', 97101, 25.253, 55.364],
  ['AUH', 97102, 24.433, 54.651],
  ['RAK', 21201, 31.607, -8.036],
  ['CPT', 2701, -33.965, 18.602, 'Cape Town', '开普敦', 'Kapstadt', 'ケープタウン', '케이프타운'],
  ['GRJ', 2702, -34.006, 22.379],
  ['MRU', 23001, -20.43, 57.684, 'Mauritius', '毛里求斯', 'Mauritius', 'モーリシャス', '모리셔스'],
]

/**
 * The code is the town's id with an "S", which keeps it apart from the bare id that the town
 * itself has as a city.
 */
const stationRows: Row[] = [
  ['8101S', 8101, 43.069, 141.351],
  ['8112S', 8112, 34.986, 135.759],
  ['8207S', 8207, 35.115, 129.042],
  ['3402S', 3402, 36.711, -4.431],
  ['3301S', 3301, 43.554, 7.02],
  ['4902S', 4902, 48.14, 11.558],
  ['6104S', 6104, -33.883, 151.206],
]

/**
 * A name that lacks later languages is filled up: German and Korean fall back to English, Japanese
 * to Chinese. Languages after the fifth are not carried over.
 */
const airportName = ([en, zh, de = en, ja = zh, ko = en]: Words): Words => [
  `${en} Airport`,
  `${zh}机场`,
  `Flughafen ${de}`,
  `${ja}空港`,
  `${ko} 공항`,
]
const stationName = ([en, zh, de = en, ja = zh, ko = en]: Words): Words => [
  `${en} Station`,
  `${zh}站`,
  `Bahnhof ${de}`,
  `${ja}駅`,
  `${ko}역`,
]

/**
 * The first call fixes the kind and the way of naming, and the function it returns converts one
 * row, so it can be handed straight to `map`.
 */
const placeFrom =
  (kind: RentalPlace['kind'], nameOf: (name: Words) => Words) =>
  ([code, id, latitude, longitude, ...own]: Row): RentalPlace => {
    // The id has to be one that `placeOf` knows. Otherwise a row without own names would throw at
    // `town.name` while the module loads.
    const town = placeOf(id)!
    // Own names replace those of the town as a whole, not language by language.
    return { code, kind, town, latitude, longitude, name: nameOf(own.length ? (own as unknown as Words) : town.name) }
  }

/** Cars are only rented out abroad. */
const golfTowns = [...new Set(courses.filter(({ country }) => country.code !== 'CN').map(({ town }) => town))]
/**
 * Tests the English name only, and is case-sensitive. Landmarks it matches are left out of the
 * list, where airports and stations have rows of their own.
 */
const isTransport = ({ name }: { name: Words }) => /Airport|Station/.test(name[0])

/**
 * The order counts, because the place search keeps it and cuts off after its maximum. Codes must
 * differ between the kinds, hence the "L" after a landmark's id, and must not contain a dot, since
 * a search's code joins its fields with dots and is split there again.
 */
export const rentalPlaces: RentalPlace[] = [
  ...airportRows.map(placeFrom('airport', airportName)),
  ...stationRows.map(placeFrom('station', stationName)),
  ...golfTowns.map(({ id, name, latitude, longitude }) => ({
    code: String(id),
    kind: 'city' as const,
    name,
    town: placeOf(id)!,
    latitude,
    longitude,
  })),
  ...landmarks
    .filter(landmark => !isTransport(landmark) && golfTowns.some(({ id }) => id === landmark.town))
    .map(({ id, town, ...landmark }) => ({
      ...landmark,
      code: `${id}L`,
      kind: 'landmark' as const,
      town: placeOf(town)!,
    })),
]

/**
 * If two places had the same code, the later one would win here.
 */
const byCode = new Map(rentalPlaces.map(place => [place.code, place]))
/**
 * Gives undefined for an unknown code, which `beginSearch` turns into a refusal and `searchOf`
 * into no search.
 */
export const rentalPlaceOf = (code = '') => byCode.get(code)
