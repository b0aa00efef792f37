/*
 * Rewards tasks by comparing how often a member has done each one with how often it was already
 * rewarded, so the places where members post, like or comment need not report anything. The counts
 * are kept in member.rewarded, and the difference is paid out as an order that earns points.
 * Whatever shows points or tasks has to call rewardTasks first. Samples go through the same count
 * once without a payout, so their existing activity earns nothing.
 */
import type { Task } from '@/member/points/service'
import { dayText } from '@/service/days'
import { give } from '../booking/purchase'
import { posts } from '../community/posts/posts'
import type { Member } from '../members'
import type { Say, Words } from '../words'
import { rewardedFeedback } from './account'

interface Kind {
  /**
   * Must be unique across both lists, because the reward is stored under it and it decides whether
   * the task is daily.
   */
  id: number
  points: number
  maxCount: number
  name: Words
  text: Words
  /** How often the member has done it. */
  done: (member: Member) => number
}

/**
 * A missing time counts as 1970, so a post the member has not liked is not from today.
 */
const isToday = (at = 0) => dayText(new Date(at)) === dayText(new Date())

const first: Kind[] = [
  {
    id: 6,
    points: 50,
    maxCount: 1,
    name: [
      'Complete your profile',
      '完善个人资料',
      'Profil vervollständigen',
      'プロフィールを完成させる',
      '프로필 완성하기',
    ],
    text: ['Name and picture', '姓名和头像', 'Name und Bild', '名前と写真', '이름과 사진'],
    done: ({ user }) => Number(!!user.real_name && !!user.avatar),
  },
  {
    id: 8,
    points: 30,
    maxCount: 1,
    name: [
      'Tell us how you play',
      '填写打球信息',
      'Verraten Sie uns, wie Sie spielen',
      'プレースタイルを教える',
      '플레이 정보 입력하기',
    ],
    text: [
      'Years, strokes and rounds',
      '球龄、杆数和频率',
      'Jahre, Schläge und Runden',
      '球歴、スコア、頻度',
      '구력, 타수, 빈도',
    ],
    done: ({ user }) => Number(!!user.golf_age_tem && !!user.pole_num_tem),
  },
  {
    id: 2,
    points: 30,
    maxCount: 1,
    name: [
      'Write your first post',
      '发布首篇动态',
      'Ersten Beitrag schreiben',
      '初めての投稿をする',
      '첫 게시물 작성하기',
    ],
    text: [
      'Show others where you played',
      '分享您打过的球场',
      'Zeigen Sie, wo Sie gespielt haben',
      'プレーしたコースを紹介',
      '다녀온 골프장을 소개해 보세요',
    ],
    // May exceed maxCount. The cap is applied in countTasks.
    done: ({ id }) => posts.filter(({ author }) => author === id).length,
  },
]

const daily: Kind[] = [
  {
    id: 11,
    points: 2,
    maxCount: 5,
    name: ['Like a post', '点赞动态', 'Einen Beitrag liken', '投稿にいいねする', '게시물에 좋아요 누르기'],
    text: ['Up to five times a day', '每天最多五次', 'Bis zu fünfmal am Tag', '1日5回まで', '하루 최대 5회'],
    done: ({ id }) => posts.filter(({ likes }) => isToday(likes.get(id))).length,
  },
  {
    id: 12,
    points: 10,
    maxCount: 3,
    name: ['Answer a question', '回答提问', 'Eine Frage beantworten', '質問に答える', '질문에 답하기'],
    text: [
      'Help another golfer choose',
      '帮助其他球友做选择',
      'Helfen Sie anderen bei der Wahl',
      '他のゴルファーを手伝う',
      '다른 골퍼의 선택을 도와주세요',
    ],
    // Each comment counts, so two answers to the same question are two times.
    done: ({ id }) =>
      posts
        .filter(({ kind }) => kind === '6')
        .flatMap(({ comments }) => comments)
        .filter(({ author, at }) => author === id && isToday(at)).length,
  },
  {
    id: 20,
    points: 20,
    maxCount: 1,
    name: [
      'Tell us what to improve',
      '提交意见反馈',
      'Sagen Sie uns, was besser werden soll',
      '改善点を教える',
      '개선할 점 알려 주기',
    ],
    text: ['One line is enough', '一句话即可', 'Eine Zeile genügt', '一言でも構いません', '한 줄이면 충분합니다'],
    done: member => rewardedFeedback(member).filter(({ at }) => isToday(at)).length,
  },
]

/** Daily tasks have a new key each day, so that their rewards are counted by day. */
const rewardKey = ({ id }: Kind) => (daily.some(task => task.id === id) ? `${id} ${dayText(new Date())}` : String(id))

/** The tasks that were done since the last call. */
const countTasks = (member: Member) =>
  [...first, ...daily].flatMap(task => {
    const counted = member.rewarded.get(rewardKey(task)) ?? 0
    // For likes, with 2 already rewarded and 7 given today, this is 5, so 3 more are paid at 2
    // points each.
    const now = Math.min(task.maxCount, task.done(member))
    // A count that has fallen leaves the stored one as it is, so undoing a task and repeating it
    // earns nothing.
    if (now <= counted) return []
    // Stored at once, so a second call finds nothing new.
    member.rewarded.set(rewardKey(task), now)
    return { task, times: now - counted }
  })

/** Counts the samples' tasks as already rewarded. */
export const startTasks = (member: Member) => void countTasks(member)

/**
 * Each task gives one order, however many times it was done: three likes make one entry of 6
 * points. The order carries the task's name for the points log.
 */
export const rewardTasks = (member: Member) =>
  countTasks(member).forEach(({ task: { name, points }, times }) =>
    give(member, { money: [] }, { name: (_, say) => say(name) }, { earns: times * points }),
  )

/**
 * Despite its name, is_complete is the number of times rewarded, from 0 to max_count. For daily
 * tasks it starts at 0 again each day, as the key changes.
 */
const asTask =
  (member: Member, say: Say) =>
  (task: Kind): Task => ({
    task_id: task.id,
    task_name: say(task.name),
    task_points: task.points,
    task_description: say(task.text),
    is_complete: member.rewarded.get(rewardKey(task)) ?? 0,
    max_count: task.maxCount,
  })

export const tasksOf = (member: Member, say: Say) => {
  // Comes first, because is_complete is read from the counts that this call updates.
  rewardTasks(member)
  return { newbie_task: first.map(asTask(member, say)), daily_task: daily.map(asTask(member, say)) }
}
