import type { AnswerTo } from '@/service/requests'
import { isSet } from '../is-set'
import type { ChineseCommands } from './service'

/** What a package's insurance covers and excludes. Details come from a second list with the same titles. */
export const coversOf = ({ include, coverage }: AnswerTo<ChineseCommands, 'ZUCHEPACKAGEENSURE'>['data']) =>
  include.map(({ title, desc, include: given }) => ({
    title,
    markup: [desc, ...coverage.filter(({ name }) => name === title).map(cover => cover.coverage)].join(''),
    excluded: !isSet(given),
  }))
