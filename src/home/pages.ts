/*
 * Ties each address of the home area to its bar, title and view, with a type argument naming the
 * query fields where a page takes some; these are all optional. Each view is a function around a
 * dynamic import, so its module isn't loaded before that function is called.
 */
import { page } from '@/phone/pages'

export const homePages = {
  home: page('pages/index/index', { tab: true, bottomReach: 300, view: () => import('./HomeTab.vue') }),
  policyBlank: page<{ type?: string }>('pages/common/agreement/index', { view: () => import('./PolicyBlank.vue') }),
  policy: page<{ type?: string }>('pages/common/agreement/web', {
    bar: 'standard',
    title: 'details',
    view: () => import('./PolicyPage.vue'),
  }),
  webAddress: page<{ url?: string }>('pages/common/agreement/weburl', {
    bar: 'standard',
    title: 'details',
    view: () => import('./WebAddress.vue'),
  }),
  bannerLink: page<{ url?: string; web_content?: string }>('pages/mall/web/index', {
    view: () => import('./BannerLink.vue'),
  }),
  plainWeb: page<{ url?: string }>('pagesD/common/web', { view: () => import('./PlainWeb.vue') }),
  noNetwork: page('pagesA/noNetwork/index', { bar: 'standard', view: () => import('./NoNetwork.vue') }),
}
