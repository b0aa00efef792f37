/*
 * Covers what members do with their own data: the profile, friends, feedback, updates of the app
 * and deleting the account. The stories make the service refuse a request or lose its answer, then
 * repeat the step to show that nothing entered was lost. Results are read from the last requests
 * and from the phone's storage; one story also calls the service directly, to see that a deleted
 * account is refused there and not only forgotten on the phone.
 */
import { expect } from 'vitest'
import { reachSandbox } from '../sandbox/for-tests'
import { homePages } from '../src/home/pages'
import { memberPages } from '../src/member/pages'
import { askMemberFinance } from '../src/service/finance'
import { succeeded } from '../src/service/requests'
import { asked, at, atService, button, field, page, shown, story, stored, switches } from './phone'

story(
  'changes to the profile are kept when saving fails, and can be saved again',
  { member: 'Lin', at: memberPages.profile },
  async () => {
    await button(/^Name/).click()
    // Two spaces count as blank, so the name is refused and the field stays open for another try.
    await field('Please enter your name').fill('  ')
    await button('Done').click()
    await page.getByText('can’t be blank').waitFor()
    await field('Please enter your name').fill('Lin Xiao')
    await button('Done').click()
    await at(memberPages.profile)
    await button('Golf').click()
    await button(/^Golf experience/).click()
    await page.getByRole('radio', { name: '4~8' }).click()
    await at(memberPages.profile)
    await button(/^Nickname/).click()
    await button('Random').click()
    // The random nickname does not arrive at once. Waiting for its ending, a space and three
    // digits, keeps it from replacing the nickname typed next.
    await expect.poll(() => field('Nickname').inputValue()).toMatch(/ \d{3}$/)
    await field('Nickname').fill('Links Walker')
    await page.getByRole('dialog').getByRole('button', { name: 'Confirm' }).click()
    await button('Profile photo').click()
    await page.getByRole('dialog').getByRole('button', { name: 'Profile photo' }).nth(1).click()
    await page.getByRole('dialog').getByRole('button', { name: 'Confirm' }).click()
    // Only the first save is refused. The second sends the same changes without any of them being
    // entered again.
    switches({ SUBMIT_USER_INFO: { refuse: 'Not now', times: 1 } })
    await button('Save').click()
    await page.getByText('Not now').waitFor()
    await button('Save').click()
    await at(homePages.home)
    // The last request counts, as the refused one is listed too. The choice shown as 4~8 is sent
    // as 4-8.
    expect(asked('SUBMIT_USER_INFO').at(-1)).toMatchObject({
      real_name: 'Lin Xiao',
      golf_age: '4-8',
      sex: '2',
      nick_name: 'Links Walker',
      avatar: expect.stringContaining('portrait-12'),
    })
  },
)

story('a friend can be added, edited and removed', { member: 'Lin', at: memberPages.friends }, async () => {
  await button('Add friend').click()
  // Typed with a comma, but listed and looked up below as "Noa Levi".
  await field('Name').fill('Noa, Levi')
  await button('Save').click()
  await shown(memberPages.friends).getByText('Noa Levi').click()
  await at(memberPages.editFriend)
  await field('Email').fill('noa@example.com')
  await button('Save').click()
  // Opened again from the list, so that the email checked next is the saved one and not what was
  // left in the field.
  await shown(memberPages.friends).getByText('Noa Levi').click()
  expect(await field('Email').inputValue()).toBe('noa@example.com')
  await button('Remove friend').click()
  await page.getByRole('dialog').getByRole('button', { name: 'Confirm' }).click()
  await at(memberPages.friends)
  await shown(memberPages.friends).getByText('Noa Levi').waitFor({ state: 'detached' })
})

