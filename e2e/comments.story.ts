/*
 * Checks that comments survive bad timing: lost, late and refused answers, and new comments that
 * arrive while somebody is reading. A post or its comments are created directly at the service
 * where a story needs them, and the story then acts on the screen. `hold` keeps an answer back
 * until the function it returned is called, which allows other steps in between. The number of
 * requests matters as much as the text shown, because a repeated request could post or delete
 * twice.
 */
import { expect } from 'vitest'
import { endReviews, publish } from '../sandbox/community/posts/posts'
import { communityPages } from '../src/community/pages'
import { openReply } from '../src/community/posts/comments'
import { addressOf, asked, at, atService, back, button, field, hold, open, page, shown, story, switches } from './phone'

/**
 * `endReviews` comes after `publish`, so that it covers the new post as well. The post starts with
 * four likes from others.
 */
const publishPost = () => {
  const post = publish({ kind: '3', author: 102, content: 'Fog until nine', moreLikes: 4 })
  endReviews()
  return post
}
const post = () => shown(communityPages.postDetail)

story(
  'a comment draft is kept, a comment whose answer is lost is posted once, and a refused like is undone',
  { member: 'Lin', at: communityPages.community },
  async () => {
    publishPost()
    await field('Enter a keyword').fill('fog until')
    const card = shown(communityPages.community).locator('.post', { hasText: 'Fog until nine' })
    await card.getByText('Fog until nine').click()
    await button('Write a comment').click()
    await field('Write a comment').fill('And then?')
    // A click outside the input closes it. The draft has to be there when it opens again.
    await page.mouse.click(200, 100)
    await button('Write a comment').click()
    expect(await field('Write a comment').inputValue()).toBe('And then?')
    // The comment is stored but its answer is lost, and the details of the post cannot be loaded
    // either. The comment still has to appear, without being sent a second time.
    switches({ ADD_COMMUNITY_COMMENT: { drop: 'after', times: 1 }, COMMUNITY_DETAIL: { drop: true } })
    await button('Send').click()
    await post().getByText('And then?').waitFor()
    expect(asked('ADD_COMMUNITY_COMMENT')).toHaveLength(1)

    // The refusal is held back until the story has returned to the list. Meanwhile the card
    // already counts the new like, 4 + 1 = 5, and it goes back to 4 when the refusal arrives.
    const late = hold('COMMUNITY_LIKE', { refuse: 'Not you' })
    await post().getByRole('button', { name: 'Like', exact: true }).click()
    await back()
    await card.getByRole('button', { name: 'Like 5', pressed: true }).waitFor()
    await card.getByRole('button', { name: 'Comment 1' }).waitFor()
    await late()
    await page.getByText('Not you').waitFor()
    await card.getByRole('button', { name: 'Like 4', pressed: false }).waitFor()
  },
)

story('a comment that is being written stays when the one before it arrives', { member: 'Lin' }, async () => {
  await open(addressOf(communityPages.postDetail, { community_id: publishPost().id }))
  const write = async (text: string) => {
    await button('Write a comment').click()
    await field('Write a comment').fill(text)
  }
  await write('First')
  const late = hold('ADD_COMMUNITY_COMMENT')
  await button('Send').click()
  // The first comment has to be on its way before the page is left, or there would be no late
  // answer to test.
  await expect.poll(() => asked('ADD_COMMUNITY_COMMENT')).toHaveLength(1)
  await back()
  await write('Second')
  // Releases the answer to `First` while `Second` is in the field. Clearing the field on success
  // would lose the new text.
  await late()
  await page.getByText('Comment sent').first().waitFor()
  expect(await field('Write a comment').inputValue()).toBe('Second')
})

story(
  'comments that arrive while scrolling cause no duplicates',
  { member: 'Lin', at: communityPages.community },
  async () => {
    const { id: community_id } = publishPost()
    // Eight extra lines make each comment tall, so the list does not fit on the screen and its end
    // has to be scrolled to. The full stop after the number keeps `Comment 1.` from matching
    // `Comment 15.`.
    const comment = (nth: number) =>
      atService(() => openReply({ community_id, community_type: '3' })(`Comment ${nth}.${'\nAnd so on.'.repeat(8)}`))
    for (let nth = 1; nth <= 15; nth++) await comment(nth)
    await open(addressOf(communityPages.postDetail, { community_id }))
    await post().getByText('Comment 15.').waitFor()
    // Moves the older comments one place down after the first page was loaded. The next page then
    // starts with a comment that is already shown.
    await comment(16)
    await post().getByText('Comment 6.').scrollIntoViewIfNeeded()
    await post().getByText('Comment 1.').waitFor({ state: 'attached' })
    expect(await post().locator('.said').count()).toBe(16)
    // After page 2 the list is read again from page 1. This yields all 16 comments, with none
    // twice.
    expect(asked('COMMENT_LIST').map(({ page }) => page)).toEqual(['1', '2', '1', '2'])
  },
)

story(
  'members can delete comments on their posts, even if the answer is lost, and open the post',
  { member: 'Lin', at: communityPages.notices, switches: { DELETE_COMMENT_ON_ME: { drop: 'after', times: 1 } } },
  async () => {
    await page.getByText('Comments received').click()
    const comments = shown(communityPages.commentsReceived).locator('article')
    // `innerText` would be empty until the browser has rendered the row.
    const words = () => comments.first().locator('.said').textContent()
    const first = await words()
    await comments.first().getByRole('button', { name: 'Delete' }).click()
    // The row disappears although the answer to the deletion was lost. The single request expected
    // below shows that it was not sent again.
    await expect.poll(words).not.toBe(first)
    expect(asked('DELETE_COMMENT_ON_ME')).toMatchObject([
      { comment_id: expect.any(String), user_id: expect.any(String) },
    ])
    await comments.first().locator('.post').click()
    // The list leaves the document while the post is open, so going back has to bring it up again.
    await shown(communityPages.commentsReceived).waitFor({ state: 'detached' })
    await back()
    await at(communityPages.commentsReceived)
  },
)
