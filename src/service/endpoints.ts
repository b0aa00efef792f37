/*
 * Turns the tables of commands below into two lookups by key, one for the address and one for the
 * way of sending, and derives the types of the keys from the same tables. `does` makes the rows,
 * `add` files them once while the module loads, and `$apiurl` and `waysOf` give access to the
 * result. Callers name a command by its key alone, so a key must be unique over all tables: at run
 * time, a second row with the same key would silently replace the first. A new table must be added
 * both to `Rows` and to the calls of `add`.
 */
import { settings } from './settings'
import {
  bareJson,
  cardPayment,
  form,
  get,
  getAsMember,
  getFromMiniProgram,
  giftCardPayment,
  json,
  miniProgramJson,
  miniProgramMemberJson,
  orderJson,
  type Way,
} from './ways'

/**
 * What a command does, its name or path at the service if that isn't its key, and how it is sent: as a form by POST, in
 * another way, or in one of several ways, of which each call names one.
 */
type Row<Does extends string, Ways> = readonly [does: Does, name: string, ways: Ways]
/**
 * Takes the mark first and the rest in a second call, so that one mark serves many rows while each
 * row still gets a `Ways` type of its own. That type must stay exact, as `WayOf` reads the names
 * of the ways from it. `reads()` leaves the name empty, which `add` replaces by the key, and is
 * sent as `form`; with nothing to infer from, `Ways` falls back to `Way`, so the cast holds.
 * `reads('Hotel/indexHotList', { areas: form, hotels: get })` keeps "areas" and "hotels" as the
 * names to choose from.
 */
const does =
  <const Does extends string>(what: Does) =>
  <const Ways extends Way | Record<string, Way> = Way>(name = '', ways?: Ways): Row<Does, Ways> => [
    what,
    name,
    (ways ?? form) as Ways,
  ]

/**
 * The mark matters to the types alone: `add` skips it, and `ChangingKey` picks out the rows marked
 * "changes". A wrong mark therefore alters neither the address nor the way of sending.
 */
const reads = does('reads')
/** Has a row in its domain's `service.ts` that says how it is looked up after a lost answer. */
const changes = does('changes')
/** Orders, payments, signing in and uploads have their own ways to deal with lost answers. */
const special = does('special')

