/*
 * Drives the community pages through notes, questions, answers, drafts and groups. Each story
 * starts on a given page, works through the visible controls, and then checks the screen, the
 * requests listed by `asked`, or the phone's storage read by `stored`. Failures and held answers
 * are arranged just before the step that should meet them. Stories with two members use the same
 * helpers for both, so each step belongs to the phone switched to last, and reviews have to end
 * before the other member looks for a post.
 */
import { expect } from 'vitest'
import { acceptGroups } from '../sandbox/community/groups/groups'
import { endReviews } from '../sandbox/community/posts/posts'
import { communityPages } from '../src/community/pages'
import { hotelsPages } from '../src/hotels/pages'
import { signInPages } from '../src/sign-in/pages'
import {
  anotherPhone,
  asked,
  at,
  back,
  button,
  closed,
  field,
  hold,
  open,
  page,
  shown,
  story,
  stored,
  switches,
} from './phone'
import { addPhotos } from './photos'
import { logIn } from './sign-in'

/**
 * Built anew at each call, so that after a change of phone the locator belongs to the phone now in
 * use.
 */
const tab = () => shown(communityPages.community)
const home = () => shown(communityPages.groupHome)
/**
 * The text may be any part of the post, in any case: "Four of us" finds "Four of us, at eight,
 * whatever falls." If several posts match, the first is taken. Pass `where` to look in a group
 * instead of the community page.
 */
const card = (text: string, where = tab()) => where.locator('.post', { hasText: text }).first()
/**
 * Without `exact`, "Groups" would also match the tab "My groups".
 */
const pane = (name: string) => tab().getByRole('tab', { name, exact: true })
/**
 * Works on the community page and on a group's home, since both offer the same button and then a
 * dialog with the kinds of post.
 */
const write = async (what: string) => {
  await button('Travel note, Ask a question, Post a video').click()
  await page.getByRole('dialog').getByRole('button', { name: what }).click()
}
const words = () => field('What’s on your mind?')
/**
 * Only fills in the keyword. Callers wait for a card of the result, which is what tells that the
 * search is done.
 */
const find = (text: string) => field('Enter a keyword').fill(text)

story(
  'other members can comment on a note and answer a question, and the author picks the best answer',
  { member: 'Lin', at: communityPages.community },
  async () => {
    await write('Travel note')
    await field('Add a title (optional)').fill('Above the clouds by nine')
    await words().fill('The fog lifted.\nWe forgot whose turn it was.')
    // Refuses one upload only, so a single press of "Try again" is enough before posting.
    switches({ IMGS_UPLOADS: { refuse: 'Busy', times: 1 } })
    await addPhotos('Add photos', 'one.png', 'two.png')
    await button('Try again').click()
    await button('Post').click()
    await closed(communityPages.writePost)
    await card('We forgot whose turn it was.').getByText('Awaiting review').waitFor()
    // The comparison also fixes the length of the list: the picture that was refused first must be
    // there, and neither may be there twice.
    const [sent] = asked('ARTICLETRAVELS_WORD_ADD') as { upload_img_list: string[] }[]
    expect(sent!.upload_img_list).toEqual([expect.stringContaining('w_320'), expect.stringContaining('w_320')])

    await write('Ask a question')
    await words().fill('Which ball for wet greens?')
    await button('Post').click()
    await card('Which ball for wet greens?').waitFor()
    // Both the note and the question are through review from here on, before Chen searches for
    // them.
    endReviews()

    // From here to `swap()` the steps are Chen's; the returned function goes back to Lin's phone.
    const swap = await anotherPhone({ member: 'Chen', at: communityPages.community })
    // Typed in lower case although the title starts with a capital, so this also covers that the
    // search ignores case.
    await find('above the clouds by nine')
    // The count is part of the button's name, so this click also checks that nobody has liked the
    // note yet.
    await card('Above the clouds by nine').getByRole('button', { name: 'Like 0, Above the clouds by nine' }).click()
    await page.getByText('Liked', { exact: true }).waitFor()
    await card('Above the clouds by nine').getByText('The fog lifted').click()
    await shown(communityPages.postDetail).getByRole('heading', { name: 'Above the clouds by nine' }).waitFor()
    await button('Write a comment').click()
    await field('Write a comment').fill('Which hole was that?')
    await button('Send').click()
    await shown(communityPages.postDetail).getByText('Which hole was that?').waitFor()
    await back()
    await find('wet greens')
    await card('Which ball for wet greens?').getByText('Which ball').click()
    await button('Write an answer').click()
    await field('A detailed answer helps more people').fill('A soft yellow one.')
    await button('Send').click()
    await shown(communityPages.questionDetail).getByText('A soft yellow one.').waitFor()

    swap()
    await open(communityPages.commentsReceived)
    await shown(communityPages.commentsReceived).getByText('Which hole was that?').waitFor()
    await back()
    await find('wet greens')
    await card('Which ball for wet greens?').getByText('Which ball').click()
    // Lin asked the question, so the best answer is chosen on this phone and not on Chen's.
    await button('Choose as best').click()
    await shown(communityPages.questionDetail).getByText('Solved').waitFor()
    await back()
    await find('above the clouds by nine')
    // Both counts come from Chen: 0 likes became 1, and the one comment is counted. The search is
    // repeated first because the keyword was changed to find the question.
    await card('Above the clouds by nine').getByRole('button', { name: 'Comment 1' }).waitFor()
    await card('Above the clouds by nine').getByRole('button', { name: 'Like 1' }).waitFor()
  },
)

