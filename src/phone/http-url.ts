/** The absolute web address; undefined for anything else, so that a link can't run scripts or read files. */
export const httpUrl = (text: string) => {
  if (!text.trim()) return
  try {
    const { protocol, href } = new URL(text, location.href)
    return /^https?:$/.test(protocol) ? href : undefined
  } catch {
    /* Not a URL. */
  }
}
