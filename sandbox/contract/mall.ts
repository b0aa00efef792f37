/**
 * Contract text for the points shop: its categories, goods, orders and their cancellation. `goods`
 * and `recipient` in SUBMIT_ORDER stand for everything nested under them, as the judge matches a
 * root name with all its bracketed paths. CATEGORY_GOODS takes any number as `page_number` but
 * only 8 as `page_size`, so a change of page size in the app needs a change here.
 * SUBMIT_CANCEL_ORDER has no `read` line, which leaves only the common reason and status fields of
 * its answer after pruning.
 */
export const mall = `
BASE_DATA
  sent
  read data { banner { image } category { category_id cover_image category_title category_small_title goods_total
    recommend { goods_id cover_image goods_title goods_points goods_price goods_reference_price } } }

CATEGORY_GOODS
  sent category_id order_by=DEFAULT|PRICE_DESC|PRICE_ASC|SALES_DESC page_number=# page_size=8
    pay_combo=ALL|POINTS|CURRENCY|COMBO
  read data { category_title page { page_total } goods_list { goods_id cover_image goods_title goods_points
    goods_price goods_reference_price } }

GOODS_DETAIL
  sent goods_id
  read data { goods_name img_list cover_image goods_points goods_price goods_reference_price category_area stock_num
    sold_num postage introduce rule_description exchange_limit goods_properties }

HOME_BANNER
  sent
  read data { data { cover_image title subtitle section_type section_url } }

SHOP_ORDER_DETAIL
  sent order_id
  read data { payment { due_amount total { price include_postage } paid { points price } } goods { goods_price image
    title goods_quantity goods_points } order_status { code name } order { order_id } recipient { name phone email
    region address } }

SHOP_ORDER_LIST
  sent page_number=#
  read data { orders { order_id create_time order_status { code name } goods { image title goods_quantity } payment {
    currency_code total { price include_postage } } } }

SUBMIT_CANCEL_ORDER
  sent order_id refund_method=2

SUBMIT_ORDER
  sent JSON currency_type! order_from=# goods recipient remark
  read data { paid order_id } code
`
