import { stored } from '@/phone/storage'
import { upload } from '@/phone/upload'
import { $apiurl } from './endpoints'
import { $classHeader, createAsk, succeeded, type Answer } from './requests'

/** What the booking service lets a member put into the object store, and where. */
export interface UploadPolicy {
  host: string
  dir: string
  policy: string
  accessid: string
  signature: string
  callback: string
  callbackUrl: string
}

export interface UploadCommands {
  /** Goes as a form with the file in it. */
  IMGS_UPLOADS: { sends: { upload_img: string }; answers: Answer<{ img: string; img_thumb?: string }> }
  GET_OSS_CONFIG: { sends: Record<never, never>; answers: Answer<UploadPolicy> }
}

/** Pages that upload renew it when they load, and read it before each batch. */
export const uploadPolicy = stored<UploadPolicy>('ossInfo', 'personal', { host: '', dir: '' })

const ask = createAsk<UploadCommands>({ IMGS_UPLOADS: { data: {} }, GET_OSS_CONFIG: { data: {} } })

export const renewUploadPolicy = async () => {
  const answer = await ask('GET_OSS_CONFIG', {}, { header: $classHeader() })
  if (succeeded(answer)) uploadPolicy.set(answer.data)
}

export interface Uploaded {
  url: string
  /** What the booking service says of the file; later requests name it by its `ResourceId`. */
  data: { ResourceId: string | number }
}

/** Two files must never share a key, or the later one takes the place of the earlier. */
const randomDigits = () => Array.from(crypto.getRandomValues(new Uint8Array(16)), byte => byte % 10).join('')

/** The store has answered, and not taken the file. */
export class UploadRefused extends Error {}

const send = async (file: File, policy: UploadPolicy | '', kind: string): Promise<Uploaded> => {
  if (!policy) throw new Error('There is no upload policy yet.')
  const key = policy.dir + Date.now() + randomDigits() + (kind === 'image' ? '.png' : '.mp4')
  const answer = await upload({
    url: policy.host + '/',
    fields: {
      key,
      name: key,
      policy: policy.policy,
      OSSAccessKeyId: policy.accessid,
      signature: policy.signature,
      success_action_status: '200',
      callback: policy.callback,
      callbackUrl: policy.callbackUrl,
    },
    file,
  })
  if (answer.statusCode !== 200 || typeof answer.data !== 'object')
    throw new UploadRefused('The upload failed: ' + JSON.stringify(answer))
  return { url: `${policy.host}/${key}`, data: answer.data as Uploaded['data'] }
}

/** Puts a picture or a video into the object store. A callback that is given takes the outcome in place of the result. */
export const $uploadImage = (
  file: File,
  policy: UploadPolicy | '',
  kind = 'image',
  done?: (uploaded: Uploaded) => void,
  failed?: (reason: unknown) => void,
) =>
  new Promise<Uploaded>((resolve, reject) => {
    send(file, policy, kind).then(done ?? resolve, failed ?? reject)
  })

/** The same with the stored policy, which holds for a while only: what fails with an old one goes again with a new one. */
export const uploadToStore = async (file: File, kind = 'image'): Promise<Uploaded> => {
  const kept = uploadPolicy.get()
  if (!kept) await renewUploadPolicy()
  try {
    return await $uploadImage(file, uploadPolicy.get(), kind)
  } catch (fault) {
    uploadPolicy.remove()
    if (kept && fault instanceof UploadRefused) return uploadToStore(file, kind)
    throw fault
  }
}

/** Gives a picture or a video to the booking service itself, and gets the address that shows it; of a picture also a small one. */
export const uploadToService = async (file: File) => {
  const { data } = await upload({
    url: $apiurl.IMGS_UPLOADS,
    fields: { article_travels: 'article_travels', language: '1' },
    file,
    part: 'upload_img',
    timeout: 20_000,
  })
  const answer = data as Answer<{ img?: string; img_thumb?: string }> | undefined
  const { img, img_thumb } = (answer && succeeded(answer) && answer.data) || {}
  if (!img) throw new Error('The upload was refused')
  return { img, img_thumb: img_thumb || img }
}
export const uploadMedia = async (file: File) => (await uploadToService(file)).img