/** Commands of the app API by script and by the key used in the code. */
const commands = {
  'MapGuide.php': {
    INDEX_MapGuide_LIST: reads('GET_HOT_PLACE_MAP_GUIDE_DATA'),
    GETRECOMMENDDATA: reads('GET_RECOMMEND_DATA'),
    GETMapGuideList: reads('GET_LIST'),
    GETMapGuideAreaList: reads('GET_PLACE_DATA'),
    GETMapGuideInfo: reads('GET_INFO', bareJson),
    GETMapGuideLANDMARKList: reads('GET_MAP_LANDMARK_LIST', bareJson),
  },
  'MembershipOrder.php': {
    M_BEFORE_MEMBERSHIP_ORDER: reads('BEFORE_MEMBERSHIP_ORDER'),
    M_SUBMIT_MEMBERSHIP_ORDER: special('SUBMIT_MEMBERSHIP_ORDER'),
    M_MEMBERSHIP_ORDER_INFO: reads('MEMBERSHIP_ORDER_INFO'),
  },
  'MyCollection.php': {
    GET_COLLECTION_LIST: reads(),
    UPDATE_COLLECTION_STATUS: changes(),
  },
  'Skiing.php': {
    GET_HOT_SKIING: reads(),
    GET_SKIING_INFO: reads(),
    GET_SKIING_DATE_PRICE: reads(),
    GET_SKIING_LIST: reads(),
    SKIING_KEYWORD_SEARCH: reads('KEYWORD_SEARCH', get),
  },
  'SkiingOrder.php': {
    BEFORE_SKIING_ORDER: reads(),
    SUBMIT_SKIING_ORDER: special(),
    ORDER_DETAIL: reads('SKIING_ORDER_INFO'),
  },
  'SkiingReview.php': {
    GET_REVIEW_LIST: reads(),
    CREATE_REVIEW: changes(),
    GET_USER_REVIEW_LIST: reads(),
  },
  'TripOrderMaster.php': {
    TRIP_ORDER_INFO: reads(),
    CREATE_TRIP_ORDER: special(),
  },
  'VantoroActivity.php': {
    GET_RECOMMENT_ACTIVITY: reads('GET_RECOMMENT_ACTIVITY', get),
    GET_ACTIVITY_LIST_V3: reads(),
    GET_BANNER_RELATION_LIST: reads(),
    GET_TRIP_LABEL_LIST: reads(),
    ACTIVITIES: reads('GET_ACTIVITY_LIST'),
    GET_THEME_ACTIVITY_LISTL: reads('GET_THEME_ACTIVITY_LIST'),
    GETBANNERRELATIONLISTV2: reads('GET_BANNER_RELATION_LIST_V2'),
  },
  'VantoroArticleTravels.php': {
    ARTICLETRAVELS_WORD_ADD: changes('ARTICLETRAVELS_WORD_ADD', miniProgramMemberJson),
    ARTICLETRAVELS_WORK_LIST: reads(),
    ARTICLETRAVELS_WORK_PERSONAL_LIST: reads(),
    ARTICLE_DEL: changes(),
  },
  'VantoroComment.php': {
    GET_FRIEND_LIST: reads(),
    CREATE_FRIEND: changes(),
    DELETE_FRIEND: changes(),
    UPDATE_FRIEND: changes(),
    GET_FRIEND_INFO: reads(),
    SUBMIT_COURSE_EVAL: changes('SUBMIT_COURSE_EVAL', miniProgramMemberJson),
    COURSE_TOTAL_EVAL: reads(),
    PERSONAL_EVAL_LIST: reads(),
    IMGS_UPLOADS: special(),
    COURSE_COMMENT_LIST: reads('COURSE_EVAL_LIST'),
    USER_INFO: reads('GET_PERSONAL_INFO'),
    SUBMIT_USER_INFO: changes('SUBMIT_PERSONAL_INFO'),
  },
  'VantoroCommunityCenter.php': {
    GET_INDEX_HOT: reads(),
    GET_HOT_INFO: reads(),
    GET_INDEX_FIND: reads(),
    COMMUNITY_LIKE: changes(),
    ADD_COMMUNITY_COMMENT: changes(),
    MY_LIKE: reads(),
    MY_COMMENT: reads(),
    DEL_COMMUNITY_COMMENT: changes(),
    LIKE_ON_MY: reads(),
    COMMENT_ON_MY: reads(),
    COMMUNITY_DETAIL: reads(),
    COMMENT_LIST: reads(),
    DELETE_COMMENT_ON_ME: changes(),
    COMMUNITY_MSG_REMIND: reads(),
    CLEAR_COMMUNITY_MSG_REMIND: changes(),
  },
  'VantoroCommunityCircles.php': {
    ADD_CIRCLES: changes(),
    CIRCLES_TYPE_LIST: reads(),
    JOIN_CIRCLES: changes(),
    QUIT_CIRCLES: changes(),
    CIRCLES_DETAIL: reads(),
    CIRCLES_SEARCH: reads(),
    PROMOTED_CIRCLES_LIST: reads(),
    CIRCLES_LIST: reads(),
    CIRCLES_CONTENT_LIST: reads(),
    FOLLOW_CIRCLES_LIST: reads(),
  },
  'VantoroCommunityQuestion.php': {
    ADD_QUESTION: changes('ADD_QUESTION', miniProgramMemberJson),
    DELETE_QUESTION: changes(),
    ANSWER_QUESTION: changes(),
    BEST_ANSWER: changes(),
    CANCEL_BEST_ANSWER: changes(),
    MY_QUESTION: reads(),
  },
  'VantoroCountryPhoneCode.php': {
    GET_COUNTRY_PHONE_CODE: reads('lists', {
      withSession: form,
      withoutSession: { method: 'GET', header: () => ({}), adds: 'nothing' },
    }),
  },
  'VantoroCourse.php': {
    GET_COURSE_RELATED_NEWS_LIST: reads(),
    GET_COURSE_HOTEL_LIST: reads(),
    COURSE_PRICE_LIST: reads('GET_COURSE_PRICE_LIST'),
  },
  'VantoroCourseMap.php': {
    GET_COURSE_BY_LATLNG: reads('GET_COURSE_BY_LATLNG', miniProgramMemberJson),
    GET_COURSE_COUNT_BY_LATLNG: reads(),
    GET_COURSE_COUNT_BY_LATLNG_RANGE: reads('GET_COURSE_COUNT_BY_LATLNG_RANGE', miniProgramMemberJson),
  },
  'VantoroEntitlementCard.php': {
    PLAN_LIST: reads(),
    ORDER_INFO: reads(),
    LOWEST_PRICE_PLAN: reads(),
    DISCOUNT_DETAIL_LIST: reads(),
    SUBMIT_ENTITLE_ORDER: special('SUBMIT_ORDER'),
  },
  'VantoroGeTui.php': {
    BINDCID: changes('bindCid'),
  },
  'VantoroGiftCard.php': {
    GET_VALID_GIFT_CARD_LIST: reads(),
    ADD_ORDER: special(),
    VERIFY_CODE: special(),
    SET_GC_PWD: changes(),
    GET_USER_GIFT_CARD_INFO: reads(),
    USER_WEALTH: reads('GET_USER_WEALTH'),
    GET_PHONE_CODE: special('GET_CODE'),
    CHECK_PHONE_CODE: special('VERIFY_CODE'),
    SET_QLM_PWD: changes('SET_GC_PWD'),
    USER_QLM_LOG: reads('GET_USER_QLM_LOG'),
    ValidGiftCardPayment: special('PAY', giftCardPayment),
  },
  'VantoroImage.php': {
    GETOFFICIALIMAGES: reads('getOfficialImages', get),
    GETBALLPATHIMAGES: reads('getBallPathImages', get),
    GETCOMMENTIMAGES: reads('getCommentImages'),
    GETCOMMENTIMAGESNEW: reads('getCommentImagesV2', get),
  },
  'VantoroInvoice.php': {
    GET_LIST: reads(),
    INVOICE_ADD: changes(),
    OPEN_CONTENT: reads(),
    INVOICE_LIST: reads(),
    INVOICE_INFO: reads(),
    GET_INVOICE_RECORDS: reads(),
    ADD_INVOICE_RECORDS: changes(),
    EDIT_INVOICE_RECORDS: changes(),
    DEL_INVOICE_RECORDS: changes(),
    SEARCH_TAX_NUMBER: reads(),
  },
  'VantoroMemberLevel.php': {
    MY_LEVEL_INFO: reads(),
    GROWTH_DETAIL_LIST: reads(),
    LEVEL_LIST: reads(),
  },
  'VantoroMembership.php': {
    GET_INDEX_DATA: reads(),
    M_KEYWORD_SEARCH: reads('KEYWORD_SEARCH', get),
    M_GET_MEMBERSHIP_LIST: reads('GET_MEMBERSHIP_LIST'),
    M_GET_MEMBERSHIP_INFO: reads('GET_MEMBERSHIP_INFO'),
    M_GET_MEMBERSHIP_ISSUER: reads('GET_MEMBERSHIP_ISSUER'),
    M_SELL_BASE: reads('SELL_BASE'),
    M_SELL_CARD: changes('SELL_CARD'),
  },
  'VantoroMyWallet.php': {
    RECHARGE_LIST: reads(),
    RECHARGE_ORDER_SUBMIT: special(),
    CONVERION_BALANCE_RECHARGE_CARD: changes(),
    POINT_LOG: reads(),
    BALCNE_LOG: reads('BALANCE_LOG'),
    POINTS_LOG: reads('POINT_LOG'),
  },
  'VantoroOrder.php': {
    GET_FOREIGN_CARD_CHARGE: reads('GET_FOREIGN_CARD_CHARGE', get),
    MEMBER_FINANCE_INFO: reads(),
    ASK_PAYMENT_S: special('ASK_PAYMENT_S', { fromForm: cardPayment, fromPayPage: { ...cardPayment, adds: 'token' } }),
    CANCEL_ORDERS: changes('CANCEL_ORDERS', miniProgramJson),
    EDIT_PARTICIPATOR: changes(),
    SEARCH_COURSE_BY_KEYWORD: reads('KEYWORD', get),
    COURSE_LIST: reads('SEEK_GOLF_COURSE_V2'),
    COURSE_DETAIL: reads('GET_GOLF_COURSE_DETAIL'),
    COURSE_COMBO_DETAIL: reads('GET_COMBO_INFO'),
    SUBMIT_COURSE_ORDER: special('SUBMIT_ORDERS'),
    COURSE_ORDER_LIST: reads('GET_ORDERS_LIST'),
    COURSE_ORDER_DETAIL: reads('SEE_ORDER_INFO'),
    OFFLINE_PAY_CONTACT: special('OFFLINE_PAYMENT'),
    BIND_COUPON: changes('CHECK_COUPON'),
    REFUND_INFO_GOLF: reads('GET_ORDER_REFUND_INFO'),
    CANCEL_ORDER: changes('CANCEL_ORDERS'),
    UPLOAD_EVIDENCE: special('UPLOAD_CARD_INFO'),
    GOLF_LIST: reads('SEEK_GOLF_COURSE_V2'),
    GOLF_BEFORE_ORDER: special('SUBMIT_ORDERS', { asForm: form, asJson: miniProgramMemberJson }),
  },
  'VantoroOrderRemark.php': {
    ADD_ORDER_REMARK: changes(),
  },
  'VantoroOrderShort.php': {
    VANTOROORDERSHORT: reads('parseOrderShortUrl'),
  },
  'VantoroOrderUnion.php': {
    GET_MY_TRIP: reads(),
    GET_ORDER_LISTS: reads('INDEX'),
    HOTEL_ORDER_DETAIL: reads('INDEX'),
  },
  'VantoroPayment.php': {
    PAYMENT: special('PAYMENT', { order: orderJson, card: { ...miniProgramJson, adds: 'token' } }),
    SECRET_TRADE_KEY: special(),
  },
  'VantoroRoute.php': {
    GET_CAR_INDEX: reads(),
    GET_ROUTE_INFO: reads(),
    SUBMIT_ROUTE_EVAL: changes('SUBMIT_ROUTE_EVAL', miniProgramMemberJson),
    GET_ROUTE_PRICE: reads(),
    GET_ROUTE_EVAL: reads(),
  },
  'VantoroShop.php': {
    BASE_DATA: reads(),
    CATEGORY_GOODS: reads(),
    HOME_BANNER: reads(),
    GOODS_DETAIL: reads(),
  },
  'VantoroShopOrder.php': {
    SUBMIT_ORDER: special('SUBMIT_ORDER', orderJson),
    SHOP_ORDER_DETAIL: reads('ORDER_DETAIL'),
    SHOP_ORDER_LIST: reads('ORDER_LIST'),
  },
  'VantoroSysArea.php': {
    GET_HOT_AREA_APP: reads(),
    GET_HOT_AREA_LIST: reads(),
    GET_HOT_LIST: reads(),
    GET_HOT_GOLF_LIST: reads(),
  },
  'VantoroSystem.php': {
    GET_WEATHER: reads(),
    GET_SYSTEM_CURRENCY: reads(),
  },
  'VantoroTop.php': {
    HOT_AREA: reads(),
    TOP100AREACHILDREN: reads('areaChildren'),
    TOP100AREA: reads('area'),
    TOP100INDEX: reads('index'),
  },
  'VantoroTourism.php': {
    GET_AREA_DATA_V2: reads(),
    GET_AREA_DATA: reads(),
    KEYWORD_TOURISM_V2: reads('KEYWORD_TOURISM_V2', get),
    TRAVEL_UNION_LIST: reads(),
    GET_TRIP_BANNER_LIST: reads(),
    PRE_SEEK_TOURISM_INFO: reads(),
    SEE_ORDER_INFO: reads(),
    CANCEL_RULE: changes('CANCEL_RULE', miniProgramJson),
    AREA_CONFIG: reads('GET_AREA_DATA'),
  },
  'VantoroTravel.php': {
    TRAVEL_ONE: reads(),
    TRAVEL_INFO: reads(),
    TRAVEL_TWO: special(),
    GET_PRICE_ROOM: reads(),
    TRAVEL_FOUR: special('TRAVEL_FOUR', json),
  },
  'VantoroTravelActivity.php': {
    HOT_TRAVEL_ACTIVITY_LIST: reads(),
  },
  'VantoroTravelActivityNew.php': {
    INDEX_BANNER_LIST: reads('HOT_TRAVEL_ACTIVITY_LIST'),
  },
  'VantoroTravelsCar.php': {
    ORDER_CAR_INFO: reads(),
    GET_DATA_FOR_SEARCH: reads(),
    SEARCH_ROUTE_LIST: reads(),
    SEARCH_CAR_LIST: reads('SEARCH_CAR_LIST', bareJson),
    BEFORE_ORDER_DATA: reads('BEFORE_ORDER_DATA', bareJson),
    SUBMIT_ROUTE_CAR_ORDER: special('SUBMIT_ROUTE_CAR_ORDER', orderJson),
    CAR_KEYWORD_SEARCH: reads('KEYWORD_SEARCH'),
  },
  'VantoroUnifyOrder.php': {
    CALC_ORDER_REFUND: reads(),
    REFUND_INFO_OTHER: reads('CALC_ORDER_REFUND'),
    SUBMIT_REFUND_ORDER: changes('SUBMIT_ORDER_REFUND'),
    CANCEL_SKIING_ORDER: changes('CANCEL_ORDER', miniProgramJson),
    SUBMIT_CANCEL_ORDER: changes('CANCEL_ORDER'),
  },
  'VantoroUser.php': {
    WECHAT_BIND: special(),
    WEIXIN_USERINFO: special(),
    CHECK_REGISTER_STATUS: reads(),
    REGISTER_PWD: special(),
    EMAIL_CODE_CHECK: special(),
    EMAIL_REGISTER: special(),
    USER_AMEND_PWD: special(),
    GET_CONTACT_URL: reads(),
    USER_GET_VERIFYCODE: special(),
    USER_RESET_PWD: special(),
    CHANGE_CURRENCY: changes(),
    GET_MEMBER_AVATAR: reads('GET_MEMBER_AVATAR', get),
    GET_RANDOM_NAME: reads('GET_RANDOM_NAME', get),
    GET_USER_AGREEMENT: reads(),
    LOGIN: special('USER_LOGIN'),
    GET_SMS_LOGIN_CODE: special('GET_LOGIN_SMS_CODE'),
    SMS_LOGIN: special('LOGIN_WITH_SMS_CODE'),
    LOG_OUT: special('USER_LOGOUT'),
    WAP_PAGE_URL: reads('GET_CONTACT_URL'),
    GET_EMAIL_CODE: special('REGISTER_EMAIL_SEND'),
  },
  'VantoroUserHistorySearch.php': {
    GET_USER_HISTORY: reads(),
  },
  'VantoroUserPointsTask.php': {
    GET_TASK_LIST: reads(),
  },
  'VantoroVersion.php': {
    FEEDBACK: changes('FEEDBACK', miniProgramMemberJson),
    GET_VERSION_ANDROID: reads(),
    GET_FEEDBACK_LIST: reads(),
  },
  'VantoroWeapp.php': {
    COMBO_DETAIL: reads(),
    COMBOLIST: reads('getComboList'),
  },
  'VantoroWeappVt.php': {
    LIMIT_COMBO_ORDER_INFO: reads(),
    COMBO_SUBMIT_ORDER: special(),
  },
  'VantoroZuche.php': {
    ZUCHESEARCHCITY: reads('searchCity'),
    ZUCHESEARCHBUILD: reads('searchBuild'),
    ZUCHESEARCHINFO: reads('searchInfo'),
    ZUCHESEARCHLIST: reads('searchList'),
    ZUCHEPACKAGEBASEINFO: reads('packageBaseInfo'),
    ZUCHEPACKAGEADDITIONAL: reads('packageAdditional'),
    ZUCHEPACKAGEENSURE: reads('packageEnsure'),
    ZUCHESTOREINFO: reads('storeInfo'),
    ZUCHENOTICERENTAL: reads('noticeRental'),
    ZUCHEPOLICY: reads('policy'),
    ZUCHEAGREEMENT: reads('agreement'),
    ZUCHEBASENOTE: reads('baseNote'),
    ZUCHEVALUATION: reads('valuation'),
    ZUCHECREATEORDER: special('createOrder', miniProgramMemberJson),
    ZUCHEORDERDETAIL: reads('orderDetail'),
    ZUCHEMATERIAL: reads('material'),
    ZUCHEDRIVERLICENSE: reads('driverLicense'),
    ZUCHEDRIVERHELDTIME: reads('driverHeldTime'),
    ZUCHEDRIVERAGE: reads('driverAge'),
    ZUCHEORDERLIST: reads('orderList'),
    ZUCHEORDERINFO: reads('ORDER_PAY_INFO'),
    ZUCHEPOLICYDEPOSIT: reads('policyDeposit'),
    ZUCHEGETGOODSNOTICE: reads('getGoodsNotice'),
  },
  'VantoroZuzuche.php': {
    GETSTORELIST: reads('getStoreList'),
    TERMS: reads('terms'),
    CREATEDRIVER: changes('createDriver'),
    CARRENTAL_SEARCH: reads('search'),
    QUOTEDETAIL: reads('quoteDetail'),
    CREATEORDER: special('createOrder'),
    DRIVERLIST: reads('driverList'),
    UPDATEDRIVER: changes('updateDriver'),
    NATIONALITY: reads('nationality'),
    SEARCHCITY: reads('searchCity'),
    DRIVERLICENSE: reads('driverLicense'),
    CREDITCARD: reads('creditCard'),
    ORDERDETAIL: reads('orderDetail'),
    ORDERLIST: reads('orderList'),
    CANCELREASON: reads('cancelReason'),
    BOOKINGCANCEL: changes('bookingCancel'),
    ORDERPAYINFO: reads('ORDER_PAY_INFO'),
  },
  'WxSmallApp.php': {
    GET_SESSION_ID: special('CREATE_SESSION'),
    WX_LOGIN: special('ENCRYPTED_PHONE_SIGN_IN'),
  },
}

