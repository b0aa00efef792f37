import type { WeChatAccount } from '@/phone/we-chat'

type Profile = Partial<NonNullable<WeChatAccount['profile']>>

/** Comes as text in the page's query. Without one the page shows nobody. */
export const readProfile = (text = ''): Profile => {
  try {
    return (JSON.parse(text) as Profile | null) ?? {}
  } catch {
    return {}
  }
}
