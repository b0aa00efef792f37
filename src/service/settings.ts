/** Settings of the deployment, read from the build's environment. By default, the app uses the sandbox on its own origin. */
const given = (import.meta.env ?? {}) as Record<string, string | undefined>

const sandboxPasswordKey =
  'MIIBIjANBgkqhkiG9w0BAQEFAAOCAQ8AMIIBCgKCAQEA5HFkCSuS3+/JI1UbIPHG0JTyJ4tBQt2Ws/9VnVjNNlQFFpgu++9h/XICLtuXR0NysIdMGwwZADzczVStAHAD2j8S5fzh2vkbVq0wTrcK5hk4TxUZiONV4ON4A2wsRg7o6hSexxH4nXPrJVFNyq+xfvRP3BA5VfvAVDy2nlAJvg6RDHB4GcFa0ce0YsNfigFl6ndPKuSZdR48pCvlKmzor+I2hiX5CfQ1PHLo1sO/Nq5l31jYeRHK0ftO65cgTqYKQaoBbH8eHqLVhwt/yS4NOJtj71OPFDeSxzs+IO0lXzg1ftoYM8pZozv1R69Pd8FQQLR/dJWM7AsHqm9EoR20AwIDAQAB'

/** Phone builds don't get what only the sandbox knows. */
const inSandbox = (value: string) => (given.VITE_APP_API ? '' : value)

const site = new URL(given.VITE_WEB_HOST ?? '/', 'https://www.vantoro.example')

/** Support for members. The build also puts these two into the texts that contain the sandbox's. */
const servicePhone = given.VITE_SERVICE_PHONE ?? '400-000-0000'
const serviceEmail = given.VITE_SERVICE_EMAIL ?? 'invoice@vantoro.example'

const sandboxBots = Array.from({ length: 9 }, (_, index) => `sandboxassistan${index + 1}`).join()

export const settings = {
  appApi: given.VITE_APP_API ?? '/vantoro_app/',
  hotelApi: given.VITE_HOTEL_API ?? '/api/',
  webHost: given.VITE_WEB_HOST ?? '/',
  /** Serves icons that answers refer to by name. */
  pictureHost: given.VITE_PICTURE_HOST ?? '/sandbox/',
  /** The map service for pictures of places, and its public token. */
  mapHost: given.VITE_MAP_HOST ?? '/sandbox/map',
  mapToken: given.VITE_MAP_TOKEN ?? inSandbox('sandbox'),
  /** Draws the map guides. Without a key, they use the app's own map. */
  outsideMap: {
    host: given.VITE_OUTSIDE_MAP_HOST ?? 'https://api.map.baidu.com/api',
    key: given.VITE_OUTSIDE_MAP_KEY ?? '',
  },
  /**
   * Translates posts and comments. To keep the secrets out of the app, leave them empty and give the address of a proxy
   * that adds them.
   */
  translation: {
    host: given.VITE_TRANSLATION_HOST ?? '/sandbox/translation',
    accounts: {
      post: { id: given.VITE_TRANSLATION_POST_ID ?? '', secret: given.VITE_TRANSLATION_POST_SECRET ?? '' },
      list: { id: given.VITE_TRANSLATION_LIST_ID ?? '', secret: given.VITE_TRANSLATION_LIST_SECRET ?? '' },
    },
  },
  /**
   * The assistant is an outside service with nine bots, one for each of its languages. `VITE_ASSISTANT_KEYS` has their
   * keys, joined by ",". To keep them out of the app, give the address of a proxy alone: it gets the bots' numbers instead.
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
    /** On the assistant's older pages. */
    olderName: given.VITE_ASSISTANT_OLDER_NAME ?? '小岚',
    /** The user whose earlier conversations are loaded. */
    historyUser: given.VITE_ASSISTANT_HISTORY_USER ?? 'vantoro0001',
    /** The user sent for guests. */
    anonymous: 'vantoro0001',
  },
  /** Hosts whose pictures are shown in posts and in the assistant's answers, joined by ",". Includes their subdomains. */
  ownHosts: (given.VITE_OWN_HOSTS ?? '').split(',').filter(Boolean),
  /** The service's main web site. Links to its front page open the home tab. */
  siteName: given.VITE_SITE_NAME ?? site.host,
  /** The store page for updates, on phones that can't install packages themselves. */
  storeAddress: given.VITE_STORE_ADDRESS ?? site.origin,
  /** At the foot of the "About" page. */
  legalNotice: given.VITE_LEGAL_NOTICE ?? '© Vantoro',
  registration: {
    number: given.VITE_REGISTRATION_NUMBER ?? '',
    address: given.VITE_REGISTRATION_ADDRESS ?? '',
  },
  servicePhone,
  serviceEmail,
  investPhone: given.VITE_INVEST_PHONE ?? servicePhone,
  /** Serves the terms of service and the booking policy. */
  policyHost: given.VITE_POLICY_HOST ?? '/',
  /** Whether the native builds are set up for a push service. */
  pushService: given.VITE_PUSH_SERVICE === 'on',
  /** A post shared to a chat app: its picture, the mini program that opens it, and a web page as fallback. */
  postCard: {
    picture: given.VITE_POST_CARD_PICTURE ?? inSandbox('https://www.vantoro.example/app/post.png'),
    program: given.VITE_POST_CARD_PROGRAM ?? inSandbox('gh-sandbox'),
    link: given.VITE_POST_CARD_LINK ?? site.origin,
  },
  wechatAppId: given.VITE_WECHAT_APP_ID ?? inSandbox('wx-sandbox'),
  /** The format of the time in the sign-in proof. */
  proofTime: given.VITE_PROOF_TIME ?? 'YYYY-MM-DD HH:mm',
  /** Part of the sign-in proof, shared with the service. */
  proofMarker: given.VITE_PROOF_MARKER ?? 'vantoro-app',
  /** The service's public RSA key in Base64, which encrypts new passwords. */
  passwordKey: given.VITE_PASSWORD_KEY ?? inSandbox(sandboxPasswordKey),
  /** Parts of the payment proofs, shared with the service: 13 characters in encrypted ones, four digits in the others. */
  tradeMarker: given.VITE_TRADE_MARKER ?? 'VANTORO_TRADE',
  tradeDigits: given.VITE_TRADE_DIGITS ?? '4072',
  /** The partner's shop in the order menu. Without a name, it has no entry. */
  partnerName: given.VITE_PARTNER_NAME ?? '',
  partnerSite: given.VITE_PARTNER_SITE ?? '',
}
