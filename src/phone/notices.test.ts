import { expect, it, vi } from 'vitest'
import { fault, showFault, showToast, toast } from './notices'
import { goBack, openPage, page, startAt } from './pages'

it('keeps a fault until another notice or page replaces it, also when its page closes', async () => {
  vi.useFakeTimers()
  const go = async (step: () => unknown) => {
    step()
    await vi.advanceTimersByTimeAsync(60_000)
    return fault.value?.text
  }
  await go(() => startAt(page('home', { tab: true })))
  await go(() => openPage(page('order')))
  expect(await go(() => showFault('Sold out'))).toBe('Sold out')
  expect(await go(() => goBack())).toBe('Sold out')
  expect(await go(() => openPage(page('list')))).toBeUndefined()

  showFault('Choose a day')
  expect(await go(() => openPage(page('day')))).toBeUndefined()

  showFault('Busy')
  expect(await go(() => showToast('Saved'))).toBeUndefined()
  expect(toast.value).toBeUndefined()
})
