/** A name without words such as "Golf Club". By default, the id is made from the town's. */
export type ClubName = readonly [en: string, zh: string, id?: number]

/** By the id of their town. All clubs are invented. */
export const clubs: Record<number, ClubName[]> = {
  // Hainan
  310: [
    ['Moon Bay Cliffs', '月亮湾悬崖', 1],
    ['Four Lanterns', '四灯塔', 5],
    ['Coconut Sail', '椰帆'],
    ['Deer Turning Hill', '鹿回山'],
  ],
  511: [
    ['Old Ferry', '老渡口', 3],
    ['Lava Garden', '火山石花园'],
    ['Banyan Shade', '榕荫'],
  ],
  512: [
    ['Three Rivers Mouth', '三江口'],
    ['Heron Sandbar', '白鹭沙洲'],
  ],
  513: [
    ['Long Wind', '长风', 2],
    ['Pepper Coast', '胡椒海岸'],
  ],
  514: [
    ['Pearl Diver', '采珠人'],
    ['Monkey Island View', '望猴湾'],
  ],
  515: [
    ['Thousand-Year Salt Field', '千年盐田'],
    ['Rubber Grove', '橡胶林'],
  ],
  516: [
    ['Rocket Beach', '火箭海滩'],
    ['Seven Islets', '七洲屿'],
  ],
  // Yunnan
  520: [
    ['Spring All Year', '四季春'],
    ['Red-Billed Gull', '红嘴鸥'],
    ['Rose Terrace', '玫瑰台地'],
  ],
  521: [
    ['Snow Dragon', '雪龙', 4],
    ['Tea Horse Pass', '茶马隘口'],
  ],
  522: [
    ['Erhai Moon', '洱海月'],
    ['Nineteen Peaks', '十九峰'],
  ],
  523: [
    ['Ginkgo Village', '银杏村'],
    ['Hot Spring Crater', '温泉火山口'],
  ],
  524: [
    ['Peacock Rainforest', '孔雀雨林'],
    ['Elephant Crossing', '象渡'],
  ],
  // Guangdong
  530: [
    ['Cotton Tree', '木棉'],
    ['White Cloud Ridge', '白云岭'],
    ['Lychee Bay', '荔枝湾'],
  ],
  531: [
    ['Silver Kapok', '银木棉'],
    ['Harbour Lights', '港湾灯火'],
    ['Oyster Point', '蚝角'],
  ],
  532: [
    ['Hundred Isles', '百岛'],
    ['Fisher Girl', '渔女'],
  ],
  533: [
    ['Incense Wood', '莞香林'],
    ['Pine Lake Mist', '松湖烟雨'],
  ],
  534: [
    ['West Lake Lotus', '西湖莲'],
    ['Hakka Stone Gate', '客家石门'],
  ],
  535: [
    ['Bamboo Raft Gorge', '竹筏峡'],
    ['Goose Song', '鹅歌'],
  ],
  // Fujian
  540: [
    ['Piano Island', '琴岛'],
    ['Egret Causeway', '鹭堤'],
  ],
  541: [
    ['Jasmine Hill', '茉莉山'],
    ['Three Lanes', '三巷'],
  ],
  542: [
    ['Silk Harbour', '丝路港'],
    ['Stone Pagoda', '石塔'],
  ],
  // Guangxi
  543: [
    ['Ten Thousand Peaks', '万峰'],
    ['Cormorant Bend', '鸬鹚湾'],
    ['Osmanthus Rain', '桂花雨'],
  ],
  544: [
    ['Green City', '绿城'],
    ['Copper Drum', '铜鼓'],
  ],
  545: [
    ['Silver Shoal', '银沙'],
    ['South Pearl', '南珠'],
  ],
  // Shandong
  546: [
    ['Granite Coast', '花岗岩海岸'],
    ['Barley and Tide', '麦浪与潮汐'],
    ['Nine Waters', '九水'],
  ],
  547: [
    ['Beacon Cape', '烽火角'],
    ['Apple Orchard', '苹果园'],
  ],
  548: [
    ['Swan Lagoon', '天鹅潟湖'],
    ['First Sunrise', '第一缕阳光'],
  ],
  549: [
    ['Seventy-Two Springs', '七十二泉'],
    ['Willow Gate', '柳门'],
  ],
  // Zhejiang
  550: [
    ['Dragon Well Valley', '龙井谷'],
    ['Silk Umbrella', '绸伞'],
  ],
  551: [
    ['Crane Estuary', '鹤口'],
    ['East Money Lake', '东钱湖畔'],
  ],
  552: [
    ['Bamboo Sea', '竹海'],
    ['White Tea Slope', '白茶坡'],
  ],
  // Jiangsu
  553: [
    ['Garden of Nine Gates', '九门园'],
    ['Lion Rock', '狮石'],
    ['Lakeside Reed', '湖畔芦苇'],
  ],
  554: [
    ['Purple Hill', '紫山'],
    ['Plum Blossom Wall', '梅花墙'],
  ],
  555: [
    ['Turtle Head Bay', '鼋头湾'],
    ['Peach Moon', '桃月'],
  ],
  // Shanghai
  556: [
    ['White Magnolia Lane', '玉兰巷'],
    ['Nine Peaks East', '九峰东'],
    ['Water Town', '水乡'],
  ],
  557: [
    ['Crab Flats', '蟹滩'],
    ['Estuary Sunrise', '江口日出'],
  ],
  // Beijing, Tianjin, Hebei
  558: [
    ['Canal Barge', '漕船'],
    ['Pagoda Tree', '国槐'],
    ['Northern Willow', '北柳'],
  ],
  559: [
    ['Watchtower', '烽火台'],
    ['Persimmon Valley', '柿子谷'],
  ],
  560: [
    ['Nine Bridges of the Hai', '海河九桥'],
    ['Salt Wind', '盐风'],
  ],
  561: [
    ['Where the Wall Meets the Sea', '长城入海'],
    ['Dove Dune', '鸽子窝沙丘'],
  ],
  562: [
    ['Summer Retreat', '避暑'],
    ['Hammer Rock', '棒槌石'],
  ],
  // Liaoning
  563: [
    ['Trilobite Coast', '三叶虫海岸'],
    ['Cherry and Fog', '樱桃与雾'],
    ['Lighthouse Road', '灯塔路'],
  ],
  564: [
    ['Snow Pine', '雪松'],
    ['Maple Palace', '枫宫'],
  ],
  // Sichuan, Chongqing, Guizhou
  565: [
    ['Teahouse', '茶馆'],
    ['Panda Bamboo', '熊猫竹'],
    ['Hibiscus', '芙蓉'],
  ],
  566: [
    ['Sea of Clouds', '云海'],
    ['Golden Summit Foot', '金顶山麓'],
  ],
  567: [
    ['Hotpot Hill', '火锅山'],
    ['Mist and Steps', '雾阶'],
  ],
  568: [
    ['Cool Summer', '凉夏'],
    ['Silver Waterfall', '银瀑'],
  ],
  // Hunan, Hubei
  569: [
    ['Orange Isle', '橘洲'],
    ['Hibiscus Kingdom', '芙蓉国'],
  ],
  570: [
    ['Floating Mountains', '悬浮山'],
    ['Glass Bridge', '玻璃桥'],
  ],
  571: [
    ['Yellow Crane Wing', '黄鹤翼'],
    ['Lotus Root Lake', '莲藕湖'],
  ],
  // Shaanxi, Inner Mongolia, Gansu
  572: [
    ['Terracotta', '陶俑'],
    ['Pomegranate', '石榴'],
  ],
  573: [
    ['Singing Sand', '响沙'],
    ['Grass and Dune', '草原与沙丘'],
  ],
  574: [
    ['Crescent Spring', '月牙泉'],
    ['Silk Road Caravan', '丝路驼队'],
  ],

  // Japan
  8101: [
    ['Shirakaba no Mori', '白桦之森', 6],
    ['Snow Lantern', '雪灯笼'],
    ['Lavender Field', '薰衣草田'],
  ],
  8102: [
    ['Mount Yōtei View', '羊蹄山望'],
    ['Powder and Green', '粉雪与绿'],
  ],
  8103: [
    ['Squid Boat Lights', '渔火'],
    ['Star Fort', '星形城'],
  ],
  8104: [
    ['Larch Villa', '落叶松别墅'],
    ['Asama Highland', '浅间高原'],
  ],
  8105: [
    ['Three Valleys', '三谷'],
    ['Ski Jump', '跳台'],
  ],
  8106: [
    ['Peanut Hill', '花生丘'],
    ['Tokyo Bay Pines', '东京湾松林'],
  ],
  8107: [
    ['Thousand Steps', '千段'],
    ['Departure', '启程'],
  ],
  8108: [
    ['Fuji at Dawn', '富士晨光'],
    ['Red Fuji', '赤富士'],
    ['Cedar Avenue', '杉并木'],
  ],
  8109: [
    ['Izu Camellia', '伊豆山茶'],
    ['Lava Coast', '熔岩海岸'],
  ],
  8110: [
    ['Blacksmith', '铁匠之里'],
    ['Sake Rice', '酒米'],
  ],
  8111: [
    ['Whirlpool', '漩涡'],
    ['Onion Field by the Sea', '海边洋葱田'],
  ],
  8112: [
    ['Moss Garden', '苔庭'],
    ['Kitayama Cedar', '北山杉'],
  ],
  8113: [
    ['Phoenix Palm', '凤凰棕榈'],
    ['Surf and Pine', '浪与松'],
  ],
  8114: [
    ['Coral Limestone', '琉球石灰岩'],
    ['Elephant Trunk Cape', '象鼻岬'],
  ],
  8115: [
    ['Sugar Cane Wind', '蔗风'],
    ['Long Bridge', '长桥'],
  ],
  // South Korea
  8201: [
    ['Halla Pony', '汉拿小马'],
    ['Basalt Wall', '玄武岩墙'],
    ['Tangerine', '柑橘'],
  ],
  8202: [
    ['Diving Grandmothers', '海女'],
    ['Canola Coast', '油菜花海岸'],
  ],
  8203: [
    ['Dragon Kiln', '龙窑'],
    ['Folk Song', '民谣'],
  ],
  8204: [
    ['White Porcelain', '白瓷'],
    ['Golden Rice', '金稻'],
  ],
  8205: [
    ['Sheep Meadow', '羊牧场'],
    ['Five Rings', '五环'],
  ],
  8206: [
    ['Sorak Rock', '雪岳岩'],
    ['East Sea Sunrise', '东海日出'],
  ],
  8207: [
    ['Camellia Bridge', '冬柏桥'],
    ['Seagull Ferry', '海鸥渡轮'],
  ],

  // Thailand
  1204: [
    ['Tin Mine Lake', '锡矿湖', 8],
    ['Big Buddha View', '望佛'],
    ['Rubber Tapper', '割胶人'],
    ['Monsoon Palm', '季风棕榈'],
  ],
  1205: [
    ['Coconut Monkey', '椰子猴'],
    ['Jungle Above the Bay', '湾上丛林'],
  ],
  1206: [
    ['Limestone Tower', '石灰岩塔'],
    ['Mangrove', '红树林'],
  ],
  1207: [
    ['Turtle Release', '放龟滩'],
    ['Similan Morning', '斯米兰之晨'],
  ],
  1208: [
    ['Cassava Hills', '木薯丘陵', 10],
    ['Sanctuary of Sand', '沙之殿'],
    ['Pineapple Cart', '菠萝车'],
    ['Buffalo Race', '水牛赛'],
  ],
  1209: [
    ['Durian Valley', '榴莲谷'],
    ['Fish Sauce Harbour', '鱼露港'],
  ],
  1210: [
    ['Lotus Canal', '莲花运河'],
    ['Golden Barge', '金龙舟'],
    ['Night Tiger', '夜虎'],
  ],
  1211: [
    ['Royal Railway', '皇家铁路'],
    ['Pineapple Sunset', '菠萝落日'],
  ],
  1212: [
    ['Hornbill', '犀鸟'],
    ['Vineyard Elephant', '葡萄园大象'],
  ],
  1213: [
    ['River Kwai Bend', '桂河湾'],
    ['Raft House', '筏屋'],
  ],
  1214: [
    ['Teak Forest', '柚木林'],
    ['Thousand Paper Lanterns of the Northern Kingdom', '北国千盏天灯', 11],
    ['Orchid Nursery', '兰圃'],
  ],
  1215: [
    ['White Temple Road', '白庙路'],
    ['Golden Triangle Tea', '金三角茶园'],
  ],
  // Vietnam
  8402: [
    ['Dragon Bridge Dunes', '龙桥沙丘'],
    ['Marble Hills', '五行石山'],
    ['Basket Boat', '簸箕船'],
  ],
  8403: [
    ['Silk Lantern', '丝灯笼'],
    ['Rice Field Links', '稻田'],
  ],
  8404: [
    ['Swiftlet', '金丝燕'],
    ['Sandalwood Bay', '檀香湾'],
  ],
  8405: [
    ['Water Puppet', '水上木偶'],
    ['Red River Reed', '红河芦苇'],
  ],
  8406: [
    ['Thousand Karsts', '千屿'],
    ['Junk Sail', '帆船'],
  ],
  8407: [
    ['Motorbike', '摩托之城'],
    ['Saigon Rain Tree', '西贡雨树'],
  ],
  8408: [
    ['Pine and Coffee', '松与咖啡'],
    ['Strawberry Mist', '草莓雾'],
  ],
  8409: [
    ['Pepper Island', '胡椒岛'],
    ['Starfish', '海星滩'],
  ],
  // Malaysia
  6001: [
    ['Tin and Orchid', '锡与兰'],
    ['Durian Runtuh', '落榴莲'],
    ['Rain at Four', '四点的雨'],
  ],
  6002: [
    ['Straits Orchid', '海峡兰'],
    ['Palm Oil Road', '棕榈路'],
  ],
  6003: [
    ['Firefly River', '萤火虫河'],
    ['Casuarina Shore', '木麻黄海岸'],
  ],
  6004: [
    ['Eagle Square', '鹰'],
    ['Rainforest Creek', '雨林溪'],
  ],
  6005: [
    ['Below the Kinabalu', '神山脚下'],
    ['Proboscis', '长鼻猴'],
  ],
  // Indonesia
  6201: [
    ['Frangipani', '鸡蛋花'],
    ['Temple on the Rock', '岩上庙'],
  ],
  6202: [
    ['Cloud Crater', '云中火山口'],
    ['Strawberry Highland', '草莓高地'],
  ],
  6203: [
    ['Mangrove Heron', '红树林苍鹭'],
    ['Granite Boulder', '花岗巨石'],
  ],
  6204: [
    ['Ferry Hill', '渡轮山'],
    ['Kampong', '甘榜'],
  ],
  6205: [
    ['Spice Merchant', '香料商'],
    ['Banyan Court', '榕树庭院'],
  ],
  6206: [
    ['Merapi Lava', '默拉皮熔岩'],
    ['Gamelan', '甘美兰'],
  ],
  // Philippines
  6301: [
    ['Jeepney', '吉普尼'],
    ['Lahar Valley', '火山泥谷'],
  ],
  6302: [
    ['Lake within a Lake', '湖中湖'],
    ['Coffee Ridge', '咖啡岭'],
  ],
  6303: [
    ['Guitar Maker', '吉他匠'],
    ['Mango Coast', '芒果海岸'],
  ],

  // Spain
  3401: [
    ['Los Siete Olivos', '七橄榄', 12],
    ['La Cometa Blanca', '白风筝'],
    ['El Pastor', '牧羊人'],
  ],
  3402: [
    ['Jazmín del Mar', '海茉莉'],
    ['Las Pasas', '葡萄干'],
  ],
  3403: [
    ['El Corcho Viejo', '老栓皮栎'],
    ['Levante Gentil', '和煦东风'],
  ],
  3404: [
    ['El Pozo Seco', '枯井'],
    ['Las Chumberas', '仙人掌果'],
  ],
  3405: [
    ['Sa Garrova', '角豆树'],
    ['El Molino de Viento', '风车'],
  ],
  3406: [
    ['Lava Negra', '黑熔岩'],
    ['El Drago', '龙血树'],
  ],
  3407: [
    ['La Sidrería', '苹果酒坊'],
    ['La Lluvia Fina', '细雨'],
  ],
  // Portugal
  35101: [
    ['Quinta da Garça', '苍鹭庄园'],
    ['Pinheiro Manso', '石松'],
    ['Alfarroba', '角豆'],
  ],
  35102: [
    ['Falésia Dourada', '金崖'],
    ['O Navegador', '航海家'],
  ],
  35103: [
    ['Flor de Sal', '盐之花'],
    ['Figueira Velha', '老无花果树'],
  ],
  35104: [
    ['Boca do Vento', '风之口'],
    ['Azulejo', '花砖'],
  ],
  35105: [
    ['Ginja', '酸樱桃'],
    ['Lagoa das Dunas', '沙丘潟湖'],
  ],
  35106: [
    ['Levada', '水渠'],
    ['Hortênsia', '绣球'],
  ],
  // United Kingdom
  4401: [
    ['Auld Curlew', '老杓鹬', 9],
    ['Kelp and Gorse', '海藻与荆豆'],
    ['Fisherman’s Mile', '渔夫之路'],
  ],
  4402: [
    ['Gannet Rock', '塘鹅岩'],
    ['Tantallon Barley', '坦塔伦大麦'],
  ],
  4403: [
    ['Witch’s Stone', '女巫石'],
    ['Seal Firth', '海豹湾'],
  ],
  4404: [
    ['Burnside Poet', '溪畔诗人'],
    ['Smuggler’s Cave', '走私者洞穴'],
  ],
  4405: [
    ['Silver Granite', '银花岗岩'],
    ['North Sea Haar', '北海雾'],
  ],
  4406: [
    ['Salmon Ladder', '鲑鱼梯'],
    ['Heather Moor', '石楠荒原'],
  ],
  4407: [
    ['Heath and Silver Birch', '石楠与银桦'],
    ['Lavender Lane', '薰衣草小径'],
  ],
  4408: [
    ['Natterjack', '黄条蟾蜍'],
    ['Shrimp Cart', '虾车'],
  ],
  4409: [
    ['Basalt Steps', '玄武岩阶'],
    ['Whin and Wave', '荆豆与浪'],
  ],
  // Ireland
  35301: [
    ['Red Deer Lake', '红鹿湖'],
    ['Purple Gap', '紫色山口'],
  ],
  35302: [
    ['Turf Smoke', '泥炭烟'],
    ['Goat Weather', '山羊天气'],
  ],
  // France, Germany, Italy, Turkey
  3301: [
    ['des Trois Mimosas', '三株金合欢'],
    ['du Vieux Pressoir', '老榨坊'],
  ],
  3302: [
    ['de la Marmotte', '土拨鼠'],
    ['du Lac Clair', '清湖'],
  ],
  4901: [
    ['Blaue Gams', '蓝羚羊'],
    ['Klosterwiese', '修道院草地'],
  ],
  4902: [
    ['Hopfenhof', '啤酒花庄'],
    ['Sieben Kastanien', '七栗树'],
  ],
  4903: [
    ['Reetdach', '茅草屋顶'],
    ['Wattläufer', '滩涂行者'],
  ],
  3901: [
    ['Il Cipresso Solitario', '孤柏'],
    ['Terra di Luna', '月土'],
  ],
  3902: [
    ['Rosengarten Alm', '玫瑰园牧场'],
    ['Apfelblüte', '苹果花'],
  ],
  9001: [
    ['Pine Nut', '松子'],
    ['Sultan’s Stork', '苏丹之鹳'],
    ['Aspendos Echo', '剧场回声'],
  ],

  // United States
  1001: [
    ['Cypress and Sea Otter', '柏树与海獭'],
    ['Cannery Fog', '罐头厂之雾'],
  ],
  1002: [
    ['Date Shake', '椰枣奶昔'],
    ['Bighorn Wash', '大角羊旱谷'],
  ],
  1003: [
    ['Torrey Kite', '松间风筝'],
    ['Avocado Mesa', '牛油果台地'],
  ],
  1004: [
    ['Saguaro Shadow', '巨柱仙人掌之影'],
    ['Roadrunner', '走鹃'],
    ['Copper Rattler', '铜响尾蛇'],
  ],
  1005: [
    ['Red Valley', '红谷'],
    ['Vortex Juniper', '漩涡杜松'],
  ],
  1006: [
    ['Orange Blossom Gator', '橙花鳄鱼'],
    ['Spanish Moss', '松萝'],
  ],
  1007: [
    ['Pelican Key Lime', '鹈鹕青柠'],
    ['Cypress Knee', '柏膝'],
  ],
  1008: [
    ['Upcountry Plumeria', '高地鸡蛋花'],
    ['Humpback Lookout', '座头鲸瞭望'],
  ],
  1009: [
    ['Windward Gecko', '迎风壁虎'],
    ['Pineapple Trade Wind', '菠萝信风'],
  ],
  1010: [
    ['Turpentine Still', '松脂坊'],
    ['Sandhill Fox', '沙丘狐'],
  ],
  1011: [
    ['Shrimp Boat', '虾船'],
    ['Oyster Roast', '烤蚝'],
  ],
  1012: [
    ['Neon Mesa', '霓虹台地'],
    ['Silver Dollar Wash', '银元旱谷'],
  ],
  // Canada
  1101: [
    ['Elk Bugle', '麋鹿号角'],
    ['Glacier Flour', '冰川粉'],
  ],
  1102: [
    ['Black Bear Gondola', '黑熊缆车'],
    ['Cedar Totem', '雪松图腾'],
  ],
  // Australia
  6101: [
    ['Lorikeet', '彩虹鹦鹉', 13],
    ['Surf Club Road', '冲浪会路'],
    ['Mangrove Jack', '红树林鲷'],
  ],
  6102: [
    ['Cassowary', '食火鸡'],
    ['Reef and Cane', '珊瑚与甘蔗'],
  ],
  6103: [
    ['Paperbark', '白千层'],
    ['Everglade Pelican', '湿地鹈鹕'],
  ],
  6104: [
    ['Kookaburra Harbour', '笑翠鸟湾'],
    ['Sandstone', '砂岩'],
  ],
  6105: [
    ['Shiraz and Kangaroo', '西拉与袋鼠'],
    ['Old Vine', '老藤'],
  ],
  6106: [
    ['Sandbelt Magpie', '沙带喜鹊'],
    ['Four Seasons in a Day', '一日四季'],
  ],
  6107: [
    ['Tea Tree Lantern', '茶树灯'],
    ['Back Beach', '后滩'],
  ],
  6108: [
    ['Roaring Forties', '咆哮西风'],
    ['Wombat Dune', '袋熊沙丘'],
  ],
  6109: [
    ['Black Swan Jetty', '黑天鹅栈桥'],
    ['Quokka', '短尾矮袋鼠'],
  ],
  // New Zealand
  6401: [
    ['Gold Panner', '淘金者'],
    ['Remarkable Kea', '啄羊鹦鹉'],
    ['Steamship', '老汽船'],
  ],
  6402: [
    ['Lone Willow', '孤柳'],
    ['Merino Terrace', '美利奴台地'],
  ],
  6403: [
    ['Avon Punt', '雅芳撑篙'],
    ['Port Hills', '港山'],
  ],
  6404: [
    ['Silver Fern Gully', '银蕨谷'],
    ['Pōhutukawa', '圣诞树花'],
  ],
  6405: [
    ['Geyser Steam', '间歇泉雾'],
    ['Trout Pool', '鳟鱼潭'],
  ],
  6406: [
    ['Kiwi Orchard', '奇异果园'],
    ['Dolphin Cove', '海豚湾'],
  ],
  // Africa and the Middle East
  97101: [
    ['Falcon Night', '夜隼', 7],
    ['Date Palm Creek', '椰枣溪'],
    ['Pearl Trader', '珍珠商人'],
  ],
  97102: [
    ['Gazelle Island', '瞪羚岛'],
    ['Salt Flat', '盐滩'],
  ],
  21201: [
    ['Atlas Rose', '阿特拉斯玫瑰'],
    ['Saffron Gate', '藏红花门'],
  ],
  2701: [
    ['Oak Barrel', '橡木桶'],
    ['Protea Mountain', '帝王花山'],
  ],
  2702: [
    ['Whale Coast Aloe', '鲸岸芦荟'],
    ['Outeniqua Mist', '奥特尼夸雾'],
  ],
  23001: [
    ['Dodo', '渡渡鸟'],
    ['Sugar Mill Chimney', '糖厂烟囱'],
  ],
}
