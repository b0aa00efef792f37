/**
 * Lists the requests about reviews and the fields read of their answers, in the notation that
 * readCommand reads. A command's name is followed by lines indented by exactly two spaces. Longer
 * indents continue the line above, so a "sent" indented by four would become a field name, and a
 * continuation indented by two would be dropped, as it starts with neither "sent" nor "read". Each
 * "sent" line becomes one ValidRequest, a POST with a form unless it says GET, JSON or FILES.
 * "is_anonymous=1|0" gives the values "1" and "0", and "sex?" an optional field without listed
 * values.
 */
export const reviews = `
COURSE_COMMENT_LIST
  sent course_id page_now=#
  read data { eval_list { data { avatar nick_name general_eval_point eval eval_time videos { url snapshot_url } images
    { img } admin_reply admin_reply_role } } } reason

COURSE_TOTAL_EVAL
  sent course_id
  read data { totalinfo { general_eval { percent peop_num } green_fairway course_diff caddie_service club_facilities
    catering_qlty companion { peop_num } } }

CREATE_REVIEW
  sent skiing_id content rating_overall=# rating_snow_quality=# rating_snow_road=# rating_cable_car=# rating_waiter=#
    rating_traffic=# rating_price=# rating_health=# rating_food=# is_anonymous=1|0 media_list order_id

GET_REVIEW_LIST
  sent skiing_id page_now=# page_size=5 is_all_language=1|0
  read reason data { data { avatar nick_name create_at rating_overall content video_list { url snapshot_url } img_list
    { img } rating_snow_quality rating_snow_road rating_cable_car rating_waiter rating_traffic rating_price
    rating_health rating_food } }

GET_ROUTE_EVAL
  sent route_id page=#
  sent route_id
  read data { data { avatar nick_name eval_time general_eval_point eval video { url snapshot_url } image admin_reply
    admin_reply_role } data_count }

GET_USER_REVIEW_LIST
  sent page_now=# page_size=20
  read reason data { data { data { skiing_name rating_overall rating_snow_quality rating_snow_road rating_cable_car
    rating_waiter rating_traffic rating_price rating_health rating_food content video_list { url snapshot_url }
    img_list { img } create_at point admin_reply admin_reply_time pole_num } } }

HOTEL_EVAL
  sent JSON SMALL hotel_id content lan_type order_id rating_overall=# rating_service=# rating_cleanliness=#
    rating_location=# rating_facility=# media_list is_anonymous=1|0
  read msg

HOTEL_EVALISTS
  sent GET SMALL page=# lan_type
  read msg data { rows { hotel_name rating_overall rating_cleanliness rating_service rating_facility rating_location
    content video_list { url snapshot_url } img_list { img } create_at point admin_reply admin_reply_time pole_num } }

HOTEL_EVAL_LISTS
  sent GET hotel_id page=# lan_type
  sent GET hotel_id lan_type page?=
  read msg data { reviews { rows { avatar nick_name create_at rating_overall content videos { url snapshot_url }
    images { url } admin_reply admin_reply_role } } rating_total { rating_overall rating_cleanliness rating_service
    rating_location rating_facility } }

PERSONAL_EVAL_LIST
  sent page_now=#
  read data { eval_list { course_name general_eval_point green_fairway course_diff caddie_service club_facilities
    catering_qlty price_exp eval videos { url snapshot_url } images { img } eval_time point admin_reply
    admin_reply_time pole_num share_content share_url } }

SUBMIT_COURSE_EVAL
  sent JSON SMALL sex? age? golf_age? pole_num? play_freq? nmobile? course_id eval_title= eval companion=1|2|3|4|5
    green_fairway=# course_diff=# caddie_service=# club_facilities=# catering_qlty=# general_eval=# price_exp=#
    media_list is_anonymous=1|0 images= order_id
  read reason

SUBMIT_ROUTE_EVAL
  sent JSON SMALL route_id eval car_service=# driver_service=# general_eval=# is_anonymous=1|0 media_list order_id
`
