/**
 * Records which parameters the payment commands send and which reply fields are read, as one block
 * of text per command. A command's name stands at the margin, its lines are indented, and blank
 * lines part the blocks. Several sent lines are separate forms of one request: two forms of
 * ASK_PAYMENT_S differ in type=1 and type=2, and another fixes balance=0 and payment=9. Values
 * parted by a bar are alternatives. The secure_code read from SECRET_TRADE_KEY appears again as
 * secret[secure_code] in ASK_PAYMENT_S, so those blocks should be changed together.
 */
export const booking = `
ASK_PAYMENT_S
  sent type=1 order_id key balance=0 gift_card=# pay_pwd payment=9 ext_params[app_id] ext_params[mode]=APP
    ext_params[open_id]
  sent currency_type! type=1 order_id key? balance=# gift_card=# pay_pwd? payment=17|9|3|14|13 ext_params[app_id]
    ext_params[mode]=APP ext_params[open_id] is_uniapp=1 secret[password_enc]? secret[verify]? secret[secure_code]?
  sent currency_type! type=2 order_id key? balance=# gift_card=# pay_pwd? payment=17|9|3|14|13 ext_params[app_id]
    ext_params[mode]=APP ext_params[open_id] is_uniapp=1 secret[password_enc]? secret[verify]? secret[secure_code]?
  read pay_pwd_err reason data { resultCode pay_url wechat_pay { appid noncestr package partnerid prepayid timestamp
    sign error { err_code err_code_des } } ali { pay_info errCode qrCode mUrl } lakala { pay_url mUrl } }

GET_FOREIGN_CARD_CHARGE
  sent GET
  read data { ALLINPAY LAKALAPAY }

GET_USER_AGREEMENT
  sent code=golf_booking_service_agreement|personal_information_authorization_statement
  read data

PAYMENT
  sent JSON currency_type! order_id due_amount payment terminal=1|2 is_uniapp=1 secret?
  sent JSON SMALL currency_type! order_id due_amount=# payment terminal=1|2 is_uniapp=1
  read code reason data { resultCode pay_url third_party { consume { appid noncestr package partnerid prepayid
    timestamp sign pay_info mUrl qrCode pay_url errCode } } }

SECRET_TRADE_KEY
  sent order_id order_type
  read data { public_key timestamp secure_code }
`
