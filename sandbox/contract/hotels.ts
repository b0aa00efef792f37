/**
 * Contract text for finding a hotel, viewing its rooms, booking, paying and cancelling. Several
 * `sent` lines under one command are alternatives, and a request has to fit one of them
 * completely. For example, HOTEL_DETAIL sent as GET with `lan_type` alone misses five fields of
 * the longer line but has one too many for the bare one, so the judge reports "must not have
 * lan_type". HOTEL_PAYMENT has to write `currency_type!` because the judge otherwise lets that
 * name pass as one the app adds to all requests. Blank lines separate commands, so a long entry
 * must wrap without one.
 */
export const hotels = `
GETALLLANDMARKTYPE
  sent currency_code lan_type city_id
  read data { id code type_name }

GETCITYCHILD
  sent currency_code lan_type region_id
  read data { region_id region_name }

GETLANDMARKBYTYPE
  sent currency_code lan_type type_id city_id
  read data { landmark_name latitude longitude child_list { child_name latitude longitude } }

HOTEL_CANCLE
  sent JSON SMALL order_id cancel_reason
  read msg

HOTEL_CREATE_ORDER
  sent JSON SMALL adults qlm_pwd= booking_plan_id room_type_id supplier_id hotel_id children contact_name email phone
    phone_area_code coupon_sn currency_code start_date end_date estimated_checkin_time filter lan_type order_type=1
    person_list room_count room_person=# total_price=#
  read msg data { order_id }

HOTEL_DETAIL
  sent GET
  sent GET lan_type start_date end_date room_count adults children
  read data { hotel_name hotel_name_en address latitude longitude hotel_id hotel_score star_rating main_pic
    banner_counter location_introduce is_collection share_info { url share_content } supplier_list hotel_introduce
    facilities_service { icon option_name option_value } hotel_notes fs_available_language { option_value { icon
    option_value } } fs_payment_method { option_value { icon } } }

HOTEL_IMAGES
  sent GET img_type=hotel_banner key_id
  read data { tag_list { code counter tag_name } img_list { img_url tag } }

HOTEL_INDEX_HOTLIST
  sent GET region_id show_hotel=1
  sent region_id= show_hotel=0
  read data { hot_area { region_id name img } hot_hotel { hotel_id main_img img_height hotel_name hotel_en_name
    address star_rating price } }

HOTEL_OPTIONS_V2
  sent GET currency_code lan_type
  read data { max_price currency_code options { items { code name } name code } brand { id name } }

HOTEL_ORDER_INFO
  sent GET SMALL lan_type
  read data { hotel_name hotel_name_en booking_start_time booking_end_time diff_number room_type_name bed_type
    plan_options total_amount_online currency_money total_amount order_sn order_id hotel_order_status
    order_status_name processing_time processing_msg remaining_time hotel_id plan_name booking_room_num meal_str
    hotel_payment_no create_at booking_start_time_str booking_end_time_str estimated_time_of_arrival
    checkin_person_list contact_name contact_phone email button_info { is_again is_cancel_order is_to_contact
    is_to_evaluate is_to_pay } qlm_discount_amount cancel_policy_info due_amount }

HOTEL_PAYMENT
  sent JSON SMALL language! currency_type! order_id payment_method=1|2|10 payment_mode=APP lan_type use_balance=0
    extra_param is_uniapp=1
  sent JSON SMALL currency_type! order_id payment_method=1|2|10 payment_mode=APP lan_type currency_code
    use_balance=1|0 use_qlm=1|0 qlm_pwd extra_param? is_uniapp=1
  sent JSON SMALL qlm_pwd payment_mode=APP currency_code lan_type order_id payment_method= use_balance=0 use_qlm=1
    currency_type!
  read data { third_party_consume_param { consume { appid noncestr package partnerid prepayid timestamp sign pay_info
    } } }

HOTEL_ROOM_BY_SUPPLIER
  sent JSON SMALL currency_code lan_type hotel_id start_date end_date room_count=# adults=# children supplier_id
  read data { room_type_list { room_type_id room_type_name min_price main_pic banner { img_url } supplier_id plan_list
    { booking_plan_id plan_name service_list { icon service_name } is_able_to_cancel cancel_rule currency_code
    prepay_price qlm_discount_amount tax_fee show_tax_fee plan_tag { tag_name color } surplus_room is_offer_meal
    room_bed_category bed_type } } }

HOTEL_ROOM_PRICE
  sent GET currency_code lan_type start_date end_date room_count adults children supplier_id room_type_id
    booking_plan_id room_person=#
  read msg data { hotel_info { main_pic hotel_name hotel_name_en star_rating hotel_score } room_type_info {
    room_type_name maximum_capacity } plan_info { plan_options package_total_price qlm_discount_price_per_room
    total_room_price booking_intro cancel_rule checkin_time_interval { value show_txt } } supplier_info {
    is_able_to_change_room } price_list { booking_date_str currency_code single_price_in_cny } }

HOTEL_SEARCH
  sent GET region_id region_name place_id date_from date_to room_count adults children page=1 page_size=20 price_from
    price_to sort_by filter_options lan_type current_code
  sent GET location region_id= region_name= place_id= date_from date_to room_count adults children page=1 page_size=20
    price_from price_to sort_by filter_options lan_type current_code
  sent GET currency_code lan_type price_from= price_to= sort_by=4|1|2|3|5 room_category= options= filter_options
    page=# region_id region_name place_id hotel_id= date_from date_to room_count adults children brand_id district_id
    location?
  sent GET currency_code lan_type date_from date_to room_count adults children location
  read data { hotel { hotel_id hotel_name hotel_name_en img_url score star_rating address longitude latitude min_price
    { price currency_code } extra_img distance facilities tax_fee meal_str } total }

HOTEL_SEARCH_KEYWORD
  sent GET keyword lan_type is_show_landmark=1
  sent GET keyword is_show_landmark=1
  read data { place { place_id place_name place_type location min_price name region_id } }

HOTEL_SECRET_TRADEKEY
  sent order_id
  read data { public_key timestamp secure_code }

REGION_SEARCH
  sent GET lan_type
  read data { grid_list { name city_list { name region_id } } }

USER_WALLET
  sent GET
  read data { qlm { is_open_up balance } }
`
