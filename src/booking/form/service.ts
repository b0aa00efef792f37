import { createAsk, type Answer } from '@/service/requests'

export interface FormCommands {
  /** The terms of a booking. The code says which ones. */
  GET_USER_AGREEMENT: { sends: { code: string }; answers: Answer<string> }
}

export const askForm = createAsk<FormCommands>()
