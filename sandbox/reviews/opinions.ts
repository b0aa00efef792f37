/**
 * Holds the texts and author names from which reviews of golf courses are put together. The outer
 * key is a language code, and the generators first pick a language, then one of its opinions and
 * one of its names, independently of each other. Any name may therefore appear with any text of
 * its language, so neither should refer to the other. Each language that the generators can pick
 * needs an entry with at least one name and one text, and the first text also serves as the
 * fallback when no other is chosen.
 */
export interface Opinion {
  /**
   * From 1 to 5, where above 3 counts as good. It becomes the overall score of the review and the
   * middle of its partial scores, and a score below 4 brings a reply in languages that have one.
   */
  score: number
  /**
   * Shown as it is, without translation, so it must be written in the language of its key.
   */
  text: string
}

/** Sample reviews of golf courses by language code, with names for their authors. */
export const opinions: Record<string, { names: string[]; texts: Opinion[] }> = {
  1: {
    names: [
      '海风一号木',
      '老周打球',
      '果岭上的猫',
      '林晓',
      '慢慢挥杆',
      '差点二十八',
      '匿名球友',
      '小鸟来了',
      '周末球童',
      '深圳阿明',
    ],
    texts: [
      { score: 5, text: '球场养护得非常好，果岭速度很快。球童小陈特别专业，每一洞的线路都讲得很清楚。下次还会再来！' },
      { score: 5, text: '风景绝了，第 14 洞一定要拍照。' },
      { score: 4, text: '整体不错，就是周末人多，前面一组打得慢，打完 18 洞花了五个半小时。午餐的海南鸡饭很好吃。' },
      { score: 4, text: '性价比高，球道宽，适合新手。更衣室稍微旧了一点。' },
      { score: 3, text: '沙坑的沙太少，有几个果岭刚打过孔，订之前最好先问一下。' },
      { score: 5, text: '早上六点半开球，九点半就打完了，一点都不热。取消政策也很宽松，推荐。' },
      { score: 2, text: '下雨停场两小时，前台说不清楚怎么补打，体验一般。' },
      { score: 5, text: '带爸妈一起来的，球车可以下球道，老人家很开心。' },
    ],
  },
  2: {
    names: ['健太', 'ミサキ', 'ゴルフ三昧', '匿名'],
    texts: [
      { score: 5, text: 'グリーンの状態が素晴らしく、景色も最高でした。キャディーさんの日本語も上手です。' },
      { score: 4, text: 'コースは広くて打ちやすいですが、午後は風が強かったです。' },
      { score: 3, text: '前の組が遅く、少し待たされました。食事は美味しかったです。' },
    ],
  },
  4: {
    names: [
      'Emma',
      'Ruairi',
      'Left-handed Lou',
      'J. Okafor',
      'Anonymous golfer',
      'Three-putt Pete',
      'Marguerite',
      'Weekend Hacker from Somewhere Far Away',
    ],
    texts: [
      {
        score: 5,
        text: 'Best greens of the whole trip. We had a caddie for the first time and she read every putt better than we did.',
      },
      { score: 5, text: 'Worth it for the view from the seventh tee alone.' },
      {
        score: 4,
        text: 'Lovely layout and friendly people at the desk. The wind gets up after lunch, so take the early slot if you can.',
      },
      { score: 4, text: 'Good value on a weekday. Rental clubs were nearly new.' },
      { score: 3, text: 'Nice course, but five hours for eighteen holes is too much. The marshal never came by.' },
      { score: 2, text: 'Greens had just been cored and nobody told us when we booked.' },
      {
        score: 5,
        text: 'Booked the night before, confirmed within minutes, teed off at sunrise and had the place to ourselves. Breakfast on the terrace afterwards was the perfect end to it. We have already booked again for October.',
      },
    ],
  },
  5: {
    names: ['민준', '서연', '주말골퍼'],
    texts: [
      { score: 5, text: '그린 상태가 정말 좋고 경치가 멋집니다. 캐디도 친절했어요.' },
      { score: 4, text: '페어웨이가 넓어서 편하게 쳤습니다. 오후에는 바람이 강해요.' },
    ],
  },
  7: {
    names: ['Jürgen', 'Birdie-Beate', 'Anonym'],
    texts: [
      {
        score: 5,
        text: 'Hervorragend gepflegter Platz mit Blick aufs Wasser. Die Startzeiten wurden pünktlich eingehalten.',
      },
      {
        score: 4,
        text: 'Sehr schöne Runde, freundliches Personal. Nur die Umkleiden könnten eine Renovierung vertragen.',
      },
    ],
  },
}
