/**
 * Contract text for the choices in pickers: areas, regions and phone codes. GET_COUNTRY_PHONE_CODE
 * may be sent as an empty form or as GET. One `read` shape serves a single record and each row of
 * a list alike.
 */
export const pickers = `
GET_AREA_DATA
  sent area_type=1
  read data { area { area_name area_type language } province { region { region_id name area_type language } } city {
    region { region_id name parent_id language } } }

GET_COUNTRY_PHONE_CODE
  sent
  sent GET
  read data { hot_country_list { country_name phone_code } phone_code_list { first_word country_name phone_code
    country_code } }

GET_HOT_AREA_APP
  sent area_type=skiing_region|car_region|travel_region
  read data { region_id region_name }

GET_HOT_AREA_LIST
  sent area_type=skiing_region|car_region|travel_region area_type_id
  read data { name child { id name } }

GET_HOT_LIST
  sent area_type=skiing_region|car_region|travel_region
  read data { region_id region_name image }
`
