/** Limits of the chat apps and text messages, in UTF-16 units. */
const titleLength = 28
const summaryLength = 60

export interface Shared {
  shareTitle?: string | null
  shareUrl?: string | null
  shareContent?: string | null
  shareImage?: string | null
}

/** Removes half an emoji at the end, which would be invalid text. */
const cut = (text: string | null | undefined, length: number) =>
  (text ?? '').slice(0, length).replace(/[\uD800-\uDBFF]$/, '')

const summaryOf = ({ shareContent }: Shared) => cut(shareContent, summaryLength)

export const cardOf = (shared: Shared) => ({
  title: cut(shared.shareTitle, titleLength),
  summary: summaryOf(shared),
  image: shared.shareImage ?? '',
  link: shared.shareUrl ?? '',
})

/** The title is not cut. */
export const messageOf = (shared: Shared, appName: string) =>
  `【${appName}】${shared.shareUrl ?? ''} ${shared.shareTitle ?? ''}${summaryOf(shared)}...`
