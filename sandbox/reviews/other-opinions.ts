import type { Opinion } from './opinions'
import type { Kind } from './reviews'

/** Sample reviews by language code, except those of golf courses. */
export const otherOpinions: Record<Exclude<Kind, 'course'>, Record<string, Opinion[]>> = {
  hotel: {
    1: [
      { score: 5, text: '房间很大，打扫得干干净净，前台还帮忙寄存了球包。' },
      { score: 4, text: '位置方便，走路就能到海边。早餐种类可以再多一点。' },
      { score: 2, text: '隔音不太好，半夜能听到走廊里的声音。' },
    ],
    4: [
      { score: 5, text: 'They had our clubs cleaned overnight and breakfast ready at five. Could not ask for more.' },
      { score: 4, text: 'Quiet rooms and a good pool. The lift is slow.' },
      { score: 3, text: 'Fine for one night. The air conditioning rattled.' },
    ],
    7: [
      { score: 5, text: 'Sehr freundlicher Empfang, das Zimmer mit Blick auf die Bucht ist jeden Euro wert.' },
      { score: 3, text: 'Gute Lage, aber das WLAN reicht kaum bis ins Zimmer.' },
    ],
  },
  resort: {
    1: [
      { score: 5, text: '雪质很好，初级道又宽又平，孩子学得很开心。' },
      { score: 3, text: '周末缆车排队要二十多分钟，建议平日来。' },
    ],
    4: [
      { score: 5, text: 'Dry powder until the afternoon and hardly anyone on the upper runs.' },
      { score: 4, text: 'Great snow, friendly patrol. Food at the top is dear for what you get.' },
      { score: 3, text: 'The last shuttle leaves before the lifts close, so we walked.' },
    ],
    7: [{ score: 4, text: 'Breite Pisten und viel Sonne. Der Skiverleih war schnell und gut sortiert.' }],
  },
  route: {
    1: [
      { score: 5, text: '司机提前十分钟就到了，车里很干净，四个球包也放得下。' },
      { score: 4, text: '一路很稳，就是路上堵了一会儿。' },
    ],
    4: [
      { score: 5, text: 'The driver was waiting with our name on a board and knew every course on the way.' },
      { score: 3, text: 'Good car, but we had to call twice to find it at the airport.' },
    ],
    7: [{ score: 5, text: 'Pünktlich, ruhig gefahren und genug Platz für drei Taschen.' }],
  },
  membership: {
    1: [
      { score: 5, text: '转让手续一周就办完了，周末也能订到早上的开球时间。' },
      { score: 4, text: '带客人打球很划算，就是年费比去年涨了一点。' },
    ],
    4: [
      { score: 5, text: 'The transfer took a week, and I was on the first tee the Saturday after.' },
      { score: 4, text: 'Good value if you bring guests. The yearly fee went up a little.' },
      { score: 3, text: 'A fine course, but members wait as long as visitors at weekends.' },
    ],
    7: [{ score: 4, text: 'Die Übertragung lief reibungslos, und Gäste spielen zum halben Preis.' }],
  },
}
