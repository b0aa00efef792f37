import { page, type AnyPage } from '@/phone/pages'
import { pickersPages } from '@/pickers/pages'

export const signInPages = {
  /** `type` "register" comes from the registration, which has nothing more to offer to a member. */
  phoneSignIn: page<{ type?: 'register'; phoneCode?: string; phoneNumber?: string }>(
    'pagesD/login/phonenumber-login/index',
    {
      view: () => import('./PhoneSignIn.vue'),
    },
  ),
  codeSignIn: page('pagesD/login/sms-login/index', { view: () => import('./CodeSignIn.vue') }),
  emailSignIn: page<{ email?: string }>('pagesD/login/email-login/index', { view: () => import('./EmailSignIn.vue') }),
  /** Password, code and WeChat in one. */
  allInOne: page('pagesD/login/yzm-login/index', { view: () => import('./AllInOne.vue') }),
  /** `userInfo` is the WeChat profile as JSON text. */
  bindPhone: page<{ unionid: string; openid: string; userInfo?: string }>('pagesD/login/bangding-phone/index', {
    view: () => import('./BindPhone.vue'),
  }),
  guestLookup: page('pages/order/check/index', { view: () => import('./GuestLookup.vue') }),

  phoneRegister: page('pagesD/login/phonenumber/index', { view: () => import('./register/PhoneRegister.vue') }),
  phoneRegisterCode: page<{ phoneCode: string; phoneNumber: string }>('pagesD/login/phonenumber-1/index', {
    view: () => import('./register/PhoneRegisterCode.vue'),
  }),
  emailRegister: page('pagesD/login/email/index', { view: () => import('./register/EmailRegister.vue') }),
  emailRegisterCode: page<{ email: string }>('pagesD/login/email-1/index', {
    view: () => import('./register/EmailRegisterCode.vue'),
  }),
  /** `email` is an address whose code was right. Without one, the password is for the member who is signed in. */
  firstPassword: page<{ viewType?: 'phone' | 'email'; email?: string }>('pagesD/login/password/index', {
    view: () => import('./register/FirstPassword.vue'),
  }),

  forgotPassword: page('pagesD/login/modifyPassword/index', { view: () => import('./passwords/ForgotPassword.vue') }),
  resetPassword: page<{ viewType?: 'phone' | 'email' }>('pagesD/login/forgotPassword/index', {
    view: () => import('./passwords/ResetPassword.vue'),
  }),
  changePassword: page('pagesD/login/resetPassword/index', { view: () => import('./passwords/ChangePassword.vue') }),

  /** Nothing opens these. They show what the pages above do. */
  bindEmailSample: page('pagesD/login/bangding-email/index', { view: () => import('./BindPhone.vue') }),
  countrySample: page('pagesD/login/choose/index', { view: pickersPages.countryCode.view }),
  emailSignInSample: page('pagesD/login/email-login1/index', { view: () => import('./EmailSignIn.vue') }),
  passwordSignInSample: page('pagesD/login/password-login/index', { view: () => import('./PhoneSignIn.vue') }),
  codeBoxesSample: page('pagesD/login/verify-code/index', { view: () => import('./codes/CodeBoxesSample.vue') }),
}

/** Pages for guests. Members change their password, and may have to sign in for that. */
export const waysIn: AnyPage[] = Object.values(signInPages).filter(row => row !== signInPages.changePassword)
