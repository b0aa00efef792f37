/*
 * Builds the record for China as a single literal, with provinces, regions and big cities alike as
 * `region` entries that own their towns. `index.ts` puts the result first among the popular
 * countries and flattens it into the shared place list, where regions and towns keep the order
 * written here. Landmarks point at these towns by id, for example 310 for Yalong Bay and 558 for
 * the Forbidden City, so an id is a reference as well as a key. Nothing checks those references,
 * and a changed number would leave its landmarks without a town.
 */
import { country, region, town } from './place'

/**
 * Region ids have two digits here and so share their range with country ids. The run from 40 to 59
 * leaves out 44 and 49, which are the United Kingdom and Germany, and 27, 33, 34 and 39 are
 * countries as well. China is flattened first and a later entry wins in the lookup, so a region
 * numbered 44 would make `placeOf(44)` return the United Kingdom. Shanghai and Beijing pass their
 * German name for region and town alike: with "Peking" on the region alone, the German line would
 * read "Beijing, Peking, China" instead of "Peking, China".
 */
export const china = country(1, 'CN', 'CNY', [
  region(
    46,
    ['Hainan', '海南', '海南', '하이난'],
    [
      town(310, 18.31, 109.5, 'sea', 'Sanya', '三亚', '三亜', '싼야'),
      town(511, 19.98, 110.3, 'sea', 'Haikou', '海口', '海口', '하이커우'),
      town(512, 19.22, 110.45, 'sea', 'Qionghai', '琼海', '瓊海', '충하이'),
      town(513, 18.83, 110.37, 'sea', 'Wanning', '万宁', '万寧', '완닝'),
      town(514, 18.53, 109.98, 'sea', 'Lingshui', '陵水', '陵水', '링수이'),
      town(515, 19.55, 109.58, 'forest', 'Danzhou', '儋州', '儋州', '단저우'),
      town(516, 19.6, 110.72, 'sea', 'Wenchang', '文昌', '文昌', '원창'),
    ],
  ),
  region(
    53,
    ['Yunnan', '云南', '雲南', '윈난'],
    [
      town(520, 25.08, 102.75, 'forest', 'Kunming', '昆明', '昆明', '쿤밍'),
      town(521, 26.93, 100.22, 'mountain', 'Lijiang', '丽江', '麗江', '리장'),
      town(522, 25.57, 100.22, 'mountain', 'Dali', '大理', '大理', '다리'),
      town(523, 25.02, 98.5, 'forest', 'Tengchong', '腾冲', '騰衝', '텅충'),
      town(524, 22.02, 100.82, 'forest', 'Xishuangbanna', '西双版纳', 'シーサンパンナ', '시솽반나'),
    ],
  ),
  region(
    40,
    ['Guangdong', '广东', '広東', '광둥'],
    [
      town(530, 23.2, 113.38, 'forest', 'Guangzhou', '广州', '広州', '광저우'),
      town(531, 22.65, 114.05, 'sea', 'Shenzhen', '深圳', '深圳', '선전'),
      town(532, 22.28, 113.5, 'sea', 'Zhuhai', '珠海', '珠海', '주하이'),
      town(533, 22.95, 113.85, 'forest', 'Dongguan', '东莞', '東莞', '둥관'),
      town(534, 23.08, 114.45, 'forest', 'Huizhou', '惠州', '恵州', '후이저우'),
      town(535, 23.72, 113.08, 'mountain', 'Qingyuan', '清远', '清遠', '칭위안'),
    ],
  ),
  region(
    41,
    ['Fujian', '福建', '福建', '푸젠'],
    [
      town(540, 24.7, 118.13, 'sea', 'Xiamen', '厦门', '廈門', '샤먼'),
      town(541, 26.05, 119.33, 'forest', 'Fuzhou', '福州', '福州', '푸저우'),
      town(542, 24.93, 118.6, 'sea', 'Quanzhou', '泉州', '泉州', '취안저우'),
    ],
  ),
  region(
    42,
    ['Guangxi', '广西', '広西', '광시'],
    [
      town(543, 25.23, 110.3, 'mountain', 'Guilin', '桂林', '桂林', '구이린'),
      town(544, 22.83, 108.38, 'forest', 'Nanning', '南宁', '南寧', '난닝'),
      town(545, 21.6, 109.22, 'sea', 'Beihai', '北海', '北海', '베이하이'),
    ],
  ),
  region(
    43,
    ['Shandong', '山东', '山東', '산둥'],
    [
      town(546, 36.18, 120.45, 'sea', 'Qingdao', '青岛', '青島', '칭다오'),
      town(547, 37.45, 121.4, 'sea', 'Yantai', '烟台', '煙台', '옌타이'),
      town(548, 37.4, 122.1, 'sea', 'Weihai', '威海', '威海', '웨이하이'),
      town(549, 36.6, 117.05, 'forest', 'Jinan', '济南', '済南', '지난'),
    ],
  ),
  region(
    45,
    ['Zhejiang', '浙江', '浙江', '저장'],
    [
      town(550, 30.25, 120.05, 'forest', 'Hangzhou', '杭州', '杭州', '항저우'),
      town(551, 29.83, 121.58, 'forest', 'Ningbo', '宁波', '寧波', '닝보'),
      town(552, 30.6, 119.65, 'mountain', 'Anji', '安吉', '安吉', '안지'),
    ],
  ),
  region(
    47,
    ['Jiangsu', '江苏', '江蘇', '장쑤'],
    [
      town(553, 31.3, 120.62, 'forest', 'Suzhou', '苏州', '蘇州', '쑤저우'),
      town(554, 32.05, 118.87, 'forest', 'Nanjing', '南京', '南京', '난징'),
      town(555, 31.53, 120.32, 'forest', 'Wuxi', '无锡', '無錫', '우시'),
    ],
  ),
  region(
    48,
    ['Shanghai', '上海', '上海', '상하이', 'Schanghai'],
    [
      town(556, 31.15, 121.3, 'forest', 'Shanghai', '上海', '上海', '상하이', 'Schanghai'),
      town(557, 31.63, 121.5, 'sea', 'Chongming Island', '崇明岛', '崇明島', '충밍다오', 'Insel Chongming'),
    ],
  ),
  region(
    50,
    ['Beijing', '北京', '北京', '베이징', 'Peking'],
    [
      town(558, 40.02, 116.5, 'forest', 'Beijing', '北京', '北京', '베이징', 'Peking'),
      town(559, 40.22, 116.23, 'mountain', 'Changping', '昌平', '昌平', '창핑'),
    ],
  ),
  region(
    51,
    ['Tianjin', '天津', '天津', '톈진'],
    [town(560, 39.1, 117.25, 'forest', 'Tianjin', '天津', '天津', '톈진')],
  ),
  region(
    52,
    ['Hebei', '河北', '河北', '허베이'],
    [
      town(561, 39.95, 119.52, 'sea', 'Qinhuangdao', '秦皇岛', '秦皇島', '친황다오'),
      town(562, 40.97, 117.93, 'mountain', 'Chengde', '承德', '承徳', '청더'),
    ],
  ),
  region(
    54,
    ['Liaoning', '辽宁', '遼寧', '랴오닝'],
    [
      town(563, 39.03, 121.65, 'sea', 'Dalian', '大连', '大連', '다롄'),
      town(564, 41.85, 123.55, 'forest', 'Shenyang', '沈阳', '瀋陽', '선양'),
    ],
  ),
  region(
    55,
    ['Sichuan', '四川', '四川', '쓰촨'],
    [
      town(565, 30.6, 103.95, 'forest', 'Chengdu', '成都', '成都', '청두'),
      town(566, 29.62, 103.47, 'mountain', 'Emeishan', '峨眉山', '峨眉山', '어메이산'),
    ],
  ),
  region(
    56,
    ['Chongqing', '重庆', '重慶', '충칭'],
    [town(567, 29.63, 106.52, 'mountain', 'Chongqing', '重庆', '重慶', '충칭')],
  ),
  region(
    57,
    ['Guizhou', '贵州', '貴州', '구이저우'],
    [town(568, 26.55, 106.72, 'mountain', 'Guiyang', '贵阳', '貴陽', '구이양')],
  ),
  region(
    58,
    ['Hunan', '湖南', '湖南', '후난'],
    [
      town(569, 28.2, 113.05, 'forest', 'Changsha', '长沙', '長沙', '창사'),
      town(570, 29.15, 110.48, 'mountain', 'Zhangjiajie', '张家界', '張家界', '장자제'),
    ],
  ),
  region(
    59,
    ['Hubei', '湖北', '湖北', '후베이'],
    [town(571, 30.46, 114.46, 'forest', 'Wuhan', '武汉', '武漢', '우한')],
  ),
  region(
    20,
    ['Shaanxi', '陕西', '陝西', '산시'],
    [town(572, 34.18, 108.95, 'forest', 'Xi’an', '西安', '西安', '시안')],
  ),
  region(
    21,
    ['Inner Mongolia', '内蒙古', '内モンゴル', '네이멍구', 'Innere Mongolei'],
    [town(573, 39.6, 109.85, 'desert', 'Ordos', '鄂尔多斯', 'オルドス', '오르도스')],
  ),
  region(
    22,
    ['Gansu', '甘肃', '甘粛', '간쑤'],
    [town(574, 40.13, 94.68, 'desert', 'Dunhuang', '敦煌', '敦煌', '둔황')],
  ),
])
