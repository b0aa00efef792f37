import { languageCode } from '@/locales/languages'
import { settings } from '@/service/settings'

/** A bot of the assistant. Each has its own language; languages without a bot use the English one. */
export interface Bot {
  /** The bot's key for the outside service, or its number if a relay adds the keys. */
  key: string
  name: string
  /** User id of guests. */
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

export const currentBot = (code = languageCode()): Bot => {
  const [bot, name] = bots[code] ?? [english, names.latin]
  return { key: keys[bot - 1] ?? '', name }
}

/** The bot of the assistant's earlier pages, in all languages. */
export const olderBot: Bot = { key: keys[0] ?? '', name: olderName, guest: '' }
