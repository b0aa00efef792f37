import { shallowReactive } from 'vue'
import { openPages, type LivePage } from '@/phone/pages'

/** The open pages that have a place of their own for faults. */
export const faultPlaces = shallowReactive(new Set<LivePage>())

/** It is read there, and not over whatever page shows. */
export const isShownInForm = (page?: LivePage) => !!page && faultPlaces.has(page) && openPages.value.includes(page)
