import type { Member } from '../members'

/** An invoice or a receipt that was asked for. */
export interface Paper {
  id: number
  kind: 2 | 3
  made: number
  /** The position of the chosen text. */
  content: number
  /** How much of each order it is about, in hundredths. */
  parts: Map<string, number>
  /** As it was typed. */
  said: { email: string; remarks: string }
}

const papers: (Paper & { member: number })[] = []

/** The latest first. */
export const papersOf = ({ id }: Member) => papers.filter(({ member }) => member === id).reverse()

export const keep = (member: Member, paper: Omit<Paper, 'id' | 'made'>) => {
  const id = papers.length + 1
  papers.push({ ...paper, id, made: Date.now(), member: member.id })
  return id
}

export const forgetPapers = () => {
  papers.length = 0
}
