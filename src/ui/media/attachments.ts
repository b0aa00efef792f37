import { computed, reactive, type Ref, ref } from 'vue'
import { $t } from '@/locales'
import { pickPictures, pickVideo, type Picked } from '@/phone/camera'
import { askModal, clearFault, showFault } from '@/phone/notices'
import { renewUploadPolicy, uploadToStore } from '@/service/upload'

/** A photo or video to upload. `id` is its identifier in the object store. */
export interface Attachment extends Partial<Picked> {
  url: string
  kind: 'image' | 'video'
  state: 'queued' | 'sending' | 'failed' | 'there'
  id?: string | number
}

const mostPhotos = 9

/** Uploads a file. Resolves to its identifier. */
type SendFile = (file: File, kind: Attachment['kind']) => Promise<string | number>

const toObjectStore: SendFile = async (file, kind) => {
  const { ResourceId } = (await uploadToStore(file, kind)).data
  if (!ResourceId) throw new Error('The service has given the file no identifier')
  return ResourceId
}
const sources = () => ({ album: $t('SelectFromTheAlbum'), camera: $t('TakingPictures') })

/** The photos and video that a member adds to a text. Each is uploaded as soon as it is chosen, one after the other. */
export const useAttachments = (sendFile = toObjectStore) => {
  const all = ref([]) as Ref<Attachment[]>
  const photos = computed(() => all.value.filter(({ kind }) => kind === 'image'))
  const videos = computed(() => all.value.filter(({ kind }) => kind === 'video'))
  const uploading = computed(() => all.value.some(({ state }) => state === 'queued' || state === 'sending'))
  if (sendFile === toObjectStore) void renewUploadPolicy().catch(() => {})

  const send = async (attachment: Attachment) => {
    attachment.state = 'sending'
    try {
      attachment.id = await sendFile(attachment.file!, attachment.kind)
      attachment.state = 'there'
    } catch {
      attachment.state = 'failed'
      if (attachment.kind === 'video') showFault($t('tooFrequent'))
    }
  }

  const sendQueued = async () => {
    const failed: Attachment[] = []
    for (let next; (next = all.value.find(({ state }) => state === 'queued'));) {
      await send(next)
      if (next.state === 'failed') failed.push(next)
    }
    if (failed.some(({ kind }) => kind === 'image')) showFault($t('uploadsFailed', failed.length))
  }
  let running: Promise<void> | undefined
  const sendAll = () => (running ??= sendQueued().finally(() => (running = undefined)))
  /** Resolves once all uploads have ended. */
  const settled = async () => running

  const add = (kind: Attachment['kind'], picked: Picked[]) => {
    all.value.push(...picked.map(file => reactive<Attachment>({ ...file, kind, state: 'queued' })))
    void sendAll()
  }
  const addPhotos = async () => {
    const room = mostPhotos - photos.value.length
    const picked = await pickPictures(room + 1, sources())
    if (picked.length > room) showFault($t('maximumNumberOfUploadImages'))
    else add('image', picked)
  }
  const addVideo = async () => {
    const picked = await pickVideo(sources())
    if (picked && !videos.value.length) add('video', [picked])
  }

  /** Adds files that were uploaded earlier, by their URLs. */
  const restore = (kind: Attachment['kind'], addresses: string[]) =>
    all.value.push(...addresses.map((url): Attachment => ({ url, id: url, kind, state: 'there' })))

  const sendAgain = (attachment: Attachment) => {
    attachment.state = 'queued'
    void sendAll()
  }
  const remove = async (attachment: Attachment) => {
    const content = $t(attachment.kind === 'image' ? 'whetherToDeleteTheImage' : 'isDeleteCurrentVideo')
    if (await askModal({ title: $t('tips'), content })) all.value = all.value.filter(other => other !== attachment)
  }

  /** Asks what to do with failed uploads before the form is sent. True if it can be sent now. */
  const confirmed = async () => {
    const failed = all.value.filter(({ state }) => state === 'failed')
    if (!failed.length) return true
    clearFault()
    const content = $t('uploadsFailed', failed.length)
    const skipsFailed = await askModal({ content, confirmText: $t('continueWithout'), cancelText: $t('retry') })
    if (skipsFailed) all.value = all.value.filter(({ state }) => state !== 'failed')
    else failed.forEach(sendAgain)
    return skipsFailed
  }

  /** Without failed uploads. */
  const idsOf = (kind: Attachment['kind']) => (kind === 'image' ? photos : videos).value.flatMap(({ id }) => id ?? [])
  /** In the order that requests need. */
  const ids = () => [...idsOf('image'), ...idsOf('video')]
  return reactive({
    photos,
    videos,
    uploading,
    mostPhotos,
    addPhotos,
    addVideo,
    restore,
    settled,
    sendAgain,
    remove,
    confirmed,
    ids,
    idsOf,
  })
}

export type Attachments = ReturnType<typeof useAttachments>
