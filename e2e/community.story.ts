/*
 * Uses the community tab as members and guests do: liking, commenting, answering questions,
 * reading articles and moving between panes. Posts are published at the service and found by
 * searching for their text, so a story does not depend on their place in the feed. Two things are
 * followed across pages: the state of a post, which its card and its own page must agree on, and
 * the scroll position, which must survive opening something else. The helpers at the top build
 * locators inside the tab, so that other open pages do not interfere.
 */
import { expect } from 'vitest'
import { endReviews, publish } from '../sandbox/community/posts/posts'
import { communityPages } from '../src/community/pages'
import { openReply } from '../src/community/posts/comments'
import { golfPages } from '../src/golf/pages'
import {
  addressOf,
  asked,
  at,
  atService,
  back,
  button,
  closed,
  field,
  open,
  page,
  shown,
  story,
  stored,
  switches,
} from './phone'
import { logIn } from './sign-in'
import { swipe } from './touch'

const tab = () => shown(communityPages.community)
const card = (text: string) => tab().locator('.post', { hasText: text })
const pane = (name: string) => tab().getByRole('tab', { name, exact: true })
/**
 * Reads the scroller of this tab by its page name, as other open pages may have scrollers too. It
 * throws if the tab is not in the document.
 */
const scrollTop = () =>
  page.evaluate(() => document.querySelector('[data-page="pages/community/index"] > .scroller')!.scrollTop)

/** The text nearest to the middle of the screen. Scroll positions change as rows above it render. */
const postInView = () =>
  tab()
    .locator('.post .told')
    .evaluateAll(texts => {
      // Measures from the top edge of a text to half the height of the screen. On a screen of 800,
      // tops at 350 and 520 are 50 and 120 away, so the first is chosen. Without any posts the
      // result is undefined.
      const distance = (text: Element) => Math.abs(text.getBoundingClientRect().top - innerHeight / 2)
      return texts.sort((one, other) => distance(one) - distance(other))[0]?.textContent
    })
/** Waits until the list has stopped moving. */
const settledPost = async () => {
  // No scroll position is negative, so the first reading can never count as rest.
  let top = -1
  // The old value of `top` is read before the new one is assigned. Readings of 4000, 4200 and 4200
  // give false, false and true, and the poll ends at the third.
  const rests = async () => top === (top = await scrollTop())
  await expect.poll(rests, { interval: 400 }).toBe(true)
  // The list can be at rest before the rows in view are rendered, so this waits until there is a
  // text to return.
  await expect.poll(postInView).toBeTruthy()
  return postInView()
}

story(
  'likes and comments on a post update its card in the list',
  { member: 'Lin', at: communityPages.community },
  async () => {
    // The tags are part of what the author typed. The card is found by them, so they have to
    // appear as text and not as formatting.
    publish({ kind: '3', author: 102, content: 'Typed <b>by hand</b>\nin two lines', moreLikes: 4 })
    endReviews()
    await field('Enter a keyword').fill('by hand')
    const found = card('Typed <b>by hand</b>')
    await found.getByRole('button', { name: 'Like 4' }).click()
    await page.getByText('Liked', { exact: true }).waitFor()
    await found.getByText('Typed').click()

    const post = shown(communityPages.postDetail)
    await post.getByText('No comments yet').waitFor()
    await button('Write a comment').click()
    await field('Write a comment').fill('Which terrace?')
    // Refuses only the first attempt. `Send` is pressed again without typing, so the text must
    // still be in the field.
    switches({ ADD_COMMUNITY_COMMENT: { refuse: 'Too many at once', times: 1 } })
    await button('Send').click()
    await page.getByText('Too many at once').waitFor()
    await button('Send').click()
    await post.getByText('Which terrace?').waitFor()
    // Takes back the like given on the card. The count goes from 4 to 5 and back to 4, and the
    // card must show this after returning.
    await post.getByRole('button', { name: 'Like', exact: true }).click()
    await post.getByRole('button', { name: 'Like', exact: true, pressed: false }).waitFor()
    await back()
    await found.getByRole('button', { name: 'Comment 1' }).waitFor()
    await found.getByRole('button', { name: 'Like 4', pressed: false }).waitFor()

    await field('Enter a keyword').fill('nobody wrote this')
    await tab().getByText('Nothing here yet').waitFor()
    await tab().getByRole('button', { name: 'Back' }).click()
    // A fifth post shows that the whole feed is back after the empty search. It may lie below the
    // screen, so being attached is enough.
    await tab().locator('.post').nth(4).waitFor({ state: 'attached' })
    await tab().getByRole('button', { name: 'Share' }).first().click()
    await page.getByRole('dialog', { name: 'Share' }).getByRole('button', { name: 'WeChat', exact: true }).waitFor()
  },
)

