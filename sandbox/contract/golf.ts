/**
 * Describes the commands for finding, viewing and booking golf courses. A golf_course_id from
 * GOLF_LIST opens COURSE_DETAIL, whose combo_list gives the id sent as combo_id to
 * COURSE_COMBO_DETAIL and GOLF_BEFORE_ORDER; the latter reads ordersId, while later commands send
 * order_id. Its four forms differ in the card used, in bracketed player fields or in JSON, so a
 * shared parameter must be edited in each. Replies vary in shape: orderInfo and golfList stand
 * where others have data. Spelling counts too, as GOLF_LIST has both orderBy and orderby. Braces
 * run across lines and must stay balanced.
 */
export const golf = `
ACTIVITIES
  sent plan_type=COURSE page=# page_size=5
  read data { data { golfid } img img_height addr title subheading score review_num min_price { currency_code
    prepay_price } } count

ADD_ORDER_REMARK
  sent order_id remark_detail

COURSE_COMBO_DETAIL
  sent combo_id
  read data { data { id golf_course_id golf_course_name golf_course_name_en bdate bdate_time service_item_name
    service_content_img set_meal_explain course_cancel_rule sync_platform_code time_long min_number_of_player
    max_number_of_player time_list_arr {  } is_prepay is_cash is_fee show_price prepay_price_advpay prepay_price
    fee_advpay deposit fee_cash_adv qlm_discount_money is_member_level_discount member_level_price { level_code
    level_price original_price } currency_code local_currency local_currency_price { show_price prepay_price_advpay
    deposit fee_cash_adv qlm_discount_money level_price } point_amount { use_points point_money } points_reward
    surcharge_info { name_id name img_url surcharge_type surcharge_price is_force } } qlm_info { is_qlm_user balance
    is_qlm_discount qlm_discount_money real_name } qlm_entitlement_card { card_status } }

COURSE_DETAIL
  sent golf_course_id playDate is_uniapp=1
  sent golf_course_id playDate?
  read data { id course_index_id course_name course_name_en total_eval { general_eval_point peop_total } course_video
    { video_url image_url } images course_longitude course_latitude display_address course_claim phone combo_list { id
    course_status course_status_msg time_begin time_to time_long is_fee sync_platform_type special_original_price
    service_content_img service_content_title service_item_name service_item_rule cancel_type currency_code show_price
    is_member_level_discount member_level_price { level_price level_icon concessions } local_currency_price {
    level_price show_price qlm_price fee_cash_adv prepay_price } is_qlm_discount qlm_discount_money deposit
    fee_cash_adv is_prepay is_cash prepay_price point_money give_coupon_info { type_id total_value title_str apply_lan
    } points_reward } local_currency limit_discount_list { id img_url title vice_title surplus_time currency_code
    special_price } ball_and_hotel_list { id img_url title vice_title currency_code show_price } trip_list { id
    img_url title vice_title currency_code show_price } nearby_hotel_list { hotel_id img_url hotel_score hotel_name
    star_rating currency_code reference_price } car_list { route_id route_img route_name currency price }
    recommend_course_list { id image course_name currency_code low_price } holes par distance rating slope
    course_style designer build_time introduction_detail ball_path_img_list { images_url } golf_service_gr {
    addition_type item_name golf_service { icon_url icon_name currency_code price } } is_collection share { url
    content img_thumb } course_policy golf_course_name_en }

COURSE_ORDER_DETAIL
  sent order_id
  read orderInfo { order_sn order_status payment_type pay_final_time order_time currency_code total_amount due_amount
    local_due_amount online_paid_amount cash_amount money_point member_level_discount_offer money_preferential
    money_qlm participator player_list_addition { tee_time count player_list { name } } player_name player_phone
    remark { remark_detail } last_cancel_time course_name share { url content img_thumb } reservation { golf_course_id
    golf_course_name golf_course_name_en address bdate_time tee_time number_of_players current_unit_price deposit
    price_adv surcharge_info { name image price times } service_content_img service_content_title points_reward
    item_rule course_cancel_rule supplement_policy bdate id } order_id rmb_pay_money }

COURSE_PRICE_LIST
  sent course_id
  read data { combo_list { bdate result currency_code } }

EDIT_PARTICIPATOR
  sent order_id player_name[0]
  read msg

GETBALLPATHIMAGES
  sent GET language_type course_id course_index_id
  read data { id name ball_path_thumbnail ball_path_video design_image_list real_image_list }

GETCOMMENTIMAGESNEW
  sent GET language_type course_id course_index_id page=# nums=10
  read data { list { img content } total }

GETOFFICIALIMAGES
  sent GET language_type course_id course_index_id
  read data { video_list { image_url video_url } labels { label_id label_name nums image_list } image_list {
    images_url } }

GET_COURSE_HOTEL_LIST
  sent course_id
  read data { hotel_id img_url hotel_score hotel_name star_rating currency_code reference_price }

GET_COURSE_RELATED_NEWS_LIST
  sent course_id
  read data { new_id title_img title avatar author_name }

GET_HOT_GOLF_LIST
  sent
  read data { head_image { image addr region_id } area_type { name list { name image { image region_name region_id
    addr } list { name list { region_name region_id addr } } } } }

GOLF_BEFORE_ORDER
  sent payType=PAY_TYPE_PREPAY|PAY_TYPE_CASHPAY|PAY_TYPE_PREPAY_FEE| golf_course_id combo_id players? playTeeTime?
    playPeopleCount?=# qlm_discount_money=# qlm_category=QLM_GIFT_CARD gift_card_pwd linkMan linkEmail contactTel
    comments player_list check_type=1| points coupon_no pinyin surcharge appVersion is_wechat_addable=1|
  sent payType=PAY_TYPE_PREPAY|PAY_TYPE_CASHPAY|PAY_TYPE_PREPAY_FEE| golf_course_id combo_id players? playTeeTime?
    playPeopleCount?=# qlm_discount_money=# qlm_category=QLM_ENTITLEMENT_CARD linkMan linkEmail contactTel comments
    player_list check_type=1| points coupon_no pinyin surcharge appVersion is_wechat_addable=1|
  sent payType=PAY_TYPE_PREPAY|PAY_TYPE_CASHPAY|PAY_TYPE_PREPAY_FEE| golf_course_id combo_id playPeopleCount=# linkMan
    linkEmail contactTel comments player_list[][play_time] player_list[][player_num] player_list[][player_names][]
    player_list[][player_pinyins][] player_list[][detail_str] points coupon_no pinyin[] appVersion
    is_wechat_addable=1|
  sent JSON SMALL payType=PAY_TYPE_PREPAY|PAY_TYPE_CASHPAY|PAY_TYPE_PREPAY_FEE| golf_course_id combo_id players
    playTeeTime playPeopleCount=# linkMan linkEmail contactTel comments player_list points coupon_no pinyin surcharge
    member_level_price appVersion is_wechat_addable=1|
  read status reason ordersId

GOLF_LIST
  sent keyword region playDate page_size=# page=#
    orderBy=DEFAULT|PRICE_DESC|PRICE_ASC|GENERANCE_EVAL|DISTANCE_ASC|DISTANCE_DESC language_type playTime?=1|2
    price?=1|2|3|4 payType?=1|2 is_show_fee=1 is_uniapp=1
  sent latitude longitude playDate page_size=20 page=#
    orderBy=DEFAULT|PRICE_DESC|PRICE_ASC|GENERANCE_EVAL|DISTANCE_ASC|DISTANCE_DESC language_type playTime?=1|2
    price?=1|2|3|4 payType?=1|2 distance?=150000|80000|50000|30000 is_show_fee=1 is_uniapp=1
  sent latitude longitude playDate page_size page
    orderby?=DEFAULT|PRICE_DESC|PRICE_ASC|GENERANCE_EVAL|DISTANCE_ASC|DISTANCE_DESC playTime? price? payType?
  sent keyword playDate page_size region page
    orderby?=DEFAULT|PRICE_DESC|PRICE_ASC|GENERANCE_EVAL|DISTANCE_ASC|DISTANCE_DESC playTime? price? payType?
  sent keyword playDate page_size page
  read golfList { golf_course_id golf_course_name golf_course_name_en is_collection is_recommend images org_image
    lowest_price_30days { price currency_code date } distance general_eval_point eval_num have_nearby_hotel
    have_car_route local_currency configured_date_counter comboList { id course_status course_status_msg time_begin
    time_to time_long is_fee sync_platform_type special_original_price service_content_img service_content_title
    service_item_name service_item_rule cancel_type currency_code show_price is_member_level_discount
    member_level_price { level_price level_icon concessions } local_currency_price { level_price show_price qlm_price
    fee_cash_adv prepay_price } is_qlm_discount qlm_discount_money deposit fee_cash_adv is_prepay is_cash prepay_price
    point_money give_coupon_info { type_id total_value title_str apply_lan } points_reward } limit_discount_list { id
    img_url title currency_code special_price surplus_time } ball_and_hotel_list { id img_url title currency_code
    show_price } trip_list { id img_url title currency_code show_price } golf_course_latitude golf_course_longitude
    address_detail price currency_code abbr } filter { course_total combo_total } share { title url content img_thumb
    }

REFUND_INFO_GOLF
  sent order_id
  read data { qlm { money_paid } balance { money_paid } }

SEARCH_COURSE_BY_KEYWORD
  sent GET keyword playDate is_landmark=1
  sent GET keyword playDate
  read area_list { region_id region_name place course_counter } course_list { id course_name place } landmark_list {
    name address location { lat lng } } landmark_list_abroad { name address location { lat lng } }

VANTOROORDERSHORT
  sent short_code
  read data { order_sn order_status order_status_s payment_type payment_type_s order_time currency_code total_amount
    due_amount online_paid_amount cash_amount money_point member_level_discount_offer money_preferential money_qlm
    participator player_list_addition { tee_time player_list { name name_c } } player_name player_phone
    remark { remark_detail } reservation { golf_course_id golf_course_name golf_course_name_en address bdate_time tee_time number_of_players
    deposit price_adv service_content_img service_content_title course_policy course_cancel_rule supplement_policy } }
`
