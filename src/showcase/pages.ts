import { page } from '@/phone/pages'

/** Every shared widget on a page of its own, for looking at and for the widgets' stories. Not part of release builds. */
export const showcasePages = {
  widgets: page('showcase/widgets', { bar: 'standard', title: 'Widgets' }),
}
