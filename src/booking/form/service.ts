import { asks, type Answer } from '@/service/requests'

export interface FormCommands {
  /** What somebody agrees to who books; the code says which agreement. */
  GET_USER_AGREEMENT: { sends: { code: string }; answers: Answer<string> }
}

export const askForm = asks<FormCommands>()
