import { computed, reactive, ref, watch } from 'vue'
import { uploadToService } from '@/service/upload'
import { useAttachments } from '@/ui/media/attachments'
import type { WritingKind, Written } from './kinds'

/** Something that a member writes, from the draft that they left to what is sent. */
export const useWriting = ({ titled, takes, draft }: WritingKind) => {
  const kept = draft?.get() || undefined
  const title = ref((titled && kept?.tabTitle) || '')
  const text = ref(kept?.travel_content ?? '')

  /** The small pictures, by the address of the large one. */
  const small = new Map(kept?.imgList.map((address, place) => [address, kept.media_list[place] || address]))
  const attachments = useAttachments(async file => {
    const { img, img_thumb } = await uploadToService(file)
    small.set(img, img_thumb)
    return img
  })
  attachments.restore('image', kept?.imgList ?? [])
  if (takes.includes('video')) attachments.restore('video', kept?.tmpVideos ?? [])

  const written = (): Written => {
    const pictures = attachments.idsOf('image').map(String)
    return {
      title: title.value,
      text: text.value.trim(),
      pictures,
      thumbnails: pictures.map(address => small.get(address) ?? address),
      videos: attachments.idsOf('video').map(String),
    }
  }

  const added = () => [...attachments.photos, ...attachments.videos]
  const isEmpty = computed(() => !title.value && !text.value.trim() && !added().length)
  /** With what has not arrived yet, or never will: no draft can keep that. */
  const state = (media = added().map(({ id, url }) => id ?? url)) =>
    JSON.stringify([title.value, text.value.trim(), ...media])
  const saved = ref(state())
  const changed = computed(() => !!draft && state() !== saved.value)

  const save = async () => {
    await attachments.settled()
    const { text: travel_content, pictures, thumbnails, videos } = written()
    draft?.set({
      travel_content,
      imgList: pictures,
      media_list: thumbnails,
      ...(titled && { tabTitle: title.value }),
      ...(takes.includes('video') && { tmpVideos: videos }),
    })
    saved.value = state(attachments.ids())
  }

  /** Words make a post. Only a draft may do without them, until somebody writes in it. */
  const isPost = ref(!!(text.value.trim() || kept?.imgList.length))
  watch(text, typed => (isPost.value = !!typed.trim()))
  const ready = computed(() => isPost.value && !attachments.uploading)

  return reactive({ title, text, attachments, isEmpty, changed, ready, written, save })
}