story(
  'leaving an unsaved post asks whether to keep it, and a draft is restored with its pictures',
  { member: 'Lin', at: communityPages.writePost },
  async () => {
    // A locator is resolved each time it is used, so this one still works after the page has been
    // closed and opened again.
    const note = shown(communityPages.writePost)
    await field('Add a title (optional)').fill('Only a title')
    await back()
    await page.getByText('Keep your changes?').waitFor()
    // The first step back brings up the question, and this one dismisses only the question. The
    // page is still open, which is why its own Back button can be pressed next and asks again.
    await back()
    await note.getByRole('button', { name: 'Back' }).click()
    await button('Keep').click()
    await closed(communityPages.writePost)

    await open(communityPages.writePost)
    expect(await field('Add a title (optional)').inputValue()).toBe('Only a title')
    await addPhotos('Add photos', 'one.png')
    // The draft is saved when the upload is over, so that it has a finished picture to keep; the
    // count of images further down relies on it.
    await note.getByText('Uploading').waitFor({ state: 'detached' })
    await button('Draft').click()
    await page.getByText('Saved').waitFor()
    // A change after the draft was saved by hand, so leaving has to ask once more.
    await words().fill('And then words')
    await back()
    await button('Keep').click()
    await closed(communityPages.writePost)

    await open(communityPages.writePost)
    expect(await words().inputValue()).toBe('And then words')
    expect(await note.locator('.attachments img').count()).toBe(1)
    // Nothing was changed since the draft was restored, so the page closes without asking.
    await back()
    await closed(communityPages.writePost)

    await open(communityPages.writePost)
    await words().fill('Changed my mind')
    await back()
    await button('Discard').click()
    await closed(communityPages.writePost)
    // Discarding removes the whole draft, including the words and the picture kept earlier, and
    // not just the last change.
    expect(await stored('save_draft_object')).toBeNull()
  },
)

story(
  'push messages wait while a post is written, and tapping one saves a draft, which can be emptied',
  { member: 'Lin', at: communityPages.writePost },
  async () => {
    await words().fill('Half a sentence')
    // The same kind of message is sent in two ways: "receive" only arrives and must leave nothing
    // stored, while "click" further down is the tap that opens a page.
    await page.evaluate(() => window.phone.push('url_type=3&url_id=7', 'receive'))
    expect(await stored('PUSH_PAYLOAD')).toBeNull()
    await page.evaluate(() => window.phone.push('url_type=12&url_id=7', 'click'))
    await at(hotelsPages.hotelDetail)
    // The tap left the writing page without a question, so the text has to be in the draft by now.
    expect(await stored('save_draft_object')).toMatchObject({ travel_content: 'Half a sentence' })

    await open(communityPages.writePost)
    // The restored draft is emptied. With nothing left to keep, the page closes without asking and
    // the stored draft goes too.
    await words().fill('')
    await back()
    await closed(communityPages.writePost)
    expect(await stored('save_draft_object')).toBeNull()
  },
)

story(
  'a question can have pictures or a video, and is kept when the service refuses it',
  { member: 'Lin', at: communityPages.askQuestion },
  async () => {
    await words().fill('What is this bird?')
    await addPhotos('Add photos', 'bird.png')
    // Pictures and a video exclude each other: after the first picture the button for a video has
    // to disappear.
    await button('Add a video').waitFor({ state: 'detached' })
    switches({ ADD_QUESTION: { refuse: 'Too many at once', times: 1 } })
    await button('Post').click()
    await page.getByText('Too many at once').waitFor()
    await button('Post').click()
    await page.getByText('Your question has been posted').waitFor()
    // The refused request is listed as well, so two are expected. The empty object matches
    // whatever the first one held; only the second is compared in detail.
    expect(asked('ADD_QUESTION')).toMatchObject([
      {},
      { content: 'What is this bird?', video_url: '', image_list: [expect.stringContaining('bird.png')] },
    ])
  },
)

