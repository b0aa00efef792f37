/*
 * Builds the options of the language and currency lists, with names translated at the time of the
 * call, and gives undefined for any other kind or type.
 */
import { $t } from '@/locales'
import { languages } from '@/locales/languages'

const lists = {
  // Values are positions counted from 1, so reordering languages changes what each value means.
  language: () => ({
    brand: $t('language'),
    arr: languages.map(({ name }, position) => ({ name, value: String(position + 1) })),
    type: 'language',
  }),
  currency: () => ({
    brand: $t('currency'),
    arr: [
      { name: $t('RMB'), value: 'CNY' },
      { name: $t('japandollars'), value: 'JPY' },
      { name: $t('HKdollars'), value: 'HKD' },
      { name: 'USD', value: 'USD' },
      { name: '원화(KRW)', value: 'KRW' },
    ],
    type: 'currency',
  }),
}

/** The choices of a language list or a currency list. */
export const $factory = (kind: string, { type }: { type: string }) =>
  kind === 'createConfigWithUser' && (type === 'language' || type === 'currency') ? lists[type]() : undefined
