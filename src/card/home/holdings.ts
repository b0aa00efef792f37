import { onReturn } from '@/phone/on-return'
import { askMemberFinance } from '@/service/finance'
import { is } from '@/service/flags'
import { reasonOf } from '@/service/requests'
import { rowsSent } from '@/service/shapes'
import { usePagedList } from '@/ui/list/paged-list'
import { useRecord } from '@/ui/list/record'
import { askCard, logPageSize } from '../service'

/** The stored-value card and its transactions. */
export const useValueCard = () => {
  const info = useRecord(() => askCard('GET_USER_GIFT_CARD_INFO', {}), { reloadOnShow: true, mayBeEmpty: true })
  const log = usePagedList({
    load: async page => {
      const answer = await askCard('USER_QLM_LOG', { page, page_size: logPageSize })
      if (is(answer.succeed, 0)) return { refused: reasonOf(answer) }
      const rows = answer.data?.log_list ?? []
      return { rows, more: rowsSent(rows) >= logPageSize }
    },
  })
  onReturn(resumed => resumed || log.refresh())
  return { info, log }
}

/** The member's plan and its savings. */
export const usePass = () => ({
  finance: useRecord(() => askMemberFinance('0'), { reloadOnShow: true }),
  savings: useRecord(() => askCard('DISCOUNT_DETAIL_LIST', {}), { reloadOnShow: true, mayBeEmpty: true }),
})

export type HeldValueCard = ReturnType<typeof useValueCard>
export type HeldPass = ReturnType<typeof usePass>
