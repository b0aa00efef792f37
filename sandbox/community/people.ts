import { members } from '../members'
import { pictureAddress } from '../pictures/address'

/** An author in the community: a sample member, who has the same id there, or an invented person. */
export interface Person {
  id: number
  name: string
  avatar: string
}

const others = [
  'Marta K.',
  '陈浩',
  'Ines Duarte',
  'Jonas Berg',
  'Kofi A.',
  '小林 美咲',
  '老周打球',
  'Ama B.',
  '민준',
  'Birdie-Beate',
  'Left-handed Lou',
  '果岭上的猫',
  'Samir',
  'Weekend Hacker from Somewhere Far Away',
].map((name, index): Person => ({
  id: 101 + index,
  name,
  avatar: index % 6 === 5 ? 'undefined' : pictureAddress(`portrait-${index + 9}`),
}))

/** Not stored, since members can change their name and picture. */
const people = () => [
  ...members.map(({ id, user }): Person => ({ id, name: user.nick_name, avatar: user.avatar })),
  ...others,
]
export const personOf = (id: number) => people().find(person => person.id === id) ?? { id, name: 'Vantoro', avatar: '' }

/** The authors of the sample posts. */
export const writers = [1, 2, 3, ...others.map(({ id }) => id)]
