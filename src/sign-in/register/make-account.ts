import { succeeded } from '@/service/requests'
import { askSignIn } from '../service'
import { withPassword } from '../use-sign-in'

/** An account whose answer was lost is there all the same: then its password opens it. `pwd` is the password encrypted. */
export const makeAccount = async (account: string, password: string, pwd: string) => {
  const made = await askSignIn('EMAIL_REGISTER', { account, pwd })
  if (succeeded(made)) return made
  const opened = await withPassword(account, password)
  return succeeded(opened) ? opened : made
}
