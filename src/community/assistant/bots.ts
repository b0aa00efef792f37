import { languageCode } from '@/locales/languages'
import { settings } from '@/service/settings'

/** Who answers: each language has a bot, by its key, and a name for it. Several read English. */
export interface Bot {
  /** For the outside service. A relay that adds the keys itself gets the bot's number. */
  key: string
  name: string
  /** What guests are called. */
  guest?: string
}

const { keys, names, olderName } = settings.assistant
const bots: Record<string, [bot: number, name: string]> = {
  1: [1, names.chinese],
  2: [2, names.japanese],
  3: [3, '智能助手'],
  5: [5, names.korean],
  6: [6, names.thai],
  12: [7, names.latin],
  13: [8, names.latin],
  14: [9, names.latin],
}
const english = 4

export const botNow = (code = languageCode()): Bot => {
  const [bot, name] = bots[code] ?? [english, names.latin]
  return { key: keys[bot - 1] ?? '', name }
}

/** Answers at the assistant's earlier pages, whatever language is read. */
export const olderBot: Bot = { key: keys[0] ?? '', name: olderName, guest: '' }
