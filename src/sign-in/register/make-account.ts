import { succeeded } from '@/service/requests'
import { askSignIn } from '../service'
import { signInWithPassword } from '../use-sign-in'

/** If an earlier response was lost, the account exists already: sign in to it. `pwd` is the encrypted password. */
export const makeAccount = async (account: string, password: string, pwd: string) => {
  const made = await askSignIn('EMAIL_REGISTER', { account, pwd })
  if (succeeded(made)) return made
  const opened = await signInWithPassword(account, password)
  return succeeded(opened) ? opened : made
}
