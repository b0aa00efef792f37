import { button, field, page } from './phone'
import { en, type Texts } from './texts'

/** Ways of paying on a pay page. */

/** The PIN of the prepaid card. */
export const typePin = async (pin: string) => {
  for (const digit of pin) await page.getByRole('dialog').getByRole('button', { name: digit, exact: true }).click()
}

export const payFromBalance = async (texts: Texts = en) => {
  await page.getByRole('checkbox', { name: texts.AccountBalance }).click()
  await button(texts.ImmediatePayment).click()
}

export const payInApp = async (app = /^(WeChat|微信)/, texts: Texts = en) => {
  await page.getByRole('radio', { name: app }).click()
  await button(texts.ImmediatePayment).click()
  await page.getByRole('dialog').last().getByRole('button', { name: texts.ImmediatePayment }).click()
}

/** Some orders are then paid without a confirmation at the bank. */
export const enterForeignCard = async () => {
  await page.getByRole('radio', { name: 'International credit card' }).click()
  await field('Debit or credit card number').fill('4111111111111111')
  await field('Name on card').fill('Lin Yue')
  await field('Expiry date').fill('1249')
  await field('Security code').fill('737')
  await button('Pay now').click()
}

export const payByForeignCard = async () => {
  await enterForeignCard()
  await confirmAtBank()
}

/** Confirms the payment on the page of the bank that issued the card. */
export const confirmAtBank = async () => {
  await button('Got it').click()
  const bank = page.frameLocator('iframe')
  await bank.getByRole('button', { name: 'Pay' }).click()
  await bank.getByText('Thank you').waitFor()
  await button('Back').click()
}
