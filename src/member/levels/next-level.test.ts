import { expect, it } from 'vitest'
import { applyLanguage } from '@/locales'
import { changeSystemInfo } from '@/locales/interface-settings'
import { toNextLevel } from './next-level'

it.each([
  ['7', 'Noch 1 Statuspunkt bis Gold', 'Noch 2 Statuspunkte bis Gold'],
  ['9', 'Falta 1 para subir a Gold', 'Faltan 2 para subir a Gold'],
])('says how many points are missing, in language %s', async (language, ...texts) => {
  changeSystemInfo({ language })
  await applyLanguage()
  const missing = (level_growth_diff: string) =>
    toNextLevel({
      level_name: 'Silver',
      member_level_growth_score: 12 - Number(level_growth_diff),
      upgrade_to: { level_name: 'Gold', level_growth_score: 12, level_growth_diff },
    })?.text
  expect([missing('1.0'), missing('2')]).toEqual(texts)
})