story(
  'a question can be left while it is sent: it is kept as a draft, which is not posted again',
  { member: 'Lin', at: communityPages.askQuestion },
  async () => {
    // Sends a question, leaves before the answer arrives, and returns to find the text still
    // there. `sent` is the total for the whole story, 1 for the first question and 2 for the
    // second. The result is a function that lets the held answer through.
    const sendAndReturn = async (question: string, sent: number) => {
      await words().fill(question)
      const late = hold('ADD_QUESTION')
      await button('Post').click()
      // Leaving has to wait until the request is out; otherwise the story might go back before
      // anything was sent.
      await expect.poll(() => asked('ADD_QUESTION')).toHaveLength(sent)
      await back()
      await closed(communityPages.askQuestion)
      await open(communityPages.askQuestion)
      expect(await words().inputValue()).toBe(question)
      return late
    }
    const late = await sendAndReturn('Which ball?', 1)
    // The first request is still unanswered, so this press must not send another. Once the answer
    // arrives the page closes, and the count stays at 1.
    await button('Post').click()
    await late()
    await closed(communityPages.askQuestion)
    expect(asked('ADD_QUESTION')).toHaveLength(1)

    await open(communityPages.askQuestion)
    const arrive = await sendAndReturn('Which shoes?', 2)
    // This time Post is not pressed again: the late answer alone closes the reopened page and
    // removes the draft.
    await arrive()
    await closed(communityPages.askQuestion)
    expect(await stored('save_question_object')).toBeNull()
  },
)

story(
  'a post whose answer is lost is not posted again, and failed pictures are pointed out before posting',
  { member: 'Lin', at: communityPages.writePost },
  async () => {
    await words().fill('Sent once, seen once.')
    // Uploads are refused without a limit, so the picture stays failed. The note is taken in by
    // the service, but the first answer is lost.
    switches({ IMGS_UPLOADS: { refuse: 'Busy' }, ARTICLETRAVELS_WORD_ADD: { drop: 'after', times: 1 } })
    await addPhotos('Add photos', 'one.png')
    await shown(communityPages.writePost).getByRole('button', { name: 'Try again' }).waitFor()
    await button('Post').click()
    await page.getByText('One file couldn’t be sent').waitFor()
    expect(asked('ARTICLETRAVELS_WORD_ADD')).toEqual([])
    await button('Continue without').click()
    await closed(communityPages.writePost)
    // Since only one answer is dropped, a second request would succeed and close the page too.
    // Only the count shows that the note was not sent twice.
    expect(asked('ARTICLETRAVELS_WORD_ADD')).toHaveLength(1)
  },
)

story(
  'a member can create a group, and another can join it and post there',
  { member: 'Lin', at: communityPages.community },
  async () => {
    await pane('Groups').click()
    await button('Create').click()
    await addPhotos('Group picture', 'sign.png')
    await page.getByText('Uploaded').waitFor()
    await field('Group name').fill('Rain players')
    await field('About the group').fill('Bring a towel')
    await field('Applicant').fill('Lin')
    await field('Applicant’s phone number').fill('12800000001')
    await button('Choose a region').click()
    await shown(communityPages.groupArea).locator('.provinces button').first().click()
    // `nth` counts from 0, so this takes the second button of the dialog.
    await page.getByRole('dialog').getByRole('button').nth(1).click()
    await button('Category').click()
    await page.getByRole('radio', { name: 'Golf' }).click()
    await button('Confirm').click()
    // The form stays open with all that was entered, so only the phone number has to be corrected
    // before confirming again.
    await page.getByText('Please enter a valid phone number').waitFor()
    await field('Applicant’s phone number').fill('13800000001')
    await button('Confirm').click()
    await closed(communityPages.createGroup)
    acceptGroups()
    await pane('Groups').click()
    // The new group has to be listed under its category and also among the groups of the member
    // who created it.
    for (const category of ['Golf', 'My groups']) {
      await tab().getByRole('tab', { name: category, exact: true }).click()
      await tab()
        .getByRole('button', { name: /^Rain players/ })
        .waitFor()
    }

    const swap = await anotherPhone({ member: 'Chen', at: communityPages.searchGroups })
    await field('Search for a group’s name').fill('rain')
    // The one member is Lin, who counts from the moment the group is created. After Chen joins,
    // the same entry must read 2 members.
    await button(/^Rain players.*1 member/).click()
    await button('Join').click()
    await home().getByText('My level').waitFor()
    await write('Travel note')
    await words().fill('Four of us, at eight, whatever falls.')
    await button('Post').click()
    await card('Four of us', home()).getByText('Awaiting review').waitFor()
    endReviews()
    await back()
    await button(/^Rain players.*2 members.*Joined/).waitFor()

    swap()
    // The loop above ended on "My groups", which is still selected on Lin's phone.
    await tab()
      .getByRole('button', { name: /^Rain players/ })
      .click()
    await card('Four of us', home()).waitFor()
    await button('Joined').click()
    await button('Leave').click()
    await page.getByText('You lead this group, so you cannot leave it.').waitFor()
  },
)

// Starts without a member. The list is first seen empty and must fill after signing in, without
// being opened again by the story.
story('signing in loads the groups of the member', { at: communityPages.myGroups }, async () => {
  const mine = shown(communityPages.myGroups)
  await mine.getByText('Nothing here yet').waitFor()
  await open(signInPages.phoneSignIn)
  await logIn()
  await mine.getByText('Groups I lead').waitFor()
})
