import { computed, reactive, ref, watch } from 'vue'
import { uploadToService } from '@/service/upload'
import { useAttachments } from '@/ui/media/attachments'
import type { WritingKind, PostContent } from './kinds'

/** A post that is being written. Begins with the draft. */
export const useWriting = ({ titled, takes, draft }: WritingKind) => {
  const kept = draft?.get() || undefined
  const title = ref((titled && kept?.tabTitle) || '')
  const text = ref(kept?.travel_content ?? '')

  /** Thumbnails, by the address of the full picture. */
  const thumbnailOf = new Map(kept?.imgList.map((address, index) => [address, kept.media_list[index] || address]))
  const attachments = useAttachments(async file => {
    const { img, img_thumb } = await uploadToService(file)
    thumbnailOf.set(img, img_thumb)
    return img
  })
  attachments.restore('image', kept?.imgList ?? [])
  if (takes.includes('video')) attachments.restore('video', kept?.tmpVideos ?? [])

  const content = (): PostContent => {
    const pictures = attachments.idsOf('image').map(String)
    return {
      title: title.value,
      text: text.value.trim(),
      pictures,
      thumbnails: pictures.map(address => thumbnailOf.get(address) ?? address),
      videos: attachments.idsOf('video').map(String),
    }
  }

  const added = () => [...attachments.photos, ...attachments.videos]
  const isEmpty = computed(() => !title.value && !text.value.trim() && !added().length)
  /** Includes attachments that aren't uploaded, which a draft can't contain. */
  const state = (media = added().map(({ id, url }) => id ?? url)) =>
    JSON.stringify([title.value, text.value.trim(), ...media])
  const saved = ref(state())
  const changed = computed(() => !!draft && state() !== saved.value)

  /** Leaves out attachments that are still uploading. */
  const store = () => {
    const { text: travel_content, pictures, thumbnails, videos } = content()
    draft?.set({
      travel_content,
      imgList: pictures,
      media_list: thumbnails,
      ...(titled && { tabTitle: title.value }),
      ...(takes.includes('video') && { tmpVideos: videos }),
    })
  }
  const save = async () => {
    await attachments.settled()
    store()
    saved.value = state(attachments.ids())
  }

  /** A post needs text. Only a restored draft with pictures doesn't, until text is typed. */
  const isPost = ref(!!(text.value.trim() || kept?.imgList.length))
  watch(text, typed => (isPost.value = !!typed.trim()))
  const ready = computed(() => isPost.value && !attachments.uploading)

  return reactive({ title, text, attachments, isEmpty, changed, ready, content, store, save })
}
