/**
 * Describes the commands for posts, comments, likes, questions, circles, map guides and course
 * rankings. Most of them hang on a community_id or circles_id taken from a list and sent to open,
 * like or join. Lists with a filter read its count beside data. The last TOP100 blocks and
 * HOT_AREA are answered by the ranking module: the region_type values of TOP100INDEX, one of them
 * empty, are the keys of its columns table, and world to city are its rank fields, so both sides
 * must change together. COMMENT_LIST gives relation_type=6 a form of its own.
 */
export const community = `
ADD_CIRCLES
  sent circles_name logo introduction owner_name owner_phone circles_type area_id
  read reason

ADD_COMMUNITY_COMMENT
  sent community_id content
  read reason

ADD_QUESTION
  sent JSON SMALL video_url content image_list circles_id?

ANSWER_QUESTION
  sent question_id content
  read reason

ARTICLETRAVELS_WORD_ADD
  sent JSON SMALL upload_img_list content is_uni=1 circles_id?
  sent JSON SMALL upload_video_list content is_uni=1 circles_id?
  read reason

ARTICLETRAVELS_WORK_PERSONAL_LIST
  sent page=# page_size=10
  read data { id community_id user_avatar nick_name add_date status title article_content video_list { url
    snapshot_url } cover_images { img } content_travel { travel_title travel_img scroe share_price } comment_count
    like_count is_like }

ARTICLE_DEL
  sent travel_notes_id

BEST_ANSWER
  sent question_id answer_id
  read reason

CANCEL_BEST_ANSWER
  sent question_id answer_id
  read reason

CIRCLES_CONTENT_LIST
  sent page=# page_size=10 circles_id
  read data { community_id relation_type status time is_like is_owner like_count comment_count content { avatar
    user_name title content img_list video_list { url snapshot_url } status best_answer { avatar user_name content } }
    } filter { count }

CIRCLES_DETAIL
  sent circles_id
  read data { circles_id circles_name logo introduction is_join circles_owner_avatar user_avatar member_level_icon
    member_level_name }

CIRCLES_LIST
  sent circles_type
  read data { circles_id circles_name logo introduction member_count is_join }

CIRCLES_SEARCH
  sent keyword
  read data { circles_id circles_name logo introduction member_count is_join }

CIRCLES_TYPE_LIST
  sent
  read data { id name }

COMMENT_LIST
  sent community_id relation_type?=1|2|3|4|5 page=# page_size=10
  sent community_id relation_type=6 page=# page_size=10
  read data { avatar user_name comment_content time comment_id question_id is_questioner is_accepted } filter { count
    }

COMMENT_ON_MY
  sent page=# page_size=10
  read data { community_id relation_type user_avatar user_name comment_time show_img my_name content comment_id
    user_id comment_content } filter { count }

COMMUNITY_DETAIL
  sent community_id
  read data { community_id community_type title content lan_type avatar user_name add_time img_list video_list { url
    snapshot_url } relation_info { id img relation_name score price { bdate currency_code prepay_price } }
    comment_count like_count is_like question_id question_status }

COMMUNITY_LIKE
  sent community_id like_type=1|2
  read reason

DELETE_COMMENT_ON_ME
  sent comment_id user_id
  read data

DEL_COMMUNITY_COMMENT
  sent comment_id
  read data

FOLLOW_CIRCLES_LIST
  sent
  read data { manage { circles_id circles_name logo introduction member_count } follow { circles_id circles_name logo
    introduction member_count } }

GETMapGuideAreaList
  sent
  read data { hot_place { region_id region_name } relation_place { region_id region_name } }

GETMapGuideInfo
  sent JSON id token! language! currency_type!
  read data { base_info { id longitude latitude map_view_level } landmark_type_list { key val } }

GETMapGuideLANDMARKList
  sent JSON map_id landmark_type= token! language! currency_type!
  read data { list { longitude latitude landmark_name image landmark_type href } }

GETMapGuideList
  sent page_param[page_number]=# page_param[page_size]=20
  sent page_param[page_size]=1000 keyword region_id?
  sent page_param[page_number]=# page_param[page_size]=9 is_hot?=1 is_world?=1
  read data { list { id map_name image } total }

GETRECOMMENDDATA
  sent
  read data { allList { id map_name image } hotList { id map_name image } worldList { id map_name image } }

GET_HOT_INFO
  sent news_id
  read data { title content add_time share { title content img_thumb url } }

GET_INDEX_FIND
  sent page=# page_size=10 keywords
  read data { community_id relation_type status time is_like like_count comment_count content { avatar user_name title
    content img_list video_list { url snapshot_url } lan_type relation_info { id img relation_name score price { bdate
    currency_code prepay_price } } status best_answer { avatar user_name content } } } filter { count }

GET_INDEX_HOT
  sent page=# page_size=10 keywords tags_id
  sent page=# page_size=10 keywords
  read data { new_id title introduction img_list title_img tag { tags_id name } } filter { count }

HOT_AREA
  sent
  read data { continent_list { continent_id continent_name } region_list { region_id region_name region_type } }

JOIN_CIRCLES
  sent circles_id

LIKE_ON_MY
  sent page=# page_size=10
  read data { community_id relation_type user_avatar user_name like_time show_img my_name content } filter { count }

MY_COMMENT
  sent page=# page_size=10
  read data { community_id relation_type avatar my_name comment_time show_img user_name content comment_id
    comment_content } filter { count }

MY_LIKE
  sent page=# page_size=#
  read data { community_id relation_type avatar my_name time show_img user_name content } filter { count }

MY_QUESTION
  sent page=# page_size=15
  read data { community_id content answer_count } filter { count }

PROMOTED_CIRCLES_LIST
  sent
  read data { circles_id circles_name logo }

QUIT_CIRCLES
  sent circles_id

TOP100AREA
  sent
  read data { name continent_id children { region_id region_name region_type } }

TOP100AREACHILDREN
  sent region_id
  read data { region_id region_name region_type }

TOP100INDEX
  sent page=# region_id region_type=|-1|0|1|2 sort_by=world|continent|country|province|city
  read data { list { id image world continent country province city course_name english_name region_name
    eval_point_avg ranking_reason world_image continents_image national_flag continents_id continents_name country_id
    country_region_type country_name } page_count }
`
