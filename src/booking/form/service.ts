import { createAsk, type Answer } from '@/service/requests'

export interface FormCommands {
  /** Booking terms by their code. */
  GET_USER_AGREEMENT: { sends: { code: string }; answers: Answer<string> }
}

export const askForm = createAsk<FormCommands>()
