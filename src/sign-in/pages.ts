import { page } from '@/phone/pages'

export const signInPages = {
  /** `type` "register" comes from the registration, which has nothing more to offer to a member. */
  phoneSignIn: page<{ type?: 'register' }>('pagesD/login/phonenumber-login/index', {
    view: () => import('./PhoneSignIn.vue'),
  }),
  codeSignIn: page('pagesD/login/sms-login/index'),
  changePassword: page('pagesD/login/modifyPassword/index'),
  emailSignIn: page('pagesD/login/email-login/index'),
  guestOrders: page('pagesD/login/yzm-login/index'),
  phoneRegister: page('pagesD/login/phonenumber/index'),
  phoneRegisterCode: page('pagesD/login/phonenumber-1/index'),
  emailRegister: page('pagesD/login/email/index'),
  emailRegisterCode: page('pagesD/login/email-1/index'),
  firstPassword: page('pagesD/login/password/index'),
  forgotPassword: page('pagesD/login/forgotPassword/index'),
  resetPassword: page('pagesD/login/resetPassword/index'),
  /** `userInfo` is the WeChat profile as JSON text. */
  bindPhone: page<{ unionid: string; openid: string; userInfo?: string }>('pagesD/login/bangding-phone/index'),
  bindEmailSample: page('pagesD/login/bangding-email/index'),
  countrySample: page('pagesD/login/choose/index'),
  emailSignInSample: page('pagesD/login/email-login1/index'),
  passwordSignInSample: page('pagesD/login/password-login/index'),
  codeBoxesSample: page('pagesD/login/verify-code/index'),
}
