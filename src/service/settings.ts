/**
 * What differs from one deployment to the next. Each can be given to the build as VITE_ and its name;
 * by itself the app talks to the sandbox on its own origin.
 */
const given = (import.meta.env ?? {}) as Record<string, string | undefined>

const sandboxPasswordKey =
  'MIIBIjANBgkqhkiG9w0BAQEFAAOCAQ8AMIIBCgKCAQEA5HFkCSuS3+/JI1UbIPHG0JTyJ4tBQt2Ws/9VnVjNNlQFFpgu++9h/XICLtuXR0NysIdMGwwZADzczVStAHAD2j8S5fzh2vkbVq0wTrcK5hk4TxUZiONV4ON4A2wsRg7o6hSexxH4nXPrJVFNyq+xfvRP3BA5VfvAVDy2nlAJvg6RDHB4GcFa0ce0YsNfigFl6ndPKuSZdR48pCvlKmzor+I2hiX5CfQ1PHLo1sO/Nq5l31jYeRHK0ftO65cgTqYKQaoBbH8eHqLVhwt/yS4NOJtj71OPFDeSxzs+IO0lXzg1ftoYM8pZozv1R69Pd8FQQLR/dJWM7AsHqm9EoR20AwIDAQAB'

const sandboxBots = Array.from({ length: 9 }, (_, place) => `sandboxassistan${place + 1}`).join()

export const settings = {
  appApi: given.VITE_APP_API ?? '/vantoro_app/',
  hotelApi: given.VITE_HOTEL_API ?? '/api/',
  webHost: given.VITE_WEB_HOST ?? '/',
  /** Serves the icons that answers name. */
  pictureHost: given.VITE_PICTURE_HOST ?? '/sandbox/',
  /** The map service: its pictures of places, and the public token that it wants to see. */
  mapHost: given.VITE_MAP_HOST ?? '/sandbox/map',
  mapToken: given.VITE_MAP_TOKEN ?? 'sandbox',
  /** Draws the map guides where it has a key; without one they stand on the app's own map. */
  outsideMap: {
    host: given.VITE_OUTSIDE_MAP_HOST ?? 'https://api.map.baidu.com/api',
    key: given.VITE_OUTSIDE_MAP_KEY ?? '',
  },
  /**
   * Translates what members write. The accounts' secrets are best left to a relay that adds them: then this is its
   * address, and they stay empty here.
   */
  translation: {
    host: given.VITE_TRANSLATION_HOST ?? '/sandbox/translation',
    accounts: {
      post: { id: given.VITE_TRANSLATION_POST_ID ?? '', secret: given.VITE_TRANSLATION_POST_SECRET ?? '' },
      list: { id: given.VITE_TRANSLATION_LIST_ID ?? '', secret: given.VITE_TRANSLATION_LIST_SECRET ?? '' },
    },
  },
  /**
   * The assistant lives at an outside service. Its nine bots, one for each of their languages, are named by keys, joined
   * by ",". They are best left to a relay that adds them: then this is its address, and the bots come to it by number.
   */
  assistant: {
    host: given.VITE_ASSISTANT_HOST ?? '/sandbox/assistant',
    keys: (given.VITE_ASSISTANT_KEYS ?? (given.VITE_ASSISTANT_HOST ? '1,2,3,4,5,6,7,8,9' : sandboxBots)).split(','),
    names: {
      chinese: given.VITE_ASSISTANT_NAME_CHINESE ?? '小岚',
      japanese: given.VITE_ASSISTANT_NAME_JAPANESE ?? 'ヴァント',
      latin: given.VITE_ASSISTANT_NAME ?? 'Vanto',
      korean: given.VITE_ASSISTANT_NAME_KOREAN ?? '반토',
      thai: given.VITE_ASSISTANT_NAME_THAI ?? 'แวนโต',
    },
    /** At the assistant's earlier pages. */
    olderName: given.VITE_ASSISTANT_OLDER_NAME ?? '小岚',
    /** Whom earlier conversations are asked for, and who asks where nobody is signed in. */
    historyUser: given.VITE_ASSISTANT_HISTORY_USER ?? 'vantoro0001',
    anonymous: 'vantoro0001',
  },
  /** Hosts whose pictures show in what members and the assistant write, joined by ","; each stands for those below it, too. */
  ownHosts: (given.VITE_OWN_HOSTS ?? '').split(',').filter(Boolean),
  /** The service's main web site. Its front page is the home tab here. */
  siteName: given.VITE_SITE_NAME ?? 'www.vantoro.example',
  /** Where phones that install no packages get the next version. */
  storeAddress: given.VITE_STORE_ADDRESS ?? 'https://www.vantoro.example/app',
  /** At the foot of what the app says of itself. */
  legalNotice: given.VITE_LEGAL_NOTICE ?? '© Vantoro',
  registration: {
    number: given.VITE_REGISTRATION_NUMBER ?? '',
    address: given.VITE_REGISTRATION_ADDRESS ?? '',
  },
  investPhone: given.VITE_INVEST_PHONE ?? '400-000-0000',
  /** Where members get help. */
  servicePhone: given.VITE_SERVICE_PHONE ?? '400-000-0000',
  serviceEmail: given.VITE_SERVICE_EMAIL ?? 'invoice@vantoro.example',
  /** Serves the terms of service and the booking policy. */
  policyHost: given.VITE_POLICY_HOST ?? '/',
  /** Any text says that the phone builds carry the settings of a push service. */
  pushService: given.VITE_PUSH_SERVICE ?? '',
  /** What a post looks like in a chat, the small program there that shows it, and a page for whoever has none. */
  postCard: {
    picture: given.VITE_POST_CARD_PICTURE ?? 'https://www.vantoro.example/app/post.png',
    program: given.VITE_POST_CARD_PROGRAM ?? 'gh-sandbox',
    link: given.VITE_POST_CARD_LINK ?? 'https://www.vantoro.example',
  },
  wechatAppId: given.VITE_WECHAT_APP_ID ?? 'wx-sandbox',
  /** The text form of a moment in the proof that some sign-in requests carry. */
  proofTime: given.VITE_PROOF_TIME ?? 'YYYY-MM-DD HH:mm',
  /** Stands in the middle of that proof; the service knows it too. */
  proofMarker: given.VITE_PROOF_MARKER ?? 'vantoro-app',
  /** What new passwords are encrypted with: the service's public RSA key, in Base64. Another service than the sandbox has its own. */
  passwordKey: given.VITE_PASSWORD_KEY ?? (given.VITE_APP_API ? '' : sandboxPasswordKey),
  /** Both stand in the proofs of payments: a word of 13 letters in encrypted ones, four digits in the others. The service knows them too. */
  tradeMarker: given.VITE_TRADE_MARKER ?? 'VANTORO_TRADE',
  tradeDigits: given.VITE_TRADE_DIGITS ?? '4072',
  /** The partner's mobile shop in the order menu; an empty name leaves the entry out. */
  partnerName: given.VITE_PARTNER_NAME ?? '',
  partnerSite: given.VITE_PARTNER_SITE ?? '',
}
