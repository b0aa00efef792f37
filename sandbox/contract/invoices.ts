/**
 * Contract text for saved invoice titles, the orders that can be invoiced, and the invoices
 * themselves. INVOICE_ADD has one line for each `invoice_type`, as type 3 goes with
 * `customer_name` and type 2 with `invoice_rise` and the tax and account fields; merging them
 * would accept mixtures of both. In INVOICE_INFO the two lines differ only in the type, so a
 * request with type 1 is equally far from both and is reported against the first, as "must have
 * invoice_type=3".
 */
export const invoices = `
ADD_INVOICE_RECORDS
  sent invoice_type=1|2 invoice_num rise_name invoice_phone address_phone account invoice_account is_default=0|1
  read msg

DEL_INVOICE_RECORDS
  sent invoice_id=#
  read msg

EDIT_INVOICE_RECORDS
  sent invoice_type=1|2 invoice_num rise_name invoice_phone address_phone account invoice_account is_default=0|1
    invoice_id=#
  read msg

GET_INVOICE_RECORDS
  sent invoice_type=1|2 is_default=0
  sent
  read data { rise_name invoice_num address_phone invoice_phone account invoice_account remarks invoice_id
    invoice_type is_default }

GET_LIST
  sent invoice_type=2
  read data { month data { id travel_title order_type_name money_total start_time money_due } }

INVOICE_ADD
  sent invoice_type=3 customer_name email open_content remarks order_amount custom_amount open_detail=
    invoice_index_id[]
  sent invoice_type=2 invoice_rise=1|2 invoice_num rise_name email open_content remarks order_amount custom_amount=1|2
    invoice_phone address_phone account invoice_account open_detail= invoice_index_id[]
  read id msg

INVOICE_INFO
  sent id invoice_type=3
  sent id invoice_type=2
  read data { invoice_type invoice_type_name invoice_status_name email customer_name open_content_name order {
    order_sn order_type_name travel_title start_time money_total money_due } money_due remarks rise_name invoice_num
    account invoice_account address_phone invoice_phone }

INVOICE_LIST
  sent
  read data { id invoice_type invoice_type_name invoice_status_name date_time open_content_name money_due }

OPEN_CONTENT
  sent invoice_type=3
  sent invoice_type=2
  read data { id content }

SEARCH_TAX_NUMBER
  sent keyword
  read data { nsrmc nsrsbh }
`
