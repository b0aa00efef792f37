import { stored } from '@/phone/storage'
import { upload } from '@/phone/upload'
import { $apiurl } from './endpoints'
import { createAsk, succeeded, type Answer } from './requests'

/** The booking service's permission to upload files to the object store. */
export interface UploadPolicy {
  host: string
  dir: string
  policy?: string
  accessid?: string
  signature?: string
  callback?: string
  callbackUrl?: string
}

export interface UploadCommands {
  /** Sent as a multipart form with the file. */
  IMGS_UPLOADS: { sends: { upload_img: string }; answers: Answer<{ img: string; img_thumb?: string }> }
  GET_OSS_CONFIG: { sends: Record<never, never>; answers: Answer<UploadPolicy> }
}

/** Upload pages renew it when they open. */
export const uploadPolicy = stored<UploadPolicy>('ossInfo', 'personal', { host: '', dir: '' })

const ask = createAsk<UploadCommands>({ IMGS_UPLOADS: { data: {} }, GET_OSS_CONFIG: { data: {} } })

export const renewUploadPolicy = async () => {
  const answer = await ask('GET_OSS_CONFIG', {})
  if (succeeded(answer)) uploadPolicy.set(answer.data)
}

export interface Uploaded {
  url: string
  /** The booking service's record of the file. Later requests refer to it by `ResourceId`. */
  data: { ResourceId: string | number }
}

/** Keeps keys unique: a file with the same key would overwrite the other. */
const randomDigits = () => Array.from(crypto.getRandomValues(new Uint8Array(16)), byte => byte % 10).join('')

/** The object store answered, but rejected the file. */
export class UploadRefused extends Error {}

const send = async (file: File, policy: UploadPolicy | '', kind: string): Promise<Uploaded> => {
  if (!policy) throw new Error('There is no upload policy yet.')
  const key = policy.dir + Date.now() + randomDigits() + (kind === 'image' ? '.png' : '.mp4')
  const answer = await upload({
    url: policy.host + '/',
    fields: {
      key,
      name: key,
      policy: policy.policy ?? '',
      OSSAccessKeyId: policy.accessid ?? '',
      signature: policy.signature ?? '',
      success_action_status: '200',
      callback: policy.callback ?? '',
      callbackUrl: policy.callbackUrl ?? '',
    },
    file,
  })
  if (answer.statusCode !== 200 || typeof answer.data !== 'object')
    throw new UploadRefused('The upload failed: ' + JSON.stringify(answer))
  return { url: `${policy.host}/${key}`, data: answer.data as Uploaded['data'] }
}

/** Uploads a picture or a video to the object store. With callbacks, these get the outcome and the promise stays pending. */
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

/** Uploads with the stored policy. If the store rejects the file, renews the policy and retries, as it may have expired. */
export const uploadToStore = async (file: File, kind = 'image'): Promise<Uploaded> => {
  const hadPolicy = !!uploadPolicy.get()
  if (!hadPolicy) await renewUploadPolicy()
  try {
    return await $uploadImage(file, uploadPolicy.get(), kind)
  } catch (fault) {
    uploadPolicy.remove()
    if (hadPolicy && fault instanceof UploadRefused) return uploadToStore(file, kind)
    throw fault
  }
}

/** Uploads a picture or a video to the booking service itself. Returns its address and that of its thumbnail. */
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
