/*
 * Assembles the full detail record of one hotel for one customer. Stored values are combined with
 * facts, album and suppliers from the neighbouring modules, and fixed texts are picked by the
 * hotel's id or the land around its town. Everything readable passes through the customer's say,
 * so the record is already in one language. The customer's member, if there is one, decides
 * whether the hotel is marked as a favourite.
 */
import type { HotelRecord } from '@/hotels/hotel'
import type { Customer } from '../customer'
import { spokenIn } from '../golf/service-groups'
import { markAddress, serviceIcon } from '../marks'
import { pictureAddress } from '../pictures/address'
import type { Land } from '../places/place'
import type { Words } from '../words'
import { albumOf } from './album'
import { addressOf, facilitiesOf } from './facts'
import type { Hotel } from './hotels'
import { suppliersOf } from './suppliers'

/**
 * Keyed by the land of a town. The Record type requires a text for each land, so the lookup in
 * hotelRecord can't come up empty.
 */
const surroundings: Record<Land, Words> = {
  sea: [
    'Five minutes on foot to the beach',
    '步行五分钟到海滩',
    'Fünf Minuten zu Fuß zum Strand',
    'ビーチまで徒歩5分',
    '해변까지 도보 5분',
  ],
  forest: [
    'Beside the park, with quiet nights',
    '紧邻公园，夜晚安静',
    'Am Park gelegen, mit ruhigen Nächten',
    '公園に隣接し、夜は静かです',
    '공원 옆, 조용한 밤',
  ],
  desert: [
    'At the edge of the town, where the sand begins',
    '位于城镇边缘，沙漠由此开始',
    'Am Rand der Stadt, wo der Sand beginnt',
    '砂漠が始まる街のはずれ',
    '사막이 시작되는 마을 끝자락',
  ],
  mountain: [
    'On the slope, with the valley below',
    '坐落山坡，俯瞰山谷',
    'Am Hang mit Blick ins Tal',
    '谷を見下ろす高台',
    '계곡이 내려다보이는 언덕',
  ],
}

/**
 * These are Markdown, with blank lines between paragraphs and hyphens for lists, unlike the rules
 * below, which are HTML. Hotels alternate between the two by id: even ids get the first, odd ids
 * such as 3 the second.
 */
const welcomes: Words[] = [
  [
    '**A house for people who get up early to play.** Breakfast begins at six, and the front desk keeps your clubs.\n\nEvery room has a balcony. Those on the third floor and above look far over the country.',
    '**为早起打球的客人而设。** 早餐六点开始，前台可寄存球包。\n\n每间客房都带阳台，三层以上视野开阔。',
    '**Ein Haus für alle, die früh aufstehen, um zu spielen.** Frühstück gibt es ab sechs, und die Rezeption verwahrt Ihre Schläger.\n\nJedes Zimmer hat einen Balkon. Ab dem dritten Stock reicht der Blick weit über das Land.',
    '**早起きしてプレーする方のための宿です。** 朝食は6時から。クラブはフロントでお預かりします。\n\n全室バルコニー付き。3階以上からは遠くまで見渡せます。',
    '**일찍 일어나 라운드하는 분들을 위한 호텔입니다.** 조식은 6시에 시작하고, 프런트에서 골프백을 보관해 드립니다.\n\n모든 객실에 발코니가 있으며 3층 이상에서는 멀리까지 보입니다.',
  ],
  [
    'White houses under red roofs, set around a pool and an old garden. The kitchen cooks what the market has that morning.\n\n- Free bicycles\n- Shuttle to the golf courses nearby',
    '白墙红瓦的小楼环绕着泳池与老花园。厨房每天选用早市的新鲜食材。\n\n- 免费自行车\n- 往返附近球场的班车',
    'Weiße Häuser unter roten Dächern, um einen Pool und einen alten Garten gebaut. Die Küche kocht, was der Markt am Morgen hergibt.\n\n- Kostenlose Fahrräder\n- Shuttle zu den Golfplätzen der Umgebung',
    '赤い屋根の白い建物が、プールと古い庭を囲んでいます。料理には朝の市場の食材を使います。\n\n- 無料の自転車\n- 近隣ゴルフ場へのシャトル',
    '붉은 지붕의 하얀 건물이 수영장과 오래된 정원을 둘러싸고 있습니다. 주방은 아침 시장의 재료로 요리합니다.\n\n- 무료 자전거\n- 인근 골프장 셔틀',
  ],
]

