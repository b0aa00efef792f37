/**
 * Lists the requests for registering, signing in and changing passwords, with the fields read of
 * their answers. CHECK_REGISTER_STATUS has two "sent" lines, so phone and email are alternatives
 * and not one request with both. A bare "account" has no list of values, while "code_type=2" lists
 * just one.
 */
export const signIn = `
CHECK_REGISTER_STATUS
  sent phone
  sent email
  read data { is_reg }

EMAIL_CAPTCHA
  sent email
  read reason

EMAIL_CODE_CHECK
  sent account login_email_code
  read reason

EMAIL_REGISTER
  sent account pwd
  read token reason

GET_EMAIL_CODE
  sent account
  read reason

GET_SESSION_ID
  sent app_id code
  read data { open_id }

GET_SMS_LOGIN_CODE
  sent phone
  read salt reason msg

LOGIN
  sent authCode= uuid= account password
  read token reason

REGISTER_PWD
  sent pwd
  read reason

SMS_LOGIN
  sent uuid= phone login_sms_code salt_str
  read token msg

USER_AMEND_PWD
  sent oldPwd newPwd
  read reason

USER_GET_VERIFYCODE
  sent tel code_type=2
  read reason

USER_RESET_PWD
  sent account cdkey newPwd
  read reason

WECHAT_BIND
  sent type=1 salt_str account sms_code openid unionid
  read token msg

WEIXIN_USERINFO
  sent openid unionid
  read token
`
