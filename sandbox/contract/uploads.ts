/**
 * Lists the requests for uploading pictures. JSON, SMALL and FILES are settings, not fields, so
 * GET_OSS_CONFIG sends none. The "!" sets never for token and currency_type.
 */
export const uploads = `
GET_OSS_CONFIG
  sent JSON SMALL
  read data { host dir policy accessid signature callback callbackUrl }

IMGS_UPLOADS
  sent FILES upload_img article_travels=article_travels token! currency_type!
  read data { img img_thumb }
`
