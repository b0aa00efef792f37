import { expect, it, vi } from 'vitest'
import { dial } from './dial'
import { openApp } from './other-apps'

vi.mock('./other-apps', () => ({ openApp: vi.fn() }))

it.each([
  ['+86 (755) 123#', 'tel:+86755123%23'],
  ['*%2306%23', 'tel:*%2306%23'],
  ['+86%20400%20000', 'tel:+86400000'],
])('dials %s as %s', (written, dialled) => {
  void dial(written)
  expect(openApp).toHaveBeenLastCalledWith(dialled)
})
