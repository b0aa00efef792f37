/*
 * Gives the first member two mall orders to begin with, one done and one unpaid.
 */
import { members } from '../../members'
import { goodsOf } from '../goods'
import { keepBought } from './place-order'

const hour = 3600_000

export const makeMallSamples = () => {
  const member = members[0]!
  const recipient = {
    name: 'Lin Yue',
    phone: '8613800000001',
    region: '海南省-三亚市-三亚市',
    address: '海棠北路 8 号',
    email: '',
  }
  const sample = (id: number, count: number, stage: 'done' | 'unpaid', hoursAgo: number) =>
    keepBought(
      member,
      { goods: goodsOf(id)!, count, recipient, remark: '' },
      { stage, made: Date.now() - hoursAgo * hour },
    )
  const done = sample(2, 1, 'done', 900)
  // In hundredths: item 2 costs 118 CNY without postage, so 11800. Neither sample costs points, so
  // none have to be charged.
  done.paid = [{ from: 'outside', yuan: done.price * 100 }]
  done.confirmed = done.made
  sample(5, 2, 'unpaid', 3)
}
