import { expect } from 'vitest'
import { page } from './phone'

/** The showcase page of the phone has a button for each function, and shows the result as JSON. */

export const tryOut = (name: string) => page.getByRole('button', { name, exact: true }).click()

export const result = () =>
  expect.poll(
    async () => JSON.parse(((await page.locator('output').textContent()) ?? '').replace(/^…?$/, 'null')) as unknown,
  )
