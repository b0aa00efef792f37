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
 * What a command does, its name or path at the service, and how it is sent: as a form by POST, in another way, or in one of
 * several ways, of which each call names one.
 */
type Row<Does extends string, Ways> = readonly [does: Does, name: string, ways: Ways]
const does =
  <const Does extends string>(what: Does) =>
  <const Ways extends Way | Record<string, Way> = Way>(name: string, ways?: Ways): Row<Does, Ways> => [
    what,
    name,
    (ways ?? form) as Ways,
  ]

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
    GET_COLLECTION_LIST: reads('GET_COLLECTION_LIST'),
    UPDATE_COLLECTION_STATUS: changes('UPDATE_COLLECTION_STATUS'),
  },
  'Skiing.php': {
    GET_HOT_SKIING: reads('GET_HOT_SKIING'),
    GET_SKIING_INFO: reads('GET_SKIING_INFO'),
    GET_SKIING_DATE_PRICE: reads('GET_SKIING_DATE_PRICE'),
    GET_SKIING_LIST: reads('GET_SKIING_LIST'),
    SKIING_KEYWORD_SEARCH: reads('KEYWORD_SEARCH', get),
  },
  'SkiingOrder.php': {
    BEFORE_SKIING_ORDER: reads('BEFORE_SKIING_ORDER'),
    SUBMIT_SKIING_ORDER: special('SUBMIT_SKIING_ORDER'),
    ORDER_DETAIL: reads('SKIING_ORDER_INFO'),
  },
  'SkiingReview.php': {
    GET_REVIEW_LIST: reads('GET_REVIEW_LIST'),
    CREATE_REVIEW: changes('CREATE_REVIEW'),
    GET_USER_REVIEW_LIST: reads('GET_USER_REVIEW_LIST'),
  },
  'TripOrderMaster.php': {
    TRIP_ORDER_INFO: reads('TRIP_ORDER_INFO'),
    CREATE_TRIP_ORDER: special('CREATE_TRIP_ORDER'),
  },
  'VantoroActivity.php': {
    GET_RECOMMENT_ACTIVITY: reads('GET_RECOMMENT_ACTIVITY', get),
    GET_ACTIVITY_LIST_V3: reads('GET_ACTIVITY_LIST_V3'),
    GET_BANNER_RELATION_LIST: reads('GET_BANNER_RELATION_LIST'),
    GET_TRIP_LABEL_LIST: reads('GET_TRIP_LABEL_LIST'),
    ACTIVITIES: reads('GET_ACTIVITY_LIST'),
    GET_THEME_ACTIVITY_LISTL: reads('GET_THEME_ACTIVITY_LIST'),
    GETBANNERRELATIONLISTV2: reads('GET_BANNER_RELATION_LIST_V2'),
  },
  'VantoroArticleTravels.php': {
    ARTICLETRAVELS_WORD_ADD: changes('ARTICLETRAVELS_WORD_ADD', miniProgramMemberJson),
    ARTICLETRAVELS_WORK_LIST: reads('ARTICLETRAVELS_WORK_LIST'),
    ARTICLETRAVELS_WORK_PERSONAL_LIST: reads('ARTICLETRAVELS_WORK_PERSONAL_LIST'),
    ARTICLE_DEL: changes('ARTICLE_DEL'),
  },
  'VantoroComment.php': {
    GET_FRIEND_LIST: reads('GET_FRIEND_LIST'),
    CREATE_FRIEND: changes('CREATE_FRIEND'),
    DELETE_FRIEND: changes('DELETE_FRIEND'),
    UPDATE_FRIEND: changes('UPDATE_FRIEND'),
    GET_FRIEND_INFO: reads('GET_FRIEND_INFO'),
    SUBMIT_COURSE_EVAL: changes('SUBMIT_COURSE_EVAL', miniProgramMemberJson),
    COURSE_TOTAL_EVAL: reads('COURSE_TOTAL_EVAL'),
    PERSONAL_EVAL_LIST: reads('PERSONAL_EVAL_LIST'),
    IMGS_UPLOADS: special('IMGS_UPLOADS'),
    COURSE_COMMENT_LIST: reads('COURSE_EVAL_LIST'),
    USER_INFO: reads('GET_PERSONAL_INFO'),
    SUBMIT_USER_INFO: changes('SUBMIT_PERSONAL_INFO'),
  },
  'VantoroCommunityCenter.php': {
    GET_INDEX_HOT: reads('GET_INDEX_HOT'),
    GET_HOT_INFO: reads('GET_HOT_INFO'),
    GET_INDEX_FIND: reads('GET_INDEX_FIND'),
    COMMUNITY_LIKE: changes('COMMUNITY_LIKE'),
    ADD_COMMUNITY_COMMENT: changes('ADD_COMMUNITY_COMMENT'),
    MY_LIKE: reads('MY_LIKE'),
    MY_COMMENT: reads('MY_COMMENT'),
    DEL_COMMUNITY_COMMENT: changes('DEL_COMMUNITY_COMMENT'),
    LIKE_ON_MY: reads('LIKE_ON_MY'),
    COMMENT_ON_MY: reads('COMMENT_ON_MY'),
    COMMUNITY_DETAIL: reads('COMMUNITY_DETAIL'),
    COMMENT_LIST: reads('COMMENT_LIST'),
    DELETE_COMMENT_ON_ME: changes('DELETE_COMMENT_ON_ME'),
    COMMUNITY_MSG_REMIND: reads('COMMUNITY_MSG_REMIND'),
    CLEAR_COMMUNITY_MSG_REMIND: changes('CLEAR_COMMUNITY_MSG_REMIND'),
  },
  'VantoroCommunityCircles.php': {
    ADD_CIRCLES: changes('ADD_CIRCLES'),
    CIRCLES_TYPE_LIST: reads('CIRCLES_TYPE_LIST'),
    JOIN_CIRCLES: changes('JOIN_CIRCLES'),
    QUIT_CIRCLES: changes('QUIT_CIRCLES'),
    CIRCLES_DETAIL: reads('CIRCLES_DETAIL'),
    CIRCLES_SEARCH: reads('CIRCLES_SEARCH'),
    PROMOTED_CIRCLES_LIST: reads('PROMOTED_CIRCLES_LIST'),
    CIRCLES_LIST: reads('CIRCLES_LIST'),
    CIRCLES_CONTENT_LIST: reads('CIRCLES_CONTENT_LIST'),
    FOLLOW_CIRCLES_LIST: reads('FOLLOW_CIRCLES_LIST'),
  },
  'VantoroCommunityQuestion.php': {
    ADD_QUESTION: changes('ADD_QUESTION', miniProgramMemberJson),
    DELETE_QUESTION: changes('DELETE_QUESTION'),
    ANSWER_QUESTION: changes('ANSWER_QUESTION'),
    BEST_ANSWER: changes('BEST_ANSWER'),
    CANCEL_BEST_ANSWER: changes('CANCEL_BEST_ANSWER'),
    MY_QUESTION: reads('MY_QUESTION'),
  },
  'VantoroCountryPhoneCode.php': {
    GET_COUNTRY_PHONE_CODE: reads('lists', {
      withSession: form,
      withoutSession: { method: 'GET', header: () => ({}), adds: 'nothing' },
    }),
  },
  'VantoroCourse.php': {
    GET_COURSE_RELATED_NEWS_LIST: reads('GET_COURSE_RELATED_NEWS_LIST'),
    GET_COURSE_HOTEL_LIST: reads('GET_COURSE_HOTEL_LIST'),
    COURSE_PRICE_LIST: reads('GET_COURSE_PRICE_LIST'),
  },
  'VantoroCourseMap.php': {
    GET_COURSE_BY_LATLNG: reads('GET_COURSE_BY_LATLNG', miniProgramMemberJson),
    GET_COURSE_COUNT_BY_LATLNG: reads('GET_COURSE_COUNT_BY_LATLNG'),
    GET_COURSE_COUNT_BY_LATLNG_RANGE: reads('GET_COURSE_COUNT_BY_LATLNG_RANGE', miniProgramMemberJson),
  },
  'VantoroEntitlementCard.php': {
    PLAN_LIST: reads('PLAN_LIST'),
    ORDER_INFO: reads('ORDER_INFO'),
    LOWEST_PRICE_PLAN: reads('LOWEST_PRICE_PLAN'),
    DISCOUNT_DETAIL_LIST: reads('DISCOUNT_DETAIL_LIST'),
    SUBMIT_ENTITLE_ORDER: special('SUBMIT_ORDER'),
  },
  'VantoroGeTui.php': {
    BINDCID: changes('bindCid'),
  },
  'VantoroGiftCard.php': {
    GET_VALID_GIFT_CARD_LIST: reads('GET_VALID_GIFT_CARD_LIST'),
    ADD_ORDER: special('ADD_ORDER'),
    VERIFY_CODE: special('VERIFY_CODE'),
    SET_GC_PWD: changes('SET_GC_PWD'),
    GET_USER_GIFT_CARD_INFO: reads('GET_USER_GIFT_CARD_INFO'),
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
    GET_LIST: reads('GET_LIST'),
    INVOICE_ADD: changes('INVOICE_ADD'),
    OPEN_CONTENT: reads('OPEN_CONTENT'),
    INVOICE_LIST: reads('INVOICE_LIST'),
    INVOICE_INFO: reads('INVOICE_INFO'),
    GET_INVOICE_RECORDS: reads('GET_INVOICE_RECORDS'),
    ADD_INVOICE_RECORDS: changes('ADD_INVOICE_RECORDS'),
    EDIT_INVOICE_RECORDS: changes('EDIT_INVOICE_RECORDS'),
    DEL_INVOICE_RECORDS: changes('DEL_INVOICE_RECORDS'),
    SEARCH_TAX_NUMBER: reads('SEARCH_TAX_NUMBER'),
  },
  'VantoroMemberLevel.php': {
    MY_LEVEL_INFO: reads('MY_LEVEL_INFO'),
    GROWTH_DETAIL_LIST: reads('GROWTH_DETAIL_LIST'),
    LEVEL_LIST: reads('LEVEL_LIST'),
  },
  'VantoroMembership.php': {
    GET_INDEX_DATA: reads('GET_INDEX_DATA'),
    M_KEYWORD_SEARCH: reads('KEYWORD_SEARCH', get),
    M_GET_MEMBERSHIP_LIST: reads('GET_MEMBERSHIP_LIST'),
    M_GET_MEMBERSHIP_INFO: reads('GET_MEMBERSHIP_INFO'),
    M_GET_MEMBERSHIP_ISSUER: reads('GET_MEMBERSHIP_ISSUER'),
    M_SELL_BASE: reads('SELL_BASE'),
    M_SELL_CARD: changes('SELL_CARD'),
  },
  'VantoroMyWallet.php': {
    RECHARGE_LIST: reads('RECHARGE_LIST'),
    RECHARGE_ORDER_SUBMIT: special('RECHARGE_ORDER_SUBMIT'),
    CONVERION_BALANCE_RECHARGE_CARD: changes('CONVERION_BALANCE_RECHARGE_CARD'),
    POINT_LOG: reads('POINT_LOG'),
    BALCNE_LOG: reads('BALANCE_LOG'),
    POINTS_LOG: reads('POINT_LOG'),
  },
  'VantoroOrder.php': {
    GET_FOREIGN_CARD_CHARGE: reads('GET_FOREIGN_CARD_CHARGE', get),
    MEMBER_FINANCE_INFO: reads('MEMBER_FINANCE_INFO'),
    ASK_PAYMENT_S: special('ASK_PAYMENT_S', { fromForm: cardPayment, fromPayPage: { ...cardPayment, adds: 'token' } }),
    CANCEL_ORDERS: changes('CANCEL_ORDERS', miniProgramJson),
    EDIT_PARTICIPATOR: changes('EDIT_PARTICIPATOR'),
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
    ADD_ORDER_REMARK: changes('ADD_ORDER_REMARK'),
  },
  'VantoroOrderShort.php': {
    VANTOROORDERSHORT: reads('parseOrderShortUrl'),
  },
  'VantoroOrderUnion.php': {
    GET_MY_TRIP: reads('GET_MY_TRIP'),
    GET_ORDER_LISTS: reads('INDEX'),
    HOTEL_ORDER_DETAIL: reads('INDEX'),
  },
  'VantoroPayment.php': {
    PAYMENT: special('PAYMENT', { order: orderJson, card: { ...miniProgramJson, adds: 'token' } }),
    SECRET_TRADE_KEY: special('SECRET_TRADE_KEY'),
  },
  'VantoroRoute.php': {
    GET_CAR_INDEX: reads('GET_CAR_INDEX'),
    GET_ROUTE_INFO: reads('GET_ROUTE_INFO'),
    SUBMIT_ROUTE_EVAL: changes('SUBMIT_ROUTE_EVAL', miniProgramMemberJson),
    GET_ROUTE_PRICE: reads('GET_ROUTE_PRICE'),
    GET_ROUTE_EVAL: reads('GET_ROUTE_EVAL'),
  },
  'VantoroShop.php': {
    BASE_DATA: reads('BASE_DATA'),
    CATEGORY_GOODS: reads('CATEGORY_GOODS'),
    HOME_BANNER: reads('HOME_BANNER'),
    GOODS_DETAIL: reads('GOODS_DETAIL'),
  },
  'VantoroShopOrder.php': {
    SUBMIT_ORDER: special('SUBMIT_ORDER', orderJson),
    SHOP_ORDER_DETAIL: reads('ORDER_DETAIL'),
    SHOP_ORDER_LIST: reads('ORDER_LIST'),
  },
  'VantoroSysArea.php': {
    GET_HOT_AREA_APP: reads('GET_HOT_AREA_APP'),
    GET_HOT_AREA_LIST: reads('GET_HOT_AREA_LIST'),
    GET_HOT_LIST: reads('GET_HOT_LIST'),
    GET_HOT_GOLF_LIST: reads('GET_HOT_GOLF_LIST'),
  },
  'VantoroSystem.php': {
    GET_WEATHER: reads('GET_WEATHER'),
    GET_SYSTEM_CURRENCY: reads('GET_SYSTEM_CURRENCY'),
  },
  'VantoroTop.php': {
    HOT_AREA: reads('HOT_AREA'),
    TOP100AREACHILDREN: reads('areaChildren'),
    TOP100AREA: reads('area'),
    TOP100INDEX: reads('index'),
  },
  'VantoroTourism.php': {
    GET_AREA_DATA_V2: reads('GET_AREA_DATA_V2'),
    GET_AREA_DATA: reads('GET_AREA_DATA'),
    KEYWORD_TOURISM_V2: reads('KEYWORD_TOURISM_V2', get),
    TRAVEL_UNION_LIST: reads('TRAVEL_UNION_LIST'),
    GET_TRIP_BANNER_LIST: reads('GET_TRIP_BANNER_LIST'),
    PRE_SEEK_TOURISM_INFO: reads('PRE_SEEK_TOURISM_INFO'),
    SEE_ORDER_INFO: reads('SEE_ORDER_INFO'),
    CANCEL_RULE: changes('CANCEL_RULE', miniProgramJson),
    AREA_CONFIG: reads('GET_AREA_DATA'),
  },
  'VantoroTravel.php': {
    TRAVEL_ONE: reads('TRAVEL_ONE'),
    TRAVEL_INFO: reads('TRAVEL_INFO'),
    TRAVEL_TWO: special('TRAVEL_TWO'),
    GET_PRICE_ROOM: reads('GET_PRICE_ROOM'),
    TRAVEL_FOUR: special('TRAVEL_FOUR', json),
  },
  'VantoroTravelActivity.php': {
    HOT_TRAVEL_ACTIVITY_LIST: reads('HOT_TRAVEL_ACTIVITY_LIST'),
  },
  'VantoroTravelActivityNew.php': {
    INDEX_BANNER_LIST: reads('HOT_TRAVEL_ACTIVITY_LIST'),
  },
  'VantoroTravelsCar.php': {
    ORDER_CAR_INFO: reads('ORDER_CAR_INFO'),
    GET_DATA_FOR_SEARCH: reads('GET_DATA_FOR_SEARCH'),
    SEARCH_ROUTE_LIST: reads('SEARCH_ROUTE_LIST'),
    SEARCH_CAR_LIST: reads('SEARCH_CAR_LIST', bareJson),
    BEFORE_ORDER_DATA: reads('BEFORE_ORDER_DATA', bareJson),
    SUBMIT_ROUTE_CAR_ORDER: special('SUBMIT_ROUTE_CAR_ORDER', orderJson),
    CAR_KEYWORD_SEARCH: reads('KEYWORD_SEARCH'),
  },
  'VantoroUnifyOrder.php': {
    CALC_ORDER_REFUND: reads('CALC_ORDER_REFUND'),
    REFUND_INFO_OTHER: reads('CALC_ORDER_REFUND'),
    SUBMIT_REFUND_ORDER: changes('SUBMIT_ORDER_REFUND'),
    CANCEL_SKIING_ORDER: changes('CANCEL_ORDER', miniProgramJson),
    SUBMIT_CANCEL_ORDER: changes('CANCEL_ORDER'),
  },
  'VantoroUser.php': {
    WECHAT_BIND: special('WECHAT_BIND'),
    WEIXIN_USERINFO: special('WEIXIN_USERINFO'),
    CHECK_REGISTER_STATUS: reads('CHECK_REGISTER_STATUS'),
    REGISTER_PWD: special('REGISTER_PWD'),
    EMAIL_CODE_CHECK: special('EMAIL_CODE_CHECK'),
    EMAIL_REGISTER: special('EMAIL_REGISTER'),
    USER_AMEND_PWD: special('USER_AMEND_PWD'),
    GET_CONTACT_URL: reads('GET_CONTACT_URL'),
    USER_GET_VERIFYCODE: special('USER_GET_VERIFYCODE'),
    USER_RESET_PWD: special('USER_RESET_PWD'),
    CHANGE_CURRENCY: changes('CHANGE_CURRENCY'),
    GET_MEMBER_AVATAR: reads('GET_MEMBER_AVATAR', get),
    GET_RANDOM_NAME: reads('GET_RANDOM_NAME', get),
    GET_USER_AGREEMENT: reads('GET_USER_AGREEMENT'),
    LOGIN: special('USER_LOGIN'),
    GET_SMS_LOGIN_CODE: special('GET_LOGIN_SMS_CODE'),
    SMS_LOGIN: special('LOGIN_WITH_SMS_CODE'),
    LOG_OUT: special('USER_LOGOUT'),
    WAP_PAGE_URL: reads('GET_CONTACT_URL'),
    GET_EMAIL_CODE: special('REGISTER_EMAIL_SEND'),
  },
  'VantoroUserHistorySearch.php': {
    GET_USER_HISTORY: reads('GET_USER_HISTORY'),
  },
  'VantoroUserPointsTask.php': {
    GET_TASK_LIST: reads('GET_TASK_LIST'),
  },
  'VantoroVersion.php': {
    FEEDBACK: changes('FEEDBACK', miniProgramMemberJson),
    GET_VERSION_ANDROID: reads('GET_VERSION_ANDROID'),
    GET_FEEDBACK_LIST: reads('GET_FEEDBACK_LIST'),
  },
  'VantoroWeapp.php': {
    COMBO_DETAIL: reads('COMBO_DETAIL'),
    COMBOLIST: reads('getComboList'),
  },
  'VantoroWeappVt.php': {
    LIMIT_COMBO_ORDER_INFO: reads('LIMIT_COMBO_ORDER_INFO'),
    COMBO_SUBMIT_ORDER: special('COMBO_SUBMIT_ORDER'),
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

type Scripts = (typeof commands)[keyof typeof commands]
type Merged<T> = (T extends unknown ? (one: T) => void : never) extends (all: infer All) => void ? All : never
type Rows = Merged<Scripts> & typeof hotelPaths & typeof webActions & typeof uploadPolicy
export type EndpointKey = keyof Rows & string

export type ChangingKey = { [Key in EndpointKey]: Rows[Key][0] extends 'changes' ? Key : never }[EndpointKey]

/** The names of a command's ways if there are several. */
export type WayOf<Key> = Key extends EndpointKey
  ? Rows[Key][2] extends Way
    ? undefined
    : keyof Rows[Key][2]
  : undefined

const addresses: Record<string, string> = {
  APPID: settings.wechatAppId,
  HOST: settings.appApi,
  WAP_HOST: settings.webHost,
}
const ways: Record<string, Way | Record<string, Way>> = {}
/** A plain loop, as it runs during the app's start and is much faster than `Object.entries`. */
const add = (base: string, rows: Record<string, Row<string, Way | Record<string, Way>>>) => {
  for (const key in rows) {
    const [, name, how] = rows[key]!
    addresses[key] = base + name
    ways[key] = how
  }
}
for (const [script, rows] of Object.entries(commands)) add(`${settings.appApi}${script}?cmd=`, rows)
add(settings.appApi, uploadPolicy)
add(settings.hotelApi, hotelPaths)
add(settings.webHost, webActions)

/** The booking service's addresses by key. */
export const $apiurl = addresses as Readonly<Record<EndpointKey | 'APPID' | 'HOST' | 'WAP_HOST', string>>

/** How a command is sent, by the names of its ways if there are several. */
export const waysOf = (key: EndpointKey): Record<string, Way> => {
  const how = ways[key]!
  return typeof how.header === 'function' ? { only: how as Way } : (how as Record<string, Way>)
}
