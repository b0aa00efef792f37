/*
 * Holds the texts and starting prices from which the goods of the mall are generated. No item is
 * written out here: each one pairs a model with a variant of its kind by their places in the
 * lists, and its worth follows from the same two places. The order of the entries therefore
 * carries meaning, and moving one changes the names and prices of existing goods. Seven kinds with
 * 25 pairs each allow 175 goods, enough for the 150 that are made without a pair coming twice.
 */
import type { GoodsKind } from '../pictures/index.mjs'
import type { Words } from '../words'

/** A kind of goods, with five models in five variants each. */
export interface Ware {
  /**
   * The model changes with each further item of a kind, and after five the list starts again with
   * the next variant. Each place adds 15% of the starting price: the drivers in the first variant
   * are worth 1680, 1932, 2184, 2436 and 2688 CNY. There must be five models, because the place is
   * taken modulo 5 and a gap would leave an item without a name.
   */
  models: Words[]
  /**
   * The variant changes after every five items, and each place adds 10% of the starting price.
   * With 21 or 22 goods of a kind the fifth variant is reached, but only by the first model or the
   * first two. Item 149, the last of the balls, has the second model in the fifth variant: 168 ×
   * 1.55, rounded to 260 CNY. A variant needs a text for each language of the models, because the
   * two are joined language by language.
   */
  variants: Words[]
  /** The price of the first model in the first variant, in CNY. */
  from: number
  /** Heavy goods have a higher postage. */
  heavy?: true
  /**
   * One text serves all models and variants of the kind, so it may say only what is true of each
   * of them. It becomes a paragraph of the item's introduction, with the variant listed below it.
   */
  description: Words
}

/**
 * The order of the keys decides the ids: drivers get 1, 8, 15 and so on, balls 2, 9, 16, and
 * bottles 7, 14, 21. Way of payment, limit and stock follow from the id, and the sample orders
 * name items 2 and 5, so moving or adding a kind changes all of these. A new kind also needs
 * pictures that show it, since its goods are made by searching for such seeds, and a place in a
 * category.
 */
