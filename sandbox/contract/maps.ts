/**
 * Contract text for golf courses on a map, singly or as counts. `coordinate` covers whatever is
 * nested in it, and `is_uniapp` may be absent or 1.
 */
export const maps = `
GET_COURSE_BY_LATLNG
  sent JSON SMALL coordinate is_uniapp=1
  sent JSON SMALL coordinate
  read data { golf_course_id golf_course_name golf_course_name_en abbr org_image general_eval_point eval_num
    is_collection lowest_price_30days { price currency_code } configured_date_counter golf_course_longitude
    golf_course_latitude }

GET_COURSE_COUNT_BY_LATLNG_RANGE
  sent JSON SMALL coordinate
  read data { longitude latitude count }
`
