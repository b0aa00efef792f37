/**
 * Describes the commands for finding, buying and offering club memberships. The list and the
 * detail reply both give a price_id inside price_list, which M_BEFORE_MEMBERSHIP_ORDER and
 * M_SUBMIT_MEMBERSHIP_ORDER send; the membership itself is called id in the first and
 * membership_id in the second. The resulting order_id leads to M_MEMBERSHIP_ORDER_INFO.
 * M_SELL_BASE reads the brands and card types that M_SELL_CARD can send, and that command has no
 * read line. In the submit block, reason follows the closing brace and so lies beside data, not
 * inside it.
 */
export const clubMarket = `
GET_INDEX_DATA
  sent
  read data { area_list { region_id name } type_list { id type_name icon_img } brand_list { id logo } membership_list
    { id images name slogan score currency price } }

M_BEFORE_MEMBERSHIP_ORDER
  sent id price_id
  read data { title relation_type { title value } validity_time issuer_name card_type_name show_price min_quantity
    max_quantity buy_info pay_mode }

M_GET_MEMBERSHIP_INFO
  sent id
  read data { id name name_en media_list price_list { price_id name currency_type show_price type_value_name
    remain_num cancel_notice } relation_type { title value } issuer_id issuser_name brand_name slope course_style
    other_info publicity_content }

M_GET_MEMBERSHIP_ISSUER
  sent issuer_id
  read data { organization_name introduction }

M_GET_MEMBERSHIP_LIST
  sent id brand_id region_id type_id? page_size=20 page_number=#
  read data { membership_list { id main_img name name_en score type_value_icon slogan price_list { price_id name
    currency_type show_price type_value_name remain_num cancel_notice } } }

M_KEYWORD_SEARCH
  sent GET keyword
  read data { membership_list { id card_name keywords } brand_list { brand_id brand_name } region_list { region_id
    region_name place } }

M_MEMBERSHIP_ORDER_INFO
  sent order_id
  read data { card_name due_amount total_amount order_id order_status order_status_name pay_mode validity_time
    quantity issuer_name card_type currency_code show_price contact_name contact_phone contact_email create_time }

M_SELL_BASE
  sent
  read data { from { id name } brand_list { id name } card_type { id name } dynamic { id type_name values { id
    type_name } } }

M_SELL_CARD
  sent agree=1 brand_id card_type content= from is_anonymous= media_list order_from= remarks dynamic[]

M_SUBMIT_MEMBERSHIP_ORDER
  sent order_from=1 price_id quantity=# contact_name contact_phone contact_email business_type=1 membership_id remarks?
  read data { order_id paid } reason
`
