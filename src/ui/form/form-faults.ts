import { shallowReactive } from 'vue'
import { openPages, type LivePage } from '@/phone/pages'

/** Open pages that show faults in a form themselves. */
export const pagesWithFormFault = shallowReactive(new Set<LivePage>())

export const isShownInForm = (page?: LivePage) =>
  !!page && pagesWithFormFault.has(page) && openPages.value.includes(page)
