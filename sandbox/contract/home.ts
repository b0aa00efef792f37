/**
 * Contract text for home screen data: activities, browsing history, banners and a map guide list.
 * A bare `sent` accepts no fields beyond those the app adds to all requests, and `count` is read
 * beside `data`, not inside it.
 */
export const home = `
GET_RECOMMENT_ACTIVITY
  sent GET lan_type
  read status data { img2show { img url data { url_type golfid keyword playdate } } }

GET_USER_HISTORY
  sent
  read data { type id name img image score review_num }

INDEX_BANNER_LIST
  sent page=# page_size=10
  read data { img img_height activity_direction search_date wap_content other_info { activity_content_name propaganda
    course_id hotel_id travel_id combo_type banner_id city province country region_name } } count

INDEX_MapGuide_LIST
  sent
  read data { list { id map_name image } }
`