const rules: Words = [
  '<p>Check-in from 15:00, check-out until 12:00.</p><p>Children under 6 stay free in the bed of their parents. Pets are not allowed.</p>',
  '<p>入住时间 15:00 以后，退房时间 12:00 以前。</p><p>6 岁以下儿童与父母同床免费。不可携带宠物。</p>',
  '<p>Check-in ab 15:00 Uhr, Check-out bis 12:00 Uhr.</p><p>Kinder unter 6 Jahren schlafen kostenlos im Bett der Eltern. Haustiere sind nicht erlaubt.</p>',
  '<p>チェックインは15:00から、チェックアウトは12:00までです。</p><p>6歳未満のお子様の添い寝は無料です。ペットはご遠慮ください。</p>',
  '<p>체크인은 15:00부터, 체크아웃은 12:00까지입니다.</p><p>6세 미만 어린이는 부모와 같은 침대를 쓰면 무료입니다. 반려동물은 동반할 수 없습니다.</p>',
]

/**
 * Codes refer to the facilities in the facts module. A facility whose code is in no group here
 * would be left out of the record without an error, so a new one has to be added in both places.
 */
const groups: { icon: string; name: Words; codes: string[] }[] = [
  {
    icon: 'pool',
    name: ['Pool and wellness', '泳池与康体', 'Pool und Wellness', 'プール・ウェルネス', '수영장과 웰니스'],
    codes: ['pool', 'spa', 'gym'],
  },
  {
    icon: 'parking',
    name: ['Getting around', '交通出行', 'Unterwegs', '交通', '교통'],
    codes: ['parking', 'transfer'],
  },
  {
    icon: 'golf',
    name: ['For golfers', '高尔夫服务', 'Für Golfer', 'ゴルファーの方へ', '골퍼를 위한 서비스'],
    codes: ['clubs'],
  },
]

/**
 * Returning an empty array from flatMap removes a group of which the hotel has nothing, so no
 * heading appears without entries. A hotel with a gym and parking but no club storage gets the
 * first two groups.
 */
const facilityGroups = (hotel: Hotel, { say }: Customer) =>
  groups.flatMap(({ icon, name, codes }) => {
    // Entries keep the order of the facilities list, not the order of codes.
    const found = facilitiesOf(hotel).filter(({ code }) => codes.includes(code))
    return found.length
      ? [{ icon: serviceIcon(icon), option_name: say(name), option_value: found.map(one => say(one.name)) }]
      : []
  })

/**
 * The hotel's own score, stars and position are copied, with the coordinates turned into text. The
 * favourite mark looks for the form HOTEL 3, the same as in the viewing history, and gives 0 when
 * there is no member. The banner counter is the size of the whole album over all its tags, so it
 * agrees with what HOTEL_IMAGES returns.
 */
export const hotelRecord = (hotel: Hotel, customer: Customer): HotelRecord => {
  const { say, member } = customer
  const { id, town } = hotel
  // The country's own languages come first. A country without an entry adds none, and English and
  // Chinese follow in either case. Each code serves both as the shown value and as the name of its
  // icon.
  const languages = [...(spokenIn[town.country.code] ?? []), 'EN', 'ZH']
  return {
    hotel_id: id,
    hotel_name: say(hotel.name),
    hotel_name_en: hotel.name[0],
    hotel_score: hotel.score,
    star_rating: hotel.stars,
    main_pic: pictureAddress(`hotel-${id}`),
    banner_counter: albumOf(hotel, say).img_list.length,
    address: say(addressOf(hotel)),
    location_introduce: say(surroundings[town.towns[0]!.land]),
    latitude: String(hotel.latitude),
    longitude: String(hotel.longitude),
    is_collection: member?.favourites.has(`HOTEL ${id}`) ? 1 : 0,
    supplier_list: suppliersOf(hotel).map(supplier => supplier.id),
    hotel_introduce: say(welcomes[id % welcomes.length]!),
    hotel_notes: say(rules),
    facilities_service: facilityGroups(hotel, customer),
    fs_available_language: { option_value: languages.map(name => ({ icon: markAddress(name), option_value: name })) },
    fs_payment_method: { option_value: ['CARD', 'CASH'].map(name => ({ icon: markAddress(name) })) },
    share_info: { url: `/vantoro_wap/hotel/${id}`, share_content: say(addressOf(hotel)) },
  }
}
