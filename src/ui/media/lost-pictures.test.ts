// @vitest-environment happy-dom
import { expect, it } from 'vitest'
import { createApp, h, nextTick } from 'vue'
import Avatar from './Avatar.vue'
import { followPictures } from './lost-pictures'
import Picture from './Picture.vue'

it('marks failed pictures, and loads them again once the phone is back online', async () => {
  followPictures()
  const page = document.body.appendChild(document.createElement('main'))
  const src = '/course.webp'
  createApp(() => [h(Picture, { src }), h(Avatar, { src })]).mount(page)
  const pictures = () => [...page.querySelectorAll('img')]

  const asked: string[] = []
  const [picture, avatar] = pictures()
  Object.defineProperty(picture!, 'src', { set: (address: string) => asked.push(address) })
  picture!.dispatchEvent(new Event('error'))
  avatar!.dispatchEvent(new Event('error'))
  await nextTick()
  expect(pictures()).toEqual([picture])
  expect(page.querySelectorAll('[data-lost]').length).toBe(1)

  dispatchEvent(new Event('online'))
  await nextTick()
  expect(pictures().length).toBe(2)
  expect(asked).toEqual([src])
  picture!.dispatchEvent(new Event('load'))
  expect(page.querySelector('[data-lost]')).toBe(null)
})
