/**
 * Describes the exchange for booking a car with a route, from search to finished order. A route_id
 * found by a search is sent on for details, prices and the cars available, and BEFORE_ORDER_DATA
 * and SUBMIT_ROUTE_CAR_ORDER both send the dates and a route_car_list. The order_id read after
 * submitting is what ORDER_CAR_INFO sends. A star in braces, as in GET_ROUTE_PRICE, stands where a
 * field name would be, with the fields of each entry inside it. The word JSON after sent marks
 * some requests and is not a parameter, so it must stay ahead of the names.
 */
export const carService = `
BEFORE_ORDER_DATA
  sent JSON route_id region_id? start_date end_date date_list route_car_list
  read data { base_info { car_rule car_rule_cancel } everyday_list { price_list { route_name car_price_list {
    route_car_name route_car_num real_price } } price_all } }

CAR_KEYWORD_SEARCH
  sent keyword
  read data { place_list { region_id region_name region_name_full } route_list { route_id route_name } }

GET_CAR_INDEX
  sent
  read data { title list { route_id route_img route_addr route_name score eval_count currency price } }

GET_ROUTE_INFO
  sent route_id start_date
  read data { route_info { route_id route_name score route_addr route_explain route_img recommend_data { activity_id
    img activity_name subtitle play_ball_price } } car_list { route_car_id car_title currency price price_sum
    people_num res_num img_list } }

GET_ROUTE_PRICE
  sent route_id
  read data { * { currency_code price } }

ORDER_CAR_INFO
  sent order_id
  read data { order_id order_status order_status_name start_date end_date num_date car_time address create_time
    contact_name contact_phone stay_message car_driver price_list { title car_title car_num car_price } currency_code
    total_amount coupon_amount point_amount due_amount }

SEARCH_CAR_LIST
  sent JSON keyword? route_id region_id start_date end_date date_list
  read data { car_list { route_car_id car_title price_sum car_price_list people_num res_num img_list } everyday_list {
    days place_name start_date end_date route_list { route_name } } }

SEARCH_ROUTE_LIST
  sent start_date end_date route_id? region_id?
  read data { * { booking_date_str route_id route_name route_explain currency_code min_price eval_count route_img
    route_addr car_type recommend_list { activity_id img activity_name play_ball_price } } }

SUBMIT_ROUTE_CAR_ORDER
  sent JSON car_time_select contact_name contact_phone address stay_message order_from=1|2 route_id region_id?
    start_date end_date date_list route_car_list
  read data { order_id }
`
