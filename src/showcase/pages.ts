import { page } from '@/phone/pages'

/** All shared widgets and phone functions, for trying them and for their stories. Not part of release builds. */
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
