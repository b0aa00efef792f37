import { languageCode } from '@/locales/languages'
import { send } from '@/phone/http'
import { settings } from './settings'

/** Translates posts and comments with an outside service, which gets neither the member nor the session. */

/** The service's names for the app's languages, in the order of the language codes. */
const targets = ['zh', 'jp', 'cht', 'en', 'kor', 'th', 'de', 'fra', 'spa', 'swe', 'nl', 'vie', 'may', 'id']

/** `post` for posts on their own page, `list` for posts in lists. */
export type TranslationAccount = keyof typeof settings.translation.accounts

interface Translated {
  result?: { trans_result?: { dst?: string }[] }
}

const askToken = async ({ id, secret }: { id: string; secret: string }) => {
  const query = new URLSearchParams({ grant_type: 'client_credentials', client_id: id, client_secret: secret })
  const { data } = await send({ url: `${settings.translation.host}/oauth/2.0/token?${query}` })
  return (data as { access_token?: string }).access_token ?? ''
}

/** Undefined if the translation fails: then show the original text. */
export const translate = async (text: string, account: TranslationAccount): Promise<string | undefined> => {
  try {
    const query = new URLSearchParams({ access_token: await askToken(settings.translation.accounts[account]) })
    const { data } = await send({
      url: `${settings.translation.host}/rpc/2.0/mt/texttrans/v1?${query}`,
      header: { 'content-type': 'application/json;charset=utf-8', Accept: 'application/json' },
      data: { from: 'auto', to: targets[Number(languageCode()) - 1] ?? 'en', q: text },
    })
    return (data as Translated).result?.trans_result?.[0]?.dst
  } catch {
    return
  }
}