/** Paths of the hotel API. */
const hotelPaths = {
  REGION_SEARCH: reads('RegionSearch', get),
  HOTEL_SEARCH_KEYWORD: reads('Place/V4', get),
  HOTEL_SEARCH: reads('Hotel', get),
  HOTEL_OPTIONS_V2: reads('Hotel/SearchOptionsV2', get),
  HOTEL_DETAIL: reads('HotelInfo', get),
  HOTEL_IMAGES: reads('Images', get),
  HOTEL_ROOM: reads('HotelPrice'),
  HOTEL_ROOM_BY_SUPPLIER: reads('HotelPrice/searchBySupplier', miniProgramMemberJson),
  HOTEL_ROOM_PRICE: reads('OrderPrepare', getAsMember),
  HOTEL_EVAL_LISTS: reads('Hotel/Review', getAsMember),
  USER_WALLET: reads('UserWallet', getAsMember),
  HOTEL_CREATE_ORDER: special('HotelOrder', miniProgramMemberJson),
  HOTEL_ORDER_INFO: reads('OrderUnion', getFromMiniProgram),
  HOTEL_PAYMENT: special('PayOrder', { ...miniProgramMemberJson, adds: 'token' }),
  HOTEL_SECRET_TRADEKEY: special('SecretTradeKey'),
  HOTEL_CANCLE: changes('OrderUnion/cancelOrder', miniProgramMemberJson),
  HTOTEL_ISCOLLECT: changes('HotelInfo/updateCollectionStatus', miniProgramMemberJson),
  HOTEL_EVAL: changes('Hotel/Review', miniProgramMemberJson),
  HOTEL_EVALISTS: reads('MemberCenter/Review/Hotel', getFromMiniProgram),
  HOTEL_INDEX_HOTLIST: reads('Hotel/indexHotList', { areas: form, hotels: get }),
  GETCITYCHILD: reads('RegionSearch/getCityChild'),
  GETALLLANDMARKTYPE: reads('HotelLandmark/getAllLandmarkType'),
  GETLANDMARKBYTYPE: reads('HotelLandmark/getLandmarkByType'),
  SEARCHOPTIONSV3: reads('Hotel/SearchOptionsV3'),
}

