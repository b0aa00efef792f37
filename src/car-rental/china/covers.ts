import type { AnswerTo } from '@/service/requests'
import { isSet } from '../is-set'
import type { ChineseCommands } from './service'

/** What the insurance of a package covers and what it does not, each with what is said of it in another list. */
export const coversOf = ({ include, coverage }: AnswerTo<ChineseCommands, 'ZUCHEPACKAGEENSURE'>['data']) =>
  include.map(({ title, desc, include: given }) => ({
    title,
    markup: [desc, ...coverage.filter(({ name }) => name === title).map(cover => cover.coverage)].join(''),
    missing: !isSet(given),
  }))
