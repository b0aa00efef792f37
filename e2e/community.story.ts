import { expect } from 'vitest'
import { endReviews, publish } from '../sandbox/community/posts/posts'
import { swipe } from './touch'
import { communityPages } from '../src/community/pages'
import { reply } from '../src/community/posts/replies'
import { golfPages } from '../src/golf/pages'
import { signInPages } from '../src/sign-in/pages'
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

const tab = () => shown(communityPages.community)
const card = (text: string) => tab().locator('.post', { hasText: text })
const pane = (name: string) => tab().getByRole('tab', { name, exact: true })
const scrollTop = () =>
  page.evaluate(() => document.querySelector('[data-page="pages/community/index"] > .scroller')!.scrollTop)

/** Rows that are drawn late move what is below them. */
const restingTop = async () => {
  let top = -1
  const rests = async () => top === (top = await scrollTop())
  await expect.poll(rests, { interval: 400 }).toBe(true)
  return top
}

story(
  'a post is found, liked and commented on, and its card in the list knows of it',
  { member: 'Lin', at: communityPages.community },
  async () => {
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
    switches({ ADD_COMMUNITY_COMMENT: { refuse: 'Too many at once', times: 1 } })
    await button('Send').click()
    await page.getByText('Too many at once').waitFor()
    await button('Send').click()
    await post.getByText('Which terrace?').waitFor()
    await post.getByRole('button', { name: 'Like', exact: true }).click()
    await post.getByRole('button', { name: 'Like', exact: true, pressed: false }).waitFor()
    await back()
    await found.getByRole('button', { name: 'Comment 1' }).waitFor()
    await found.getByRole('button', { name: 'Like 4', pressed: false }).waitFor()

    await field('Enter a keyword').fill('nobody wrote this')
    await tab().getByText('Nothing more to show').waitFor()
    await tab().getByRole('button', { name: 'Back' }).click()
    await tab().locator('.post').nth(4).waitFor({ state: 'attached' })
    await tab().getByRole('button', { name: 'Share' }).first().click()
    await page.getByRole('dialog', { name: 'Share' }).getByRole('button', { name: 'WeChat', exact: true }).waitFor()
  },
)

story(
  'whoever has asked chooses the best answer, and takes that back',
  { member: 'Lin', at: communityPages.community },
  async () => {
    const { id } = publish({ kind: '6', author: 1, content: 'Is the early shuttle worth it?' })
    endReviews()
    await atService(() => reply({ question_id: id }, 'Worth it.'))
    // Its kind is not known to whoever opens it from a list of one's own.
    await open(addressOf(communityPages.postDetail, { community_id: id }))
    const question = shown(communityPages.postDetail)
    await question.getByRole('heading', { name: 'Question' }).waitFor()
    await question.getByRole('button', { name: 'Choose as best' }).click()
    await question.getByText('Solved').waitFor()
    await question.getByText('Best answer', { exact: true }).waitFor()
    await question.getByRole('button', { name: 'Undo choice' }).click()
    await question.getByText('Solved').waitFor({ state: 'detached' })
    await question.getByRole('button', { name: 'Write an answer' }).click()
    await field('A detailed answer helps more people').fill('Until ten you are alone.')
    await button('Send').click()
    await question.getByText('Until ten you are alone.').waitFor()
  },
)

story(
  'guests read and look at courses, are asked to sign in for more, and then find what they have liked',
  { at: communityPages.community },
  async () => {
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
    await at(signInPages.phoneSignIn)
    await field('Enter your phone number').fill('13800000001')
    await field('Password').fill('golf-2027')
    await button('Log in', { exact: true }).click()
    await expect.poll(() => like.getAttribute('aria-pressed')).toBe('true')
    expect(asked('COMMUNITY_LIKE')).toEqual([])
  },
)

story(
  'the feed keeps its place below other pages and panes, and draws only what is near',
  { member: 'Lin', at: communityPages.community },
  async () => {
    await tab().locator('.post').first().waitFor()
    while ((await tab().locator('li').count()) < 60)
      await page.mouse.move(195, 400).then(() => page.mouse.wheel(0, 4000))
    expect(await tab().locator('.post').count()).toBeLessThan(25)
    const top = await restingTop()
    await pane('Trending').click()
    await expect.poll(scrollTop).toBe(0)
    await tab().locator('.hot .told').first().click()
    await at(communityPages.articleDetail)
    await back()
    await expect.poll(scrollTop).toBe(top)
    expect(await pane('Discover').getAttribute('aria-selected')).toBe('true')
    await swipe(tab().locator('.post').nth(3), [-200, 0])
    await expect.poll(() => pane('Trending').getAttribute('aria-selected')).toBe('true')
  },
)

story(
  'an article is found by its tag, and opens where it was left',
  { member: 'Lin', at: communityPages.community },
  async () => {
    await pane('Trending').click()
    await tab().getByRole('button', { name: '#Food' }).first().click()
    await expect.poll(() => asked('GET_INDEX_HOT').at(-1)).toMatchObject({ keywords: '#Food', tags_id: '3' })
    const article = addressOf(communityPages.articleDetail, { news_id: '310' })
    switches({ GET_HOT_INFO: { drop: true, times: 1 } })
    await open(article)
    await button('Try again').click()
    const reader = shown(communityPages.articleDetail)
    await reader.getByText('Lunch is part of the round').waitFor()
    await page.mouse.move(195, 400)
    await page.mouse.wheel(0, 500)
    const read = () => reader.locator('.scroller').evaluate(({ scrollTop }) => scrollTop)
    await expect.poll(read).toBe(500)
    await back()
    await closed(communityPages.articleDetail)
    expect(await stored('hotItemObject')).toEqual({ scrollTop: 500, newsId: '310' })
    await open(article)
    await expect.poll(read).toBe(500)
    await reader.getByRole('link').last().click()
    await at(golfPages.courseDetail)
  },
)