/** Actions of the web host. */
const webActions = {
  LOGOFF: special('user.php?act=log_off_user'),
  EMAIL_CAPTCHA: special('password.php?act=send_email_captcha'),
  CONTACT_PAGE: reads('index.php?act=contract_we&is_app_open=1'),
}

/** It isn't a script of the app API. */
const uploadPolicy = { GET_OSS_CONFIG: reads('oss-service/web/get.php', miniProgramMemberJson) }

/**
 * A union with one member for each script. `keyof` of such a union gives just the keys that all
 * members share, which is why `Merged` has to come next.
 */
type Scripts = (typeof commands)[keyof typeof commands]
/**
 * Turns a union of objects into their intersection. The first condition runs for each member of
 * the union and makes it the parameter of a function; a single `All` that fits all these functions
 * must then satisfy every parameter at once, so TypeScript infers the intersection. `{ A: 1 } | {
 * B: 2 }` becomes `{ A: 1 } & { B: 2 }`, whose keys are A and B.
 */
type Merged<T> = (T extends unknown ? (one: T) => void : never) extends (all: infer All) => void ? All : never
/**
 * All rows by key, without the script they stand under. If two tables had the same key, its row
 * types would be intersected here instead of raising an error at this line.
 */
type Rows = Merged<Scripts> & typeof hotelPaths & typeof webActions & typeof uploadPolicy
/**
 * Every key that has a row. The three extra names in `addresses` are not among them, so `waysOf`
 * can't be called with "HOST".
 */
