import { noAnswer, succeeded, type Outcome } from './requests'
import { tellFault } from './sign-in'

/** The answer, where the service says yes. Otherwise the person is told why not. */
export const granted = async <Body extends Outcome>(asked: Promise<Body>) => {
  const answer = await asked.catch(noAnswer)
  if (answer && succeeded(answer)) return answer
  void tellFault(answer)
}