export const wares: Record<GoodsKind, Ware> = {
  driver: {
    from: 1680,
    heavy: true,
    models: [
      ['Driver', '一号木', 'Driver', 'ドライバー', '드라이버'],
      ['Fairway wood', '球道木杆', 'Fairwayholz', 'フェアウェイウッド', '페어웨이 우드'],
      ['Hybrid', '铁木杆', 'Hybrid', 'ユーティリティ', '하이브리드'],
      ['Driver for beginners', '初学者一号木', 'Driver für Einsteiger', '初心者用ドライバー', '입문용 드라이버'],
      ['Tour driver', '巡回赛一号木', 'Tour-Driver', 'ツアードライバー', '투어 드라이버'],
    ],
    variants: [
      ['regular shaft', '标准杆身', 'Schaft Regular', 'シャフトR', '레귤러 샤프트'],
      ['stiff shaft', '硬杆身', 'Schaft Stiff', 'シャフトS', '스티프 샤프트'],
      ['light shaft', '轻量杆身', 'leichter Schaft', '軽量シャフト', '경량 샤프트'],
      ['left-handed', '左手', 'Linkshand', '左利き用', '왼손잡이용'],
      ['with a head cover', '附杆头套', 'mit Haube', 'ヘッドカバー付き', '헤드 커버 포함'],
    ],
    description: [
      'A large, forgiving head that keeps the ball on the fairway.',
      '大杆头，容错率高，让球留在球道上。',
      'Ein großer, verzeihender Kopf, der den Ball auf dem Fairway hält.',
      'ミスに強い大型ヘッドで、フェアウェイをキープします。',
      '관용성이 큰 헤드가 공을 페어웨이에 지켜 줍니다.',
    ],
  },
  balls: {
    from: 168,
    models: [
      ['Tour balls', '巡回赛用球', 'Tourbälle', 'ツアーボール', '투어 볼'],
      ['Soft-feel balls', '软感球', 'Weiche Bälle', 'ソフトフィールボール', '소프트 필 볼'],
      ['Distance balls', '远距离球', 'Distanzbälle', 'ディスタンスボール', '비거리 볼'],
      ['Matte balls', '哑光球', 'Matte Bälle', 'マットボール', '무광 볼'],
      ['Practice balls', '练习球', 'Übungsbälle', '練習ボール', '연습 볼'],
    ],
    variants: [
      ['one dozen', '一打', 'ein Dutzend', '1ダース', '12구'],
      ['half a dozen', '六粒装', 'sechs Stück', '6球入り', '6구'],
      ['two dozen', '两打', 'zwei Dutzend', '2ダース', '24구'],
      ['yellow, one dozen', '黄色，一打', 'gelb, ein Dutzend', 'イエロー、1ダース', '노란색, 12구'],
      ['with your initials', '可印姓名缩写', 'mit Ihren Initialen', 'イニシャル入り', '이니셜 각인'],
    ],
    description: [
      'Three layers: long off the tee, quiet on the green.',
      '三层结构：开球距离远，果岭上停得住。',
      'Drei Schichten: weit vom Tee, ruhig auf dem Grün.',
      '3ピース構造。ティーショットは飛び、グリーンでは止まります。',
      '3피스 구조로 티샷은 멀리, 그린에서는 부드럽게 멈춥니다.',
    ],
  },
  umbrella: {
    from: 128,
    models: [
      ['Storm umbrella', '抗风伞', 'Sturmschirm', '耐風傘', '방풍 우산'],
      ['Sun umbrella', '遮阳伞', 'Sonnenschirm', '日傘', '양산'],
      ['Golf umbrella', '高尔夫伞', 'Golfschirm', 'ゴルフ傘', '골프 우산'],
      ['Umbrella for two', '双人伞', 'Schirm für zwei', '二人用の傘', '2인용 우산'],
      ['Folding umbrella', '折叠伞', 'Taschenschirm', '折りたたみ傘', '접이식 우산'],
    ],
    variants: [
      ['double canopy', '双层伞面', 'doppelte Bespannung', '二重張り', '이중 캐노피'],
      ['UPF 50', 'UPF 50', 'UPF 50', 'UPF 50', 'UPF 50'],
      ['wooden handle', '木柄', 'Holzgriff', '木製ハンドル', '나무 손잡이'],
      ['extra light', '超轻', 'besonders leicht', '超軽量', '초경량'],
      ['with a sleeve', '附伞套', 'mit Hülle', 'カバー付き', '커버 포함'],
    ],
    description: [
      'Wide enough for a player, a bag and a caddie.',
      '宽大伞面，可遮住球员、球包和球童。',
      'Breit genug für Spieler, Bag und Caddie.',
      'プレーヤーとバッグ、キャディまで入る大きさです。',
      '플레이어와 백, 캐디까지 들어가는 크기입니다.',
    ],
  },
  cap: {
    from: 98,
    models: [
      ['Cap', '球帽', 'Kappe', 'キャップ', '캡'],
      ['Sun visor', '遮阳帽', 'Sonnenblende', 'サンバイザー', '선바이저'],
      ['Rain cap', '防雨帽', 'Regenkappe', 'レインキャップ', '레인 캡'],
      ['Winter cap', '冬季球帽', 'Winterkappe', 'ウィンターキャップ', '겨울 캡'],
      ['Cap with a long peak', '长檐球帽', 'Kappe mit langem Schirm', 'ロングバイザーキャップ', '긴 챙 캡'],
    ],
    variants: [
      ['light cotton', '轻薄棉质', 'leichte Baumwolle', '軽い綿', '가벼운 면'],
      ['quick to dry', '速干', 'schnelltrocknend', '速乾', '속건'],
      ['one size', '均码', 'Einheitsgröße', 'フリーサイズ', '프리 사이즈'],
      ['for children', '儿童款', 'für Kinder', '子ども用', '아동용'],
      ['with a ball marker', '附球标', 'mit Ballmarker', 'マーカー付き', '볼 마커 포함'],
    ],
    description: [
      'Keeps the sun out of your eyes and stays on in the wind.',
      '遮挡阳光，有风也戴得稳。',
      'Hält die Sonne aus den Augen und sitzt auch im Wind.',
      '日差しを防ぎ、風でも飛びません。',
      '햇빛을 가리고 바람에도 벗겨지지 않습니다.',
    ],
  },
  polo: {
    from: 239,
    models: [
      ['Polo shirt', 'Polo衫', 'Poloshirt', 'ポロシャツ', '폴로 셔츠'],
      ['Long-sleeved polo shirt', '长袖Polo衫', 'Langarm-Poloshirt', '長袖ポロシャツ', '긴팔 폴로 셔츠'],
      ['Women’s polo shirt', '女士Polo衫', 'Damen-Poloshirt', 'レディースポロシャツ', '여성 폴로 셔츠'],
      ['Polo shirt for children', '儿童Polo衫', 'Kinder-Poloshirt', 'キッズポロシャツ', '아동 폴로 셔츠'],
      ['Club polo shirt', '俱乐部Polo衫', 'Club-Poloshirt', 'クラブポロシャツ', '클럽 폴로 셔츠'],
    ],
    variants: [
      ['quick to dry', '速干', 'schnelltrocknend', '速乾', '속건'],
      ['organic cotton', '有机棉', 'Bio-Baumwolle', 'オーガニックコットン', '유기농 면'],
      ['slim cut', '修身', 'schmal geschnitten', 'スリムフィット', '슬림 핏'],
      ['with sun protection', '防晒', 'mit Sonnenschutz', 'UVカット', '자외선 차단'],
      ['merino wool', '美丽诺羊毛', 'Merinowolle', 'メリノウール', '메리노 울'],
    ],
    description: [
      'Cut for a full swing, and smart enough for the clubhouse.',
      '剪裁便于挥杆，进会所同样得体。',
      'Für den vollen Schwung geschnitten und gut genug fürs Clubhaus.',
      'スイングしやすく、クラブハウスでも映える一枚です。',
      '풀스윙에 편하고 클럽하우스에서도 단정합니다.',
    ],
  },
  bag: {
    from: 980,
    heavy: true,
    models: [
      ['Stand bag', '支架球包', 'Standbag', 'スタンドバッグ', '스탠드 백'],
      ['Cart bag', '车载球包', 'Cartbag', 'カートバッグ', '카트 백'],
      ['Travel bag', '航空球包', 'Reisebag', 'トラベルバッグ', '항공 커버 백'],
      ['Sunday bag', '轻便球包', 'Tragebag', 'サンデーバッグ', '선데이 백'],
      ['Tour bag', '巡回赛球包', 'Tourbag', 'ツアーバッグ', '투어 백'],
    ],
    variants: [
      ['2.1 kg', '2.1 公斤', '2,1 kg', '2.1kg', '2.1kg'],
      ['waterproof', '防水', 'wasserdicht', '防水', '방수'],
      ['14 compartments', '14 格', '14 Fächer', '14分割', '14분할'],
      ['with a rain hood', '附防雨罩', 'mit Regenhaube', 'レインフード付き', '레인 후드 포함'],
      ['recycled fabric', '再生面料', 'aus recyceltem Stoff', '再生素材', '재생 원단'],
    ],
    description: [
      'A place for everything, and light enough to carry for eighteen holes.',
      '分区合理，轻便易背，走完十八洞也不累。',
      'Ein Platz für alles, und leicht genug für achtzehn Löcher.',
      '収納が豊富で、18ホール担いでも軽いバッグです。',
      '수납이 넉넉하고 18홀을 메고 다녀도 가볍습니다.',
    ],
  },
  bottle: {
    from: 118,
    models: [
      ['Steel bottle', '不锈钢水杯', 'Stahlflasche', 'ステンレスボトル', '스테인리스 보틀'],
      ['Tea flask', '茶杯', 'Teeflasche', 'ティーボトル', '티 보틀'],
      ['Sports bottle', '运动水壶', 'Sportflasche', 'スポーツボトル', '스포츠 보틀'],
      ['Glass bottle', '玻璃水杯', 'Glasflasche', 'ガラスボトル', '유리 보틀'],
      ['Travel mug', '随行杯', 'Reisebecher', 'トラベルマグ', '여행용 머그'],
    ],
    variants: [
      [
        'keeps cold for a whole round',
        '一场球保持冰凉',
        'hält eine ganze Runde kühl',
        'ラウンド中ずっと冷たい',
        '라운드 내내 차갑게',
      ],
      ['0.5 litres', '500 毫升', '0,5 Liter', '500ml', '500ml'],
      ['1 litre', '1 升', '1 Liter', '1L', '1L'],
      ['with a clip for the bag', '可挂球包', 'mit Clip fürs Bag', 'バッグ用クリップ付き', '백 클립 포함'],
      ['set of two', '两只装', 'zwei Stück', '2本セット', '2개 세트'],
    ],
    description: [
      'Does not leak, and fits the holder of every cart.',
      '不漏水，适合各种球车杯架。',
      'Läuft nicht aus und passt in jeden Cart.',
      '漏れにくく、どのカートのホルダーにも入ります。',
      '새지 않고 모든 카트 홀더에 맞습니다.',
    ],
  },
}
