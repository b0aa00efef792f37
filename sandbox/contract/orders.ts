/**
 * Contract text for listing, cancelling and refunding orders of all kinds, and for the member's
 * trips. The rows of GET_ORDER_LISTS list the fields of every kind of order together; pruning only
 * removes unlisted fields, so a hotel row without golf fields is fine. `tel?` and `verify_code?`
 * are optional separately, and sending one without the other passes. In CANCEL_ORDERS `type` is
 * absent or 2: a request with type 3 is one difference from either line, and is reported against
 * the first as "must not have type".
 */
export const orders = `
CANCEL_ORDERS
  sent JSON SMALL order_id cancel_remark
  sent JSON SMALL order_id cancel_remark type=2
  read reason

CANCEL_SKIING_ORDER
  sent JSON SMALL order_id cancel_remark

GET_MY_TRIP
  sent page=1 rows=5
  read data { list_v2 { order_id order_types travel_order_type booking_day golf_course_name start_day end_day
    hotel_name diff_night base_image price_list { title } car_time combo_name start_vaild_time end_vaild_time
    begin_date end_date skiing_name } }

GET_ORDER_LISTS
  sent page=# rows=20
    order_types=ALL|BALL_ORDER|HOTEL_ORDER|CAR_ORDER|TOURISM_ORDER|SKIING_ORDER|MEMBERSHIP_ORDER|CARRENTAL_ORDER tel?
    verify_code?
  read data { list { order_id order_types create_at order_status order_status_s golf_course_id golf_course_name
    golf_course_name_en date_play_day date_tee_time number_of_players currency_code total_amount due_payment {
    currency_code amount } payment_type cancel customer_id payment hotel_order_status order_status_name remaining_time
    hotel_id hotel_name hotel_name_en plan_name diff_night currency_money button_info { is_to_pay is_again
    is_again_name is_to_pay_name is_apply_cancel } price_list { car_title car_num } car_time address due_amount
    button_cancel button_cancel_name button_pay_name travel_order_type order_status_str combo_name tourism_title
    start_vaild_time end_vaild_time begin_date end_date start_day end_day tourist_num traveler_num pay_btn
    pay_btn_show cancel_btn cancel_btn_show skiing_id skiing_plan_id price_id booking_date skiing_name
    booking_plan_name booking_num order_sn issuer_name card_name sub_title validity_time quantity } }

REFUND_INFO_OTHER
  sent order_id
  read data { paid_amount }

SUBMIT_REFUND_ORDER
  sent order_id refund_method=3
`
