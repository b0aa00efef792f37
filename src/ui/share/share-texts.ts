/** What the chat apps and a text message have room for, in UTF-16 units. */
const titleLength = 28
const summaryLength = 60

export interface Shared {
  shareTitle?: string | null
  shareUrl?: string | null
  shareContent?: string | null
  shareImage?: string | null
}

const summaryOf = ({ shareContent }: Shared) => (shareContent ?? '').slice(0, summaryLength)

export const cardOf = (shared: Shared) => ({
  title: (shared.shareTitle ?? '').slice(0, titleLength),
  summary: summaryOf(shared),
  image: shared.shareImage ?? '',
  link: shared.shareUrl ?? '',
})

/** The title goes whole: a text message has no card to show it on. */
export const messageOf = (shared: Shared, appName: string) =>
  `【${appName}】${shared.shareUrl ?? ''} ${shared.shareTitle ?? ''}${summaryOf(shared)}...`
