/**
 * Describes requests and replies for two sets of car rental commands, the second with names
 * starting in ZUCHE. In the first, a search yields a book_reference, which QUOTEDETAIL, TERMS and
 * CREATEORDER send, and an order yields the order_sn that the later order commands need. In the
 * second, ZUCHESEARCHBUILD yields a clid and ZUCHESEARCHLIST the id and bid of a package, and the
 * detail commands send all three. UPDATEDRIVER sends the fields of CREATEDRIVER plus an id.
 * ORDERLIST and ZUCHEORDERLIST read the same fields, so a change to one usually concerns the
 * other.
 */
export const carRental = `
BOOKINGCANCEL
  sent order_sn reason_id other_reason
  read reason

CANCELREASON
  sent
  read data { reason_id description }

CARRENTAL_SEARCH
  sent pickup_iata dropoff_iata pickup_date pickup_time dropoff_date dropoff_time citizen_country_code driver_age
    pickup_lng pickup_lat dropoff_lat dropoff_lng channel=m return_currency lang?=en|jp|de|fr|es
  read reason data { quote { vehicle_info { vehicle_name cartype_name passengers baggage doors transmission
    air_conditioner fuel_type image_url } quote_info { group_type } package_info { name } price_info { currency
    daily_price } reference_info { book_reference } } list { quote_info { vendor_image } package_info { name }
    price_info { currency daily_price } location_info { pickup { address } } reference_info { book_reference } } }

CREATEDRIVER
  sent chinese_name surname first_name date_of_birth nationality drivers_license_type credit_card_type is_self=1|0

CREATEORDER
  sent total_price currency driver_id vehicle_name image_url passengers pickup_name pickup_address pickup_lat
    pickup_lng pickup_date pickup_time dropoff_name dropoff_address dropoff_lat dropoff_lng dropoff_date dropoff_time
    days=# book_reference customer_title=Mr|Ms first_name last_name email telephone_area_code telephone_no
    citizen_country_code driver_age=# remark flight_no extra_service full_name mobile_local_area_code mobile_local
    details order_from=1
  read reason data { order_sn code }

CREDITCARD
  sent
  read data { name_fp image }

DRIVERLICENSE
  sent
  read data { id content }

DRIVERLIST
  sent
  read data { id chinese_name surname first_name date_of_birth nationality drivers_license_type credit_card_type
    is_self }

NATIONALITY
  sent
  read data { region_code region_en }

ORDERDETAIL
  sent order_sn
  read data { status currency total_price pay_amount order_sn create_time full_name email mobile mobile_local
    flight_no remark pickup_date pickup_time pickup_name pickup_address pickup_lat pickup_lng dropoff_date
    dropoff_time dropoff_name dropoff_address dropoff_lat dropoff_lng days image_url vehicle_name vehicle_info {
    passengers baggage doors transmission air_conditioner fuel_type } }

ORDERLIST
  sent page=# limit=5 status=-1|0|1|2
  read data { list { order_sn create_time status goods_info { car { carName } travel { pickup { dateTime pickupCn }
    dropoff { dateTime dropoffCn } } } total_amount vehicle_name pickup_date pickup_time pickup_address dropoff_date
    dropoff_time dropoff_address currency total_price } }

ORDERPAYINFO
  sent order_sn
  read data { order_sn order_type rmb_amount due_amount currency allinpay_addition_fee }

QUOTEDETAIL
  sent book_reference currency
  read reason data { details { vehicle_info { image_url vehicle_name passengers baggage doors transmission
    air_conditioner fuel_type } quote_info { group_type vendor_image } package_info { id name } insurance_info { name
    } pickup_date pickup_time dropoff_date dropoff_time location_info { pickup { name address lat lng open_time guide
    } dropoff { name address lat lng open_time guide } } price_info { total_price total_currency } driver_age {
    can_drive_age { min max } } tips other_info { phone_reqs flight_num_reqs notice } extra_service { name currency
    price max_count } reference_info { book_reference } } }

SEARCHCITY
  sent keywords
  read data { airport { id location_in iata latitude longitude airport_name city_name state_code region_name
    region_code } downtown { id location_in iata latitude longitude state_name vendor_name city_name state_code
    region_name region_code } }

TERMS
  sent book_reference
  read reason data

UPDATEDRIVER
  sent chinese_name surname first_name date_of_birth nationality drivers_license_type credit_card_type is_self=1|0 id

ZUCHEAGREEMENT
  sent clid id bid
  read data { content }

ZUCHEBASENOTE
  sent clid id bid
  read data { material { title content { subtitle data { title content { depositInfo { str img } titleInfo { subtitle
    } } } title content { depositInfo { str img } titleInfo { subtitle } } } } notice { title content } }

ZUCHECREATEORDER
  sent JSON SMALL clid id bid partnerPaymentCode=homezuchePartner totalAmount onlinePayAmount driver contact demand
    extras driver_id goods_info
  read reason data { order_sn code }

ZUCHEDRIVERAGE
  sent clid id bid
  read data { subtitle content }

ZUCHEDRIVERHELDTIME
  sent clid id bid
  read data { subtitle content }

ZUCHEDRIVERLICENSE
  sent clid id bid
  read data { selections { code selectText topDesc options { name desc } } }

ZUCHEMATERIAL
  sent
  read data { carGroupFixed { title content } carGroupSimilar { title content } }

ZUCHENOTICERENTAL
  sent clid id bid
  read data { list { name desc { title content } } }

ZUCHEORDERDETAIL
  sent order_sn
  read data { status online_pay_amount total_amount create_time contact_name contact_phone email mobile_local
    flight_no demand goods_info { id clid bid car { carImages carName groupType groupTypeCn attributes { value } }
    dealer { dealerPicFp dealerCn } travel { days pickup { dateTime pickupCn } dropoff { dateTime dropoffCn } } } }

ZUCHEORDERINFO
  sent order_sn
  read data { order_sn order_type rmb_amount due_amount allinpay_addition_fee currency lakalapay_addition_fee }

ZUCHEORDERLIST
  sent page=# limit=5 status=-1|0|1|2
  read data { list { order_sn create_time status goods_info { car { carName } travel { pickup { dateTime pickupCn }
    dropoff { dateTime dropoffCn } } } total_amount vehicle_name pickup_date pickup_time pickup_address dropoff_date
    dropoff_time dropoff_address currency total_price } }

ZUCHEPACKAGEADDITIONAL
  sent clid id bid
  read data { title subTitle topTips list { id name currency priceUnit maxCount } }

ZUCHEPACKAGEBASEINFO
  sent clid id bid
  read data

ZUCHEPACKAGEENSURE
  sent clid id bid
  read data { packageName include { include title desc } coverage { name coverage } illustration { content } }

ZUCHEPOLICY
  sent clid id bid
  read data { policy { title content } }

ZUCHEPOLICYDEPOSIT
  sent clid id bid
  read data { desc { data { title creditDesc content { cardContent { unSupportData { title img } imgs } depositSummary
    otherContent } } cnNode { title content } } }

ZUCHESEARCHBUILD
  sent pickupLandmark dropoffLandmark fromDate0 fromDate1 toDate0 toDate1
  read data { clid }

ZUCHESEARCHCITY
  sent keyword
  read data { info { airport { landmark nameCn cityCn stateCode stateCn regionCn } landmark { landmark nameCn cityCn
    stateCode stateCn regionCn } city { landmark nameCn cityCn stateCode stateCn regionCn } trainStation { landmark
    nameCn cityCn stateCode stateCn regionCn } } }

ZUCHESEARCHINFO
  sent clid
  read data { pickupLandmarkCn dropoffLandmarkCn }

ZUCHESEARCHLIST
  sent id
  read data { packages { id bid groupId pickupShopId unitPrice productInfo { isFix seat trunkNum door airConditioner }
    feature { isHybrid isElectric } tag { salePromotion positive policy } } group { groupId carName featureCarModel
    carImage transmission } shopList { id logo score comment dealerType shopAddress license { type cn } commentTag }
    tagList { salePromotion { key text } positive { key text } policy { key text } } }

ZUCHESTOREINFO
  sent clid id bid
  read data { locationInfo { pickup { cnName address openTime phone position guideSupplier { title content } lat lng }
    dropoff { cnName address openTime phone position guideSupplier { title content } lat lng } } dealerInfo {
    dealerPic surveyRate dealerName } }

ZUCHEVALUATION
  sent clid id bid
  read data { unitPrice days currency amountPay onlinePay arrayPayCurrency priceInclude detail { list { name sum }
    tips } }
`
