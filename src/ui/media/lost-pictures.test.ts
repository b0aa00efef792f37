// @vitest-environment happy-dom
import { expect, it } from 'vitest'
import { createApp, h, nextTick } from 'vue'
import Avatar from './Avatar.vue'
import Picture from './Picture.vue'

it('loads failed pictures again once the phone is back online', async () => {
  const page = document.body.appendChild(document.createElement('main'))
  const src = '/course.webp'
  createApp(() => [h(Picture, { src }), h(Avatar, { src }), h('img', { src })]).mount(page)
  const pictures = () => [...page.querySelectorAll('img')]

  const asked: string[] = []
  const [picture, avatar, icon] = pictures()
  picture!.dispatchEvent(new Event('error'))
  avatar!.dispatchEvent(new Event('error'))
  Object.defineProperties(icon!, {
    complete: { value: true },
    naturalWidth: { value: 0 },
    src: { set: (address: string) => asked.push(address) },
  })
  await nextTick()
  expect(pictures()).toEqual([icon])

  dispatchEvent(new Event('online'))
  await nextTick()
  expect(pictures().length).toBe(3)
  expect(asked).toEqual([src])
})
