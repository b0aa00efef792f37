import { members } from '../members'
import { pictureAddress } from '../pictures/address'

/** Who writes in the community: the members who can sign in, by their own numbers, and others. */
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
].map((name, place): Person => ({
  id: 101 + place,
  name,
  avatar: place % 6 === 5 ? 'undefined' : pictureAddress(`portrait-${place + 9}`),
}))

/** Members can change their name and picture, so they are asked for anew. */
const everybody = () => [
  ...members.map(({ id, user }): Person => ({ id, name: user.nick_name, avatar: user.avatar })),
  ...others,
]
export const personOf = (id: number) =>
  everybody().find(person => person.id === id) ?? { id, name: 'Vantoro', avatar: '' }

/** Of those who were there from the start. */
export const writers = [1, 2, 3, ...others.map(({ id }) => id)]
