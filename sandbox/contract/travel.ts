/**
 * Lists the requests for trips, packages and themed lists, with the fields read of their answers.
 * Several "sent" lines are alternatives that keep values together: TRAVEL_UNION_LIST pairs
 * page_size=5 with tourism_type=1, and page_size=10 with no tourism_type. A "sent" with nothing
 * after it, as in GET_TRIP_LABEL_LIST, still counts as a request, one without fields. CANCEL_RULE
 * has no "read" line, so its read stays undefined. Only the first "read" line of a command counts,
 * so all fields belong in one, as in TRAVEL_UNION_LIST, where reason follows the closing brace of
 * data.
 */
export const travel = `
CANCEL_RULE
  sent JSON SMALL order_id cancel_remark

COMBO_DETAIL
  sent combo_id
  read data { title_img special_price end_time start_time combo_name combo_vice_title start_vaild_time end_vaild_time
    combo_no combo_detail act_rule course_intr relation_list { id type image evaluate_star score name name_en } wxa_id
    min_quantity share_url }

COMBO_SUBMIT_ORDER
  sent combo_id tel area_code special_buy=1 order_from=# order_remark quantity=# linker_name
  read reason data { order_id }

CREATE_TRIP_ORDER
  sent tourism_id player_name player_phone area_code? player_email begin_date adult_num=# order_remark order_from=#
  read reason data { order_id }

GETBANNERRELATIONLISTV2
  sent relation_type=2 trip_banner_id page=1 page_size=12
  sent relation_type=3 trip_banner_id page=# page_size=10
  sent relation_type=4 trip_banner_id page=# page_size=10
  sent relation_type=1 trip_banner_id page=# page_size=10
  sent relation_type=5 trip_banner_id page=# page_size=10
  read data { list { id img title area_title price { currency_code prepay_price } original_price surplus_time score
    review_num combo_type vice_title title_en address star_rating } header { img { img } url snapshot_url
    trip_banner_title trip_banner_subtitle trip_banner_content } share { title url content img_thumb } }

GET_ACTIVITY_LIST_V3
  sent plan_type=COURSE
  sent
  sent plan_type=SKIING
  read data { limit_discount { wxa_id title_img surplus_time combo_name region_name special_price combo_price
    combo_vice_title } banner_list { banner_list { list { img trip_banner_title trip_banner_subtitle trip_banner_id }
    } function_list { list { img trip_banner_title trip_banner_id } } free_list { list { img trip_banner_title
    trip_banner_subtitle trip_banner_id } } } new_vantoro_selection { img title vice_title price data { url_type
    golfid } } }

GET_BANNER_RELATION_LIST
  sent trip_banner_id price_sort=0|1|2|3 tag_ids page=# page_size=10
  read data { header { img { img } url snapshot_url trip_banner_title trip_banner_content } list { id combo_type img
    tag_id trip_label_name_arr title vice_title play_ball_price price } }

GET_PRICE_ROOM
  sent travel_date tourism_id travel_num=#
  read data { total_price }

GET_THEME_ACTIVITY_LISTL
  sent theme_id theme_title
  read data { list { img tag_id title subheading vice_title price data { url_type golfid } } }

GET_TRIP_LABEL_LIST
  sent
  read data

KEYWORD_TOURISM_V2
  sent GET keyword
  read area_list { region_id region_name place region_type } tourism_list { id title } tourism_travel_list { id title
    }

LIMIT_COMBO_ORDER_INFO
  sent order_id
  read data { due_amount remaining_time order_id order_status order_status_str total_amount start_vaild_time
    end_vaild_time combo_info { wxa_id combo_name title_img } buy_code_info { buy_code code_status status_title }
    linker_name tel order_remark }

PRE_SEEK_TOURISM_INFO
  sent tourism_id
  read reason data { title vice_title img_slide_s end_time agent_name product_number browse_num remain_num
    play_ball_price book_amount days brief item_info { item_name } hotel_info { hotel_name } trips_list { trips_name }
    characteristic comment_list { user_name title score content } trip_info { days trip_info } cost_explain process
    reservation_explain cancel_rule share_info { title url content image } }

SEE_ORDER_INFO
  sent order_id
  read data { due_amount total_amount travel_title tourism_id order_id order_sn travel_sn order_status
    order_status_str cancel_btn_show pay_btn_show tourism_title travel_id travel_begin_day order_time begin_date
    end_date traveler_num traveler_list { name nation } contact_name contact_phone contact_email remark money_package
    reservation { class_course { attribute attribute_value } class_hotel { attribute attribute_value } } }

TRAVEL_FOUR
  sent JSON names countrys remarks serial_num name phone area_code? email tourism_id uuid total_price=# use_points=#
    order_source=#
  read data { order_id }

TRAVEL_INFO
  sent tourism_id
  read reason share { url content } data { travel_info { title travel_sn browse_num lowest_price recom_reason
    product_detail cost_explain book_notice book_process clause_explain image } img_list { img } data_list {
    travel_date share_price } }

TRAVEL_ONE
  sent tourism_id date num uuid
  read data { travel_info { title travel_sn price_type } num travel_date total_price hotel_list { hotel { city
    check_date_m check_out_date_m hotel_name address image room_name bed_type is_breakfast room_num_min room_num_max
    room_num_price travel_hotel_id } } course_list { city_name play_num play_date_m course_name address_detail
    service_content_img_arr_pc image tee_time { time_name time } travel_course_id } service_arr { give { type_name
    service_name unit_count total_price } product { type_name service_name total_unit unit_count selected unit_price
    total_price travel_service_id add_time } } service_city { city_name service_list { type_name service_name
    total_unit unit_count selected unit_price city_id } } }

TRAVEL_TWO
  sent tourism_id total_price=# uuid=1 hotel[] hotel_num[] hotel_price[] course[] course_time[] product
    product_num product_price product_date city city_num city_price city_date
  read reason

TRAVEL_UNION_LIST
  sent page=# page_size=10 keyword region regionLevel
  sent tourism_type=1 page=# page_size=5 keyword region regionLevel
  read data { id combo_type img tag_id trip_label_name_arr title vice_title play_ball_price price browse_num } reason

TRIP_ORDER_INFO
  sent order_id
  read data { due_amount total_amount paid_amount order_id order_sn tourism_info { title tourism_id img } order_status
    order_status_str order_description begin_date end_date player_name player_phone player_email order_remark
    cancel_rule }
`
