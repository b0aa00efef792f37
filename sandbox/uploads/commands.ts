import type { UploadCommands } from '@/service/upload'
import { isMember, refuse, refuseGuest, type Answers } from '../commands'
import { issuePolicy } from './policy'
import { thumbnailOf } from './thumbnails'

export const uploads: Answers<UploadCommands> = {
  // `read-request.ts` has already replaced the file by its URL.
  IMGS_UPLOADS: ({ upload_img }) =>
    upload_img
      ? { succeed: 1, data: { img: upload_img, img_thumb: thumbnailOf(upload_img) } }
      : refuse('There is no file in this form.'),
  GET_OSS_CONFIG: (_, caller) =>
    isMember(caller) ? { succeed: 1, data: issuePolicy(`http://${caller.header.host}`) } : refuseGuest(),
}
