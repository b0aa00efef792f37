import { afterAll, beforeAll, expect, it, vi } from 'vitest'
import { httpUrl } from './http-url'
import { frameSandbox } from './web-view'

beforeAll(() => {
  vi.stubGlobal('location', new URL('https://app.test/'))
})
afterAll(() => {
  vi.unstubAllGlobals()
})

it.each([
  ['https://example.com/a?b=%26', 'https://example.com/a?b=%26'],
  ['/index.php?act=policy', 'https://app.test/index.php?act=policy'],
  ['javascript:alert(1)', undefined],
  [' JavaScript:alert(1)', undefined],
  ['data:text/html,<script>', undefined],
  ['file:///etc/passwd', undefined],
  ['https://', undefined],
  ['', undefined],
])('%j leads to %s', (text, address) => {
  expect(httpUrl(text)).toBe(address)
})

it("gives a framed page of the app's own origin no access to the app", () => {
  expect(frameSandbox('https://example.com/')).toContain('allow-same-origin')
  expect(frameSandbox('https://app.test/policy.html')).not.toContain('allow-same-origin')
})
