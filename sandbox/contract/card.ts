/**
 * Describes the commands for gift cards and plans: listing, ordering, paying, setting a password
 * and reading the log. GET_VALID_GIFT_CARD_LIST reads the card_id that ADD_ORDER sends, and
 * PLAN_LIST reads the plan_id for SUBMIT_ENTITLE_ORDER. Both orders give an order_id, though
 * ADD_ORDER has it one level deeper, inside order_info. Two commands have two request forms:
 * SUBMIT_ENTITLE_ORDER with or without the share fields, and USER_QLM_LOG by page or by last_id.
 * Command names keep their own case, as ValidGiftCardPayment shows.
 */
export const card = `
ADD_ORDER
  sent card_id
  read data { order_info { order_id } }

DISCOUNT_DETAIL_LIST
  sent
  read data { discount_total_amount rows { product_name order_sn create_at discount_amount } }

GET_PHONE_CODE
  sent type=2 account
  read reason

GET_USER_GIFT_CARD_INFO
  sent
  read data { card_info { title intro rule balance valid_time_str total_saving } }

GET_VALID_GIFT_CARD_LIST
  sent language_type
  read data { card_list { card_id title intro rule recharge_amount validity pic btn_txt_color } }

ORDER_INFO
  sent order_id
  read data { plan_name payment { due_amount } }

PLAN_LIST
  sent plan_belong=0
  read data { plan_id plan_name plan_intro plan_rule first_price renew_price valid_period_months classify { pic
    btn_txt_color } }

SET_GC_PWD
  sent gc_pwd gc_pwd_c
  read reason

SUBMIT_ENTITLE_ORDER
  sent real_name plan_id order_from=1|2 token_share share_time
  sent real_name plan_id order_from=1|2
  read data { order_id }

USER_QLM_LOG
  sent page=# page_size=10
  sent type=2 last_id=0
  read data { log_list { log_title order_sn add_time class_type symbol currency money_number money saving_amount
    last_money } }

VERIFY_CODE
  sent code account
  read reason

ValidGiftCardPayment
  sent order_id payment_way=6|3|13 is_web=0 ext_params[app_id] ext_params[mode]=APP ext_params[open_id] is_uniapp=1
  read data { payment_params { appid noncestr package partnerid prepayid timestamp sign pay_info } }
`
