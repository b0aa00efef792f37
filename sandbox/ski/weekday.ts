import { languages } from '@/locales/languages'

/** With `bare`, Chinese weekdays are only the figure, since the app adds 周. */
export const weekdayIn = (language: string, day: Date, bare = false) => {
  const { html = 'en' } = languages[Number(language) - 1] ?? {}
  const weekday = bare && html.startsWith('zh') ? 'narrow' : 'short'
  return new Intl.DateTimeFormat(html, { weekday }).format(day)
}
