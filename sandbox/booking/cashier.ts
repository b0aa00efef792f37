/*
 * Plays the bank's side of a payment: charge opens a page here and hands out its path, a GET shows
 * the sum, and a POST completes the payment. The sums are kept in memory by payment id, so open
 * pages are gone after a restart.
 */
import { Hono } from 'hono'
import { completePayment, openPayment } from './payments'

/** The web pages of banks and payment providers. */

const dues = new Map<string, string>()

/** Returns the address of a page that charges the amount. */
export const openCashier = (due: string, take: () => boolean) => {
  // The page shares its id with the payment, so the path alone is enough to complete it.
  const id = openPayment(take)
  dues.set(id, due)
  return `/sandbox/cashier/${id}`
}

const page = (title: string, body: string) => `<!doctype html>
<meta charset="utf-8"><meta name="viewport" content="width=device-width, initial-scale=1">
<title>${title}</title>
<style>
body { display: grid; gap: 24px; max-width: 420px; margin: 48px auto; padding: 0 24px; font: 17px/1.5 system-ui, sans-serif; color: #14212e; text-align: center }
h1 { margin: 0; font-size: 20px } b { font-size: 32px } p { margin: 0 }
button { width: 100%; min-height: 52px; border: 0; border-radius: 14px; background: #006fc6; color: #fff; font: inherit; font-weight: 600 }
</style>
<h1>${title}</h1>${body}`

export const cashier = new Hono()

cashier.get('/sandbox/cashier/:id', context => {
  const due = dues.get(context.req.param('id'))
  if (!due) return context.html(page('Sandbox Bank', '<p>There is nothing to pay here any more.</p>'), 404)
  // The form has no action, so the browser posts to this same path. Showing the page leaves the
  // sum in place, so it can be reloaded.
  return context.html(
    page(
      'Sandbox Bank',
      `<b>${due}</b><p>Nobody is charged. Go back to leave it unpaid.</p><form method="post"><button>Pay</button></form>`,
    ),
  )
})

cashier.post('/sandbox/cashier/:id', context => {
  const id = context.req.param('id')
  // Removed before the outcome is known, so the page gives 404 afterwards even if the payment
  // failed.
  dues.delete(id)
  return completePayment(id)
    ? context.html(page('Paid', '<p>Thank you. You can go back to the app.</p>'))
    : context.html(page('Not paid', '<p>This order is no longer open.</p>'), 409)
})
