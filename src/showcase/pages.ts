import { page } from '@/phone/pages'

/** Every shared widget on a page of its own, for looking at and for the widgets' stories. Not part of release builds. */
export const showcasePages = {
  frame: page<{ bar?: string; open?: string; skeleton?: string }>('showcase/frame', {
    view: () => import('./WidgetsFrame.vue'),
  }),
  widgets: page<{ rows?: string }>('showcase/widgets', {
    view: () => import('./Widgets.vue'),
    bar: 'standard',
  }),
  phone: page('showcase/phone', { view: () => import('./Phone.vue'), bar: 'standard' }),
}
