import type { WeChatAccount } from '@/phone/we-chat'

type Profile = Partial<NonNullable<WeChatAccount['profile']>>

/** Reads the profile from a page's query. Empty if it is missing or unreadable. */
export const readProfile = (text = ''): Profile => {
  try {
    return (JSON.parse(text) as Profile | null) ?? {}
  } catch {
    return {}
  }
}
