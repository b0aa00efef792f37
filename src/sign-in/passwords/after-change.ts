import { showToast } from '@/phone/notices'
import { endSession, token } from '@/service/session'

/** Long enough to read what the service says. */
const timeToRead = 1500

/** With its password a member's session has ended, on this phone too. Guests keep what is theirs. */
export const signInAnew = (said: string | undefined, goOn: () => void) => {
  if (said) showToast(said)
  if (token.get()) endSession()
  setTimeout(goOn, timeToRead)
}