export type EndpointKey = keyof Rows & string

/**
 * Maps each key to itself if its row is marked "changes" and to `never` otherwise, then reads all
 * the values as a union, from which `never` vanishes. CREATE_FRIEND stays, GET_FRIEND_LIST drops
 * out.
 */
export type ChangingKey = { [Key in EndpointKey]: Rows[Key][0] extends 'changes' ? Key : never }[EndpointKey]

/** The names of a command's ways if there are several. */
export type WayOf<Key> = Key extends EndpointKey
  ? Rows[Key][2] extends Way
    ? undefined
    : keyof Rows[Key][2]
  : undefined

/**
 * Starts with three values that are not commands and get no entry in `ways`. The settings are read
 * once, when the module loads, so a later change to them doesn't reach the addresses. `add` puts
 * the commands into the same object, so none of them may be called APPID, HOST or WAP_HOST.
 */
const addresses: Record<string, string> = {
  APPID: settings.wechatAppId,
  HOST: settings.appApi,
  WAP_HOST: settings.webHost,
}
/**
 * Filled by `add` together with `addresses`. The loose type forgets which command has which ways;
 * `WayOf` still knows it from the tables.
 */
const ways: Record<string, Way | Record<string, Way>> = {}
/** A plain loop, as it runs during the app's start and is much faster than `Object.entries`. */
const add = (base: string, rows: Record<string, Row<string, Way | Record<string, Way>>>) => {
  // `for...in` would also visit inherited enumerable keys, but the tables are plain object
  // literals, so it meets their own keys.
  for (const key in rows) {
    const [, name, how] = rows[key]!
    // An empty name stands for the key itself. Under "Skiing.php", GET_HOT_SKIING has no name and
    // ends in "Skiing.php?cmd=GET_HOT_SKIING", while SKIING_KEYWORD_SEARCH ends in
    // "Skiing.php?cmd=KEYWORD_SEARCH". The prefix in the key is needed because other scripts have
    // a KEYWORD_SEARCH too.
    addresses[key] = base + (name || key)
    // Stored by key and not by address, since two keys can share an address and differ in the way:
    // CANCEL_ORDERS and CANCEL_ORDER both lead to "VantoroOrder.php?cmd=CANCEL_ORDERS", the first
    // sent as `miniProgramJson`, the second as `form`.
    ways[key] = how
  }
}
// The base is joined to the script without a separator, so any slash between them must be part of
// the setting. The same holds for the three calls below.
for (const [script, rows] of Object.entries(commands)) add(`${settings.appApi}${script}?cmd=`, rows)
// Here the name is the whole path, so the base has no script and no "?cmd=".
add(settings.appApi, uploadPolicy)
// Each hotel row gives its path, as the keys don't match the paths. HOTEL_EVAL and
// HOTEL_EVAL_LISTS share "Hotel/Review" and are told apart by the way they are sent.
add(settings.hotelApi, hotelPaths)
// These names bring their own query, such as "?act=log_off_user", so a further parameter has to be
// joined with "&".
add(settings.webHost, webActions)

/** The booking service's addresses by key. */
export const $apiurl = addresses as Readonly<Record<EndpointKey | 'APPID' | 'HOST' | 'WAP_HOST', string>>

/** How a command is sent, by the names of its ways if there are several. */
export const waysOf = (key: EndpointKey): Record<string, Way> => {
  // The type of `key` admits just keys from the tables in `Rows`, and all of these have passed
  // through `add` by the time the module has loaded. A table that is in `Rows` but never added
  // would compile and fail on the next line.
  const how = ways[key]!
  // A single way is recognised by its `header` function; a record of named ways has objects as its
  // values. GET_HOT_SKIING gives `{ only: form }`, ASK_PAYMENT_S its record with `fromForm` and
  // `fromPayPage`. That record is the one from the table and not a copy, so changing it would
  // change how the command is sent from then on.
  return typeof how.header === 'function' ? { only: how as Way } : (how as Record<string, Way>)
}
