/** A web address from outside, made whole; nothing for what is none, so that no link can run a script or read a file. */
export const httpUrl = (text: string) => {
  if (!text.trim()) return
  try {
    const { protocol, href } = new URL(text, location.href)
    return /^https?:$/.test(protocol) ? href : undefined
  } catch {
    /* It is no address at all. */
  }
}
