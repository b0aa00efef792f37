import { page } from '@/phone/pages'

export const cardPages = {
  landing: page('pagesA/qlm/staticIndex/index'),
  stages: page('pagesA/qlm/index/index'),
  holderForm: page('pagesA/qlm/qlmchikaren/index'),
  holderHome: page<{ qlm_status?: string; card_status?: string }>('pagesA/qlm/vip/index'),
  plans: page('pages/qlm/index/index'),
  holderHomeOlder: page('pages/qlm/vip/index'),
  cardSample: page('pagesA/qlm/qlm/index', { barColor: '#6A442F', barText: 'white' }),
  charter: page('pagesA/qlm/zhangcheng/index'),
  rights: page('pagesA/qlm/quanyi/index'),
  payPassword: page('pagesA/user/verfiy/index', { bar: 'standard', title: 'setPaymentPin' }),
  payPasswordAgain: page('pagesA/user/verfiy_2/index'),
}
