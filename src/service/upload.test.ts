import { expect, it, vi } from 'vitest'
import type { Upload } from '@/phone/upload'
import { service } from '../../sandbox/service'
import { reachSandbox } from '../../sandbox/for-tests'
import { issuePolicy } from '../../sandbox/uploads/policy'
import { $uploadImage, uploadPolicy, uploadToStore, type UploadPolicy } from './upload'

/** Sends the form to the sandbox's object store. */
vi.mock('@/phone/upload', () => ({
  upload: async ({ url, fields, file }: Upload) => {
    const form = new FormData()
    Object.entries(fields).forEach(([name, value]) => form.append(name, value))
    form.append('file', file)
    const answer = await service.request(url, { method: 'POST', body: form })
    return { statusCode: answer.status, data: answer.ok ? await answer.json() : await answer.text() }
  },
}))

const policy = issuePolicy('http://sandbox')
const file = new File(['four holes'], 'course.jpg', { type: 'image/jpeg' })

it('uploads every file under a unique key', async () => {
  vi.spyOn(Date, 'now').mockReturnValue(Date.now())
  const sent = await Promise.all(
    Array.from({ length: 200 }, (_, position) => $uploadImage(file, policy, position ? 'image' : 'video')),
  )
  vi.restoreAllMocks()
  expect(new Set(sent.map(({ url }) => url)).size).toBe(200)
  expect(new Set(sent.map(({ data }) => data.ResourceId)).size).toBe(200)
  expect(sent[0]!.url).toMatch(/^http:\/\/sandbox\/sandbox\/store\/uploads\/\d+\.mp4$/)
  expect(sent[1]!.url).toMatch(/\d\.png$/)
  expect(await (await service.request(sent[1]!.url)).text()).toBe('four holes')
})

it.each<[string, UploadPolicy | '', string]>([
  ['a forged signature', { ...policy, signature: 'forged' }, 'SignatureDoesNotMatch'],
  ['another folder than the policy allows', { ...policy, dir: 'avatars/' }, 'AccessDenied'],
  ['no policy yet', '', 'no upload policy'],
])('fails with %s, and passes the error to the callback if there is one', async (_, wrong, reason) => {
  await expect($uploadImage(file, wrong)).rejects.toThrow(reason)
  const told = await new Promise(resolve => {
    void $uploadImage(file, wrong, 'image', undefined, resolve)
  })
  expect(String(told)).toContain(reason)
})

it('renews an expired upload policy and retries', async () => {
  reachSandbox()
  uploadPolicy.set({ ...policy, signature: 'of yesterday' })
  expect((await uploadToStore(file)).data.ResourceId).toBeTruthy()
})