story('feedback is sent with its pictures', { member: 'Lin', at: memberPages.feedback }, async () => {
  // Sets the picture the album will hand over when "Add photos" is pressed later.
  await page.evaluate(() => window.phone.album('/sandbox/pictures/golf-sea-4.svg'))
  await button('Submit').click()
  await page.getByText('Please describe the problem').first().waitFor()
  const description = page.getByRole('textbox', { name: 'Description' })
  expect(await description.getAttribute('maxlength')).toBe('400')
  await description.fill('The map stays grey')
  await field('Contact person').fill('Lin')
  await field(/Phone number or email/).fill('lin@example.com')
  await button('Add photos').click()
  await button('Submit').click()
  // The click does not wait for the request, so its arrival is polled for before the first entry
  // is read.
  await expect.poll(() => asked('FEEDBACK').length).toBe(1)
  expect(asked('FEEDBACK')[0]).toMatchObject({
    system_tpye: '2',
    image_list: [expect.stringContaining('/sandbox/store/')],
  })
})

story(
  'an update can be installed from the about page',
  { at: memberPages.about, switches: { GET_VERSION_ANDROID: { drop: true } } },
  async () => {
    await button(/^Update the app/).click()
    await page.getByText('Poor network connection').waitFor()
    // Empty settings end the dropping of answers that was set when the story started.
    switches({ GET_VERSION_ANDROID: {} })
    await button(/^Update the app/).click()
    await button('Install now').click()
    await page.getByText('Installed. Restarting').waitFor()
  },
)

story('an update that was not installed says so, and can be tried again', { at: memberPages.about }, async () => {
  const apk = '**/*.apk'
  // The route added last is tried first, and each works once. So the first download gets version
  // 6.0.0, which is not newer, the second is aborted, and the third goes through; the loop expects
  // the reasons in that order.
  await page.route(apk, route => route.abort(), { times: 1 })
  await page.route(apk, route => route.fulfill({ json: { version: '6.0.0' } }), { times: 1 })
  await button(/^Update the app/).click()
  for (const reason of ['not a newer version', 'Poor network']) {
    await button('Install now').click()
    await page.getByText(reason).waitFor()
    await button('Got it').click()
  }
  await button('Install now').click()
  await page.getByText('Installed. Restarting').waitFor()
})

story('an account with open bookings cannot be deleted', { member: 'Lin', at: memberPages.closeAccount }, async () => {
  // The box is ticked from the start, so this click clears it and the request only brings an
  // alert. Ticking it again has to remove the alert.
  await page.getByRole('checkbox').click()
  await button('Request deletion').click()
  await page.getByRole('alert').waitFor()
  await page.getByRole('checkbox').click()
  await page.getByRole('alert').waitFor({ state: 'detached' })
  await button('Request deletion').click()
  await button('Delete account').click()
  await page.getByText('still open bookings').waitFor()
  expect(await stored('userInfo')).toBeTruthy()
})

story(
  'deleting an account removes its data but keeps the settings, and its session no longer works',
  { member: 'Emma', at: memberPages.closeAccount },
  async () => {
    await button('Request deletion').click()
    await button('Cancel').click()
    // Cancelling in the dialog must not have sent anything.
    expect(asked('LOGOFF')).toEqual([])
    await button('Request deletion').click()
    await button('Delete account').click()
    await at(homePages.home)
    expect(await stored('userInfo')).toBeFalsy()
    expect(await stored('systemInfo')).toMatchObject({ currency: 'CNY' })
    // The phone has already dropped its data, so the old session is used directly here, to show
    // that the service itself no longer accepts it.
    const answer = await atService(() => {
      reachSandbox('member-3')
      return askMemberFinance('0')
    })
    expect(succeeded(answer)).toBe(false)
  },
)

story(
  'an account that was deleted without an answer is recognized at the next try',
  { member: 'Emma', at: memberPages.closeAccount, switches: { LOGOFF: { drop: 'after', times: 1 } } },
  async () => {
    // This request deletes the account, but the answer is lost and the phone reports a poor
    // network. The second try meets an account that is already gone and must end like a success.
    await button('Request deletion').click()
    await button('Delete account').click()
    await page.getByText('Poor network').waitFor()
    await button('Request deletion').click()
    await button('Delete account').click()
    await at(homePages.home)
    expect(await stored('userInfo')).toBeFalsy()
  },
)
