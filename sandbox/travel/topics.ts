/*
 * Holds the topics that narrow a theme's holidays and label each holiday in a list. Requests name
 * a topic by its position in the array, so new topics belong at the end.
 */
import type { Words } from '../words'
import type { Holiday } from './catalogue'

/** A filter for holidays. Its key is its index; the first topic means all. */
interface Topic {
  name: Words
  has: (holiday: Holiday) => boolean
}

const landOf = ({ place: { towns } }: Holiday) => towns[0]!.land

export const topics: Topic[] = [
  { name: ['All topics', '全部主题', 'Alle Themen', 'すべて', '전체'], has: () => true },
  { name: ['By the sea', '海边', 'Am Meer', '海辺', '바닷가'], has: holiday => landOf(holiday) === 'sea' },
  { name: ['Mountain air', '山间', 'Bergluft', '高原', '산'], has: holiday => landOf(holiday) === 'mountain' },
  { name: ['Weekend', '周末', 'Wochenende', '週末', '주말'], has: ({ nights }) => nights > 0 && nights < 3 },
  { name: ['A week away', '一周长假', 'Eine Woche', '1週間', '일주일'], has: ({ nights }) => nights > 4 },
  {
    name: ['Much golf', '畅打高尔夫', 'Viel Golf', 'ゴルフ三昧', '골프 집중'],
    // More than two means three courses or more.
    has: ({ courses }) => courses.length > 2,
  },
]

/**
 * Leaves out the first topic, which would otherwise label every holiday. Six nights by the sea
 * with three courses give three topics: sea, week and much golf.
 */
export const topicsOf = (holiday: Holiday) => topics.slice(1).filter(({ has }) => has(holiday))
