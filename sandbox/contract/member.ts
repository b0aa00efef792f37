/**
 * Contract text for the member's account: profile, friends, wallet, coupons, points, collections
 * and feedback. Names are matched letter for letter, so spellings such as BALCNE_LOG and
 * `system_tpye` must stay as the requests have them. MEMBER_FINANCE_INFO accepts types 0, 1, 2 and
 * 4; type 3 is one difference away from each line and is reported as "must have type=0", the
 * first. SUBMIT_USER_INFO marks no field as optional, so a blank answer still has to be sent.
 * Collecting a hotel goes through HTOTEL_ISCOLLECT as JSON, while courses and ski areas use a form
 * with UPDATE_COLLECTION_STATUS.
 */
export const member = `
BALCNE_LOG
  sent type=2 last_id=0
  read data { class_type class_type_str add_time_fmt symbol currency money order_sn }

BINDCID
  sent cid

BIND_COUPON
  sent type=0 coupon_no course_id=0
  read reason

CHANGE_CURRENCY
  sent
  read succeed reason currency_code

CONVERION_BALANCE_RECHARGE_CARD
  sent card_secret
  read reason

CREATE_FRIEND
  sent email area_code mobile_phone friend_name is_send_msg=0|1

DELETE_FRIEND
  sent friend_id
  read reason

FEEDBACK
  sent JSON SMALL contact content system_tpye=2 system_info version image_list video_url contact_name

GET_COLLECTION_LIST
  sent collection_type=|COURSE|HOTEL|SKIING|TRAVEL page_now=# page_size=5
  read data { list { collect_type collect_id collect_name image review_total_point review_total_count price } } reason

GET_FEEDBACK_LIST
  sent page=# page_size=#
  read data { feedback_status status_name create_time note video_list { snapshot_url url } img_list is_reward_points }
    total

GET_FRIEND_INFO
  sent friend_id
  read data { friend_id friend_name area_code mobile_phone email is_send_msg }

GET_FRIEND_LIST
  sent
  read data { friend_name friend_id }

GET_MEMBER_AVATAR
  sent GET
  read data { avatar_url }

GET_RANDOM_NAME
  sent GET
  read data { name }

GET_SYSTEM_CURRENCY
  sent data_type=2
  read succeed data { name symbol }

GET_TASK_LIST
  sent
  read data { daily_task { task_id task_name task_points task_description is_complete max_count } newbie_task {
    task_id task_name task_points task_description is_complete max_count } }

GET_VERSION_ANDROID
  sent
  read present_version lowest_version update_description package_bytes download_url

GROWTH_DETAIL_LIST
  sent page=1 pagesize=5
  read data { list { order_sn operation_ym operation_date } }

HTOTEL_ISCOLLECT
  sent JSON SMALL is_collection=1|0 collection_id collection_type=HOTEL currency_code lan_type

LOGOFF
  sent
  read reason

LOWEST_PRICE_PLAN
  sent
  read data { price }

MEMBER_FINANCE_INFO
  sent type=0
  sent type=1
  sent type=2
  sent type=4
  read data { qlm { qmx_status qmx_balance qlm_max_num qlm_card_type_name qlm_end_valid_time } qlm_entitlement_card {
    card_status max_player plan_id plan_name plan_intro plan_rule expire_date real_name pic background_color }
    points_rule total_points coupon_list { serial_num type amount_show precent_amount currency_code
    max_deduction_amount max_deduction_amount_str title_str_pc date_str apply_lan serial_str title_str } user_money
    level_points member_level_info { level_icon level_name } coupon_no { type amount_show currency_code
    max_deduction_amount max_deduction_amount_str title_str_pc date_str apply_lan serial_str } coupon_use_yes { type
    amount_show currency_code max_deduction_amount max_deduction_amount_str title_str_pc date_str apply_lan serial_str
    } order_use_no { type amount_show currency_code max_deduction_amount max_deduction_amount_str title_str_pc
    date_str apply_lan serial_str } }

MY_LEVEL_INFO
  sent
  read data { level_name level_icon background_img member_level_growth_score level_intro upgrade_to { level_name
    level_growth_score level_growth_diff background_img } }

POINT_LOG
  sent type=2|1|0 last_id
  read data { points_serial_id message created_at io_points } reason

RECHARGE_LIST
  sent
  read data { balance_recharge_id arrive_amounts remarks coupon { title_str } }

RECHARGE_ORDER_SUBMIT
  sent balance_recharge_id order_from=2
  read data { order_id money }

SUBMIT_USER_INFO
  sent avatar nick_name real_name sex=1|2 age golf_age=|-3|4-8|9-15|16-29|30-
    pole_num=|-72|73-79|80-89|90-99|100-109|110-119|120- play_freq=|1|2|3|4|5 birthday_years birthday_month
    is_hobby_golf=0|1 is_hobby_skiing=0|1 is_hobby_travel=0|1 skiing_years skiing_level skiing_frequency
    travel_frequency travel_type travel_every_time_days
  read reason

UPDATE_COLLECTION_STATUS
  sent is_collection=1|0 collection_id collection_type=COURSE
  sent is_collection=1|0 collection_id collection_type=SKIING

UPDATE_FRIEND
  sent email area_code mobile_phone friend_name is_send_msg=0|1 friend_id

USER_INFO
  sent
  read data { qlm_pwd nick_name avatar real_name mobile_phone email sex sex_tem age_tem birthday_years birthday_month
    is_hobby_golf is_hobby_skiing is_hobby_travel golf_age golf_age_tem pole_num pole_num_tem play_freq play_freq_tem
    skiing_years skiing_level skiing_frequency travel_frequency travel_type travel_every_time_days member_level_info {
    level_icon level_name } qmx_status qlm_entitlement_card { card_status plan_id plan_name plan_intro plan_rule
    expire_date } }
`
