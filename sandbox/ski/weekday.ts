import { languages } from '@/locales/languages'

/** Readers of Chinese get the bare figure, since the app puts 周 before it. */
export const weekdayIn = (language: string, day: Date, bare = false) => {
  const { html = 'en' } = languages[Number(language) - 1] ?? {}
  const weekday = bare && html.startsWith('zh') ? 'narrow' : 'short'
  return new Intl.DateTimeFormat(html, { weekday }).format(day)
}
