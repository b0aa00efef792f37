/*
 * Drives the list of comments that others left on a member's posts: it deletes the first row, then
 * opens the post of the row that took its place and comes back. `rows()` is looked up anew on each
 * use, so after the deletion the same expression means the next comment.
 */
import { expect } from 'vitest'
import { communityPages } from '../src/community/pages'
import { addressOf } from '../src/phone/pages'
import { asked, at, back, page, shown, story } from './phone'

story(
  'members see what others made of their posts, and take down what they like',
  { member: 'Lin', at: addressOf(communityPages.notices) },
  async () => {
    await page.getByText('Comments received').click()
    const list = () => shown(communityPages.commentsReceived)
    const rows = () => list().locator('article')
    await rows().first().waitFor()
    const first = await rows().first().innerText()
    await rows().first().getByRole('button', { name: 'Delete' }).click()
    await expect.poll(() => rows().first().innerText()).not.toBe(first)
    expect(asked('DELETE_COMMENT_ON_ME')).toMatchObject([
      { comment_id: expect.any(String), user_id: expect.any(String) },
    ])
    await rows().first().locator('.post').click()
    // The tap returns before the post has opened. Going back too early could close the list
    // itself.
    await expect.poll(async () => (await page.locator('.screen').count()) > 2).toBe(true)
    await back()
    await at(communityPages.commentsReceived)
  },
)
