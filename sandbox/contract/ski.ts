/**
 * Lists the requests for ski areas, their prices, weather and orders, with the fields read of the
 * answers. Braces nest the shapes and need white space around them, because readShape compares
 * whole words; line breaks inside a shape don't matter. One closing brace too many would end the
 * shape early and lose the fields after it. In GET_SKIING_DATE_PRICE, "*" stands where the keys of
 * data vary, and each value has currency_code and price. The index in
 * "sort_param_list[0][sort_name]" is removed on reading, which gives
 * "sort_param_list[][sort_name]", but "page_param[page_number]" stays, as only digits are removed.
 */
export const ski = `
BEFORE_SKIING_ORDER
  sent booking_date skiing_id skiing_plan_id price_id
  read code data { image skiing_name skiing_name_en booking_date_str booking_date_week plan_name plan_options_icon {
    image } booking_intro cancel_rule real_price show_price }

GET_HOT_SKIING
  sent
  read data { skiing_id image skiing_name skiing_info }

GET_SKIING_DATE_PRICE
  sent skiing_id
  read data { * { currency_code price } }

GET_SKIING_INFO
  sent skiing_id booking_date
  read data { skiing_name skiing_name_en full_address latitude longitude skiing_id skiing_score
    open_skiing_date_explain open_skiing_time_explain skiing_traffic media_list plan_list { plan_name
    plan_options_icon { image name } plan_options_str booking_intro cancel_type cancel_rule price_type show_price
    skiing_id skiing_plan_id price_id } trip_list { id title vice_title currency_code show_price } limit_discount_list
    { id img_url title vice_title surplus_time currency_code special_price show_price } nearby_hotel_list { hotel_id
    img_url hotel_score hotel_name star_rating currency_code reference_price } eval_list { avatar nick_name
    rating_overall content } is_collection share { url content } image skiing_info ski_info { primary_ramp
    intermediate_ramp advanced_ramp uncompressed_snow pressure_snow cat_jumping_ski number_of_slopes ski_length
    height_drop wave maximum_slope snow_thickness snow_quality runs_image_list } skiing_facility { facility_name
    facility_info } cableway_info { cable_car_brand cable_car_capacity total_length_of_cableway } checkbox_cable_car {
    icon count dict_comment } checkbox_service { child { icon } } }

GET_SKIING_LIST
  sent booking_date region_id skiing_id page_param[page_number] page_param[page_size] sort_param_list[0][sort_name]
    sort_param_list[0][sort_order]
  read data { skiing_list { skiing_id skiing_name skiing_name_en skiing_score skiing_review_count low_price
    currency_code days_of_setting_price longitude latitude image other_info { number_of_slopes ski_length
    number_of_cables maximum_slope } have_nearby_hotel have_car_route plan_list { skiing_id skiing_plan_id price_id
    plan_name plan_options_icon { image name } plan_options_str booking_intro cancel_type cancel_rule price_type
    show_price } open_skiing_date_explain trip_list { id title vice_title currency_code show_price }
    limit_discount_list { id title vice_title surplus_time currency_code special_price show_price } } skiing_total }

GET_WEATHER
  sent lon lat
  read data { daily { date_str work_str weather_icon_url weather_icon temp temp_min temp_max wind_speed rain } }

ORDER_DETAIL
  sent order_id
  read data { skiing_name skiing_name_en plan_name plan_options_icon { image } price due_amount order_id order_status
    order_status_name remaining_time create_at currency_code total_amount coupon_amount point_amount paid_amount
    contact_name contact_phone contact_email skiing_id booking_date skiing_plan_id price_id booking_num
    booking_plan_name booking_intro cancel_rule }

SKIING_KEYWORD_SEARCH
  sent GET keyword
  read data { region_list { region_id region_name region_name_full } skiing_list { skiing_id skiing_name } }

SUBMIT_SKIING_ORDER
  sent booking_date price_id booking_count=# contact_name contact_phone contact_email order_from=1 coupon_no points=#
    price_type=1 customer_remark
  read reason data { order_id }
`
