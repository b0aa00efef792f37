import { noAnswer, succeeded, type Outcome } from './requests'
import { showAnswerFault } from './sign-in'

/** The answer, if the service grants the request. Otherwise says why not; `fallback` stands in for a missing reason. */
export const successOrShowFault = async <Body extends Outcome>(asked: Promise<Body | undefined>, fallback?: string) => {
  const answer = await asked.catch(noAnswer)
  if (answer && succeeded(answer)) return answer
  void showAnswerFault(answer, fallback)
}
