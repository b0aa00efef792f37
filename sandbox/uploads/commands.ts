import type { UploadCommands } from '@/service/upload'
import { isMember, refuseGuest, type Answers } from '../commands'
import { issuePolicy } from './policy'

export const uploads: Answers<UploadCommands> = {
  GET_OSS_CONFIG: (_, caller) =>
    isMember(caller) ? { succeed: 1, data: issuePolicy(`http://${caller.header.host}`) } : refuseGuest(),
}
