/*
 * These stories cover a company's invoice request and the list of saved recipients. The first goes
 * from choosing orders through the form to the finished request, and meets missing input, a
 * refusal and a lost answer on the way, without filling in the form again. The second adds two
 * recipients and deletes one from the list and the other from its own form.
 */
import { expect } from 'vitest'
import { invoicesPages } from '../src/invoices/pages'
import { asked, at, back, button, field, page, shown, story, switches } from './phone'

story(
  'a company can request one invoice for part of the amount of three orders',
  { member: 'Lin', at: invoicesPages.invoices },
  async () => {
    await button('Invoice').click()
    const orders = shown(invoicesPages.invoiceOrders).locator('.order')
    // Confirming without an order shows an alert, which has to be gone once orders are chosen.
    await button('Confirm').click()
    await page.getByRole('alert').waitFor()
    for (const place of [0, 1, 2]) await orders.nth(place).click()
    expect(await page.getByRole('alert').count()).toBe(0)
    await button('Confirm').click()
    await at(invoicesPages.invoiceForm)
    // The empty form is stopped by its own check, before the dialog that sends the request.
    await button('Submit').click()
    await page.getByText('Enter the taxpayer ID').waitFor()
    // Typed key by key, as a person would, so that the form can suggest recipients. The taxpayer
    // ID is never typed in this story: it comes with the chosen recipient and is found again on
    // the detail page.
    await field('Recipient’s name').pressSequentially('Harbour')
    await button(/Harbour Light/).click()
    await button(/^Invoice content/).click()
    await button('Travel services').click()
    await button(/^Invoice amount/).click()
    await field('Enter the invoice amount').fill('100.5')
    await page.getByRole('dialog').getByRole('button', { name: 'Confirm' }).click()
    await field('Email').fill('lin@harbour.example')
    await button('Submit').click()
    // The request leaves when the dialog is confirmed, not on "Submit", so there is still time to
    // set the refusal here.
    switches({ INVOICE_ADD: { refuse: 'Too many requests', times: 1 } })
    await page.getByRole('dialog').getByRole('button', { name: 'Confirm' }).click()
    await page.getByText('Too many requests').waitFor()
    // The app finds the request at the service after its answer is lost.
    switches({ INVOICE_ADD: { drop: 'after', times: 1 } })
    await button('Submit').click()
    await page.getByRole('dialog').getByRole('button', { name: 'Confirm' }).click()
    await at(invoicesPages.invoiceDetail)
    await shown(invoicesPages.invoiceDetail).getByText('91440300MA5HARB017').waitFor()
    // One request was refused and one lost its answer. A third would mean that the app had sent
    // the invoice again instead of finding the one that the service already had.
    expect(asked('INVOICE_ADD').length).toBe(2)
    expect(asked('INVOICE_ADD').at(-1)).toMatchObject({ order_amount: '100.5', custom_amount: '2', invoice_rise: '1' })
    await back()
    await back()
    await shown(invoicesPages.invoices).getByText('100.5').waitFor()
  },
)

story(
  'invoice recipients can be added, opened and deleted',
  { member: 'Lin', at: invoicesPages.invoiceTitles },
  async () => {
    await button('Add recipient').click()
    // Ampersands and equals signs separate fields in an encoded form, so a name with both shows
    // that it is escaped on the way out and comes back whole.
    await field('Recipient’s name').fill('Sun & Sons = 1')
    await field('Taxpayer ID').fill('T-77')
    await button('Save').click()
    await shown(invoicesPages.invoiceTitles).getByText('Sun & Sons = 1').click()
    await at(invoicesPages.invoiceTitleForm)
    expect(await field('Recipient’s name').inputValue()).toBe('Sun & Sons = 1')
    await back()
    await button('Add recipient').click()
    await page.getByRole('radio', { name: 'Individual' }).click()
    await field('Recipient’s name').fill('Lin Yue')
    await button('Save').click()
    const titles = shown(invoicesPages.invoiceTitles)
    await titles.getByText('Lin Yue').waitFor()
    // The first button belongs to the company, as its disappearance below shows.
    await titles.getByRole('button', { name: 'Delete' }).first().click()
    await page.getByRole('dialog').getByRole('button', { name: 'Confirm' }).click()
    await titles.getByText('Sun & Sons = 1').waitFor({ state: 'detached' })
    await titles.getByText('Lin Yue').click()
    // Looked up within the form, because the list has buttons with the same name.
    await shown(invoicesPages.invoiceTitleForm).getByRole('button', { name: 'Delete', exact: true }).click()
    await page.getByRole('dialog').getByRole('button', { name: 'Confirm' }).click()
    await at(invoicesPages.invoiceTitles)
    await titles.getByText('Lin Yue').waitFor({ state: 'detached' })
  },
)
