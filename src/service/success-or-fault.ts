import { noAnswer, succeeded, type Outcome } from './requests'
import { showAnswerFault } from './sign-in'

/** Returns the answer if the request succeeded. Otherwise shows the reason, or `fallback` if there is none. */
export const successOrShowFault = async <Body extends Outcome>(asked: Promise<Body | undefined>, fallback?: string) => {
  const answer = await asked.catch(noAnswer)
  if (answer && succeeded(answer)) return answer
  void showAnswerFault(answer, fallback)
}
