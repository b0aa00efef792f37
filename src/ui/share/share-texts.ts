/** What the chat apps and a text message have room for, in UTF-16 units. */
const titleLength = 28
const summaryLength = 60

export interface Shared {
  shareTitle?: string | null
  shareUrl?: string | null
  shareContent?: string | null
  shareImage?: string | null
}

/** Half an emoji at the end would be no text that can be sent. */
const cut = (text: string | null | undefined, length: number) =>
  (text ?? '').slice(0, length).replace(/[\uD800-\uDBFF]$/, '')

const summaryOf = ({ shareContent }: Shared) => cut(shareContent, summaryLength)

export const cardOf = (shared: Shared) => ({
  title: cut(shared.shareTitle, titleLength),
  summary: summaryOf(shared),
  image: shared.shareImage ?? '',
  link: shared.shareUrl ?? '',
})

/** The title goes whole: a text message has no card to show it on. */
export const messageOf = (shared: Shared, appName: string) =>
  `【${appName}】${shared.shareUrl ?? ''} ${shared.shareTitle ?? ''}${summaryOf(shared)}...`