story(
  'the author of a question can choose the best answer, and undo the choice',
  { member: 'Lin', at: communityPages.community },
  async () => {
    const { id } = publish({ kind: '6', author: 1, content: 'Is the early shuttle worth it?' })
    endReviews()
    // The first call says which question is answered and the second gives the text. This answer is
    // the one that the author can choose.
    await atService(() => openReply({ community_id: id, community_type: '6', question_id: id })('Worth it.'))
    // This address is also that of posts, so the page has to find out that it is a question.
    await open(addressOf(communityPages.postDetail, { community_id: id }))
    const question = shown(communityPages.postDetail)
    await question.getByRole('heading', { name: 'Question' }).waitFor()
    await question.getByRole('button', { name: 'Choose as best' }).click()
    await question.getByText('Solved').waitFor()
    await question.getByText('Best answer', { exact: true }).waitFor()
    await question.getByRole('button', { name: 'Undo choice' }).click()
    // Undoing the choice has to open the question again: `Solved` disappears and another answer
    // can be written.
    await question.getByText('Solved').waitFor({ state: 'detached' })
    await question.getByRole('button', { name: 'Write an answer' }).click()
    await field('A detailed answer helps more people').fill('Until ten you are alone.')
    await button('Send').click()
    await question.getByText('Until ten you are alone.').waitFor()
  },
)

story(
  'guests can read posts, must sign in to like them, and then see their earlier likes',
  { at: communityPages.community },
  async () => {
    // Member 1 has liked this post already, which a guest cannot see.
    publish({ kind: '3', author: 102, content: 'Seen long ago', likes: new Map([[1, 0]]) })
    endReviews()
    await tab().locator('.about-course').first().click()
    await at(golfPages.courseDetail)
    await back()
    await field('Enter a keyword').fill('long ago')
    const like = card('long ago').getByRole('button', { name: 'Like' })
    expect(await like.getAttribute('aria-pressed')).toBe('false')
    await like.click()
    await page.getByText('You need to log in to use Moments').waitFor()
    await button('Log in now').click()
    await logIn()
    // The locator is evaluated anew for every poll, so it sees the card as it is after signing in.
    await expect.poll(() => like.getAttribute('aria-pressed')).toBe('true')
    // The guest's tap must not be sent after signing in. It would concern a post that the member
    // already likes, and could take that like back.
    expect(asked('COMMUNITY_LIKE')).toEqual([])
  },
)

story(
  'the feed keeps its scroll position, and renders only the posts near the viewport',
  { member: 'Lin', at: communityPages.community },
  async () => {
    await tab().locator('.post').first().waitFor()
    // Scrolls until the list has at least 60 rows. Rows are counted by `li`, because those far
    // from the screen contain no `.post`.
    while ((await tab().locator('li').count()) < 60)
      await page.mouse.move(195, 400).then(() => page.mouse.wheel(0, 4000))
    expect(await tab().locator('.post').count()).toBeLessThan(25)
    // Remembers a post instead of a number of pixels, since the same post can have another offset
    // once rows above it render.
    const post = await settledPost()
    await pane('Trending').click()
    await expect.poll(scrollTop).toBe(0)
    await tab().locator('.hot .told').first().click()
    await at(communityPages.articleDetail)
    await back()
    // Coming back from the article leads to `Discover`, not `Trending`, with the same post in the
    // middle as before.
    await expect.poll(postInView).toBe(post)
    expect(await pane('Discover').getAttribute('aria-selected')).toBe('true')
    // Swiping 200 pixels to the left moves on to the next pane.
    await swipe(tab().locator('.post').nth(3), [-200, 0])
    await expect.poll(() => pane('Trending').getAttribute('aria-selected')).toBe('true')
  },
)

story(
  'articles can be filtered by tag, and reopen at the last scroll position',
  { member: 'Lin', at: communityPages.community },
  async () => {
    await pane('Trending').click()
    await tab().getByRole('button', { name: '#Food' }).first().click()
    await expect.poll(() => asked('GET_INDEX_HOT').at(-1)).toMatchObject({ keywords: '#Food', tags_id: '3' })
    const article = addressOf(communityPages.articleDetail, { news_id: '310' })
    // Only the first request for the article fails, so `Try again` loads it.
    switches({ GET_HOT_INFO: { drop: true, times: 1 } })
    await open(article)
    await button('Try again').click()
    const reader = shown(communityPages.articleDetail)
    // The text has to be there before the wheel turns, as an empty page has nothing to scroll.
    await reader.getByText('Lunch is part of the round').waitFor()
    await page.mouse.move(195, 400)
    await page.mouse.wheel(0, 500)
    const read = () => reader.locator('.scroller').evaluate(({ scrollTop }) => scrollTop)
    await expect.poll(read).toBe(500)
    await back()
    // Waits until the article has closed before the stored position is read. The id is stored with
    // it, so the position can be matched to its article.
    await closed(communityPages.articleDetail)
    expect(await stored('hotItemObject')).toEqual({ scrollTop: 500, newsId: '310' })
    await open(article)
    await expect.poll(read).toBe(500)
    await reader.getByRole('link').last().click()
    await at(golfPages.courseDetail)
  },
)
