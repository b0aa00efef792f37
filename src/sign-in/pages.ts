import { page, type AnyPage } from '@/phone/pages'
import { pickersPages } from '@/pickers/pages'

export const signInPages = {
  /** `type` is "register" when the registration opens the page. */
  phoneSignIn: page<{ type?: 'register'; phoneCode?: string; phoneNumber?: string }>(
    'pagesD/login/phonenumber-login/index',
    {
      view: () => import('./PhoneSignIn.vue'),
    },
  ),
  codeSignIn: page('pagesD/login/sms-login/index', { view: () => import('./CodeSignIn.vue') }),
  emailSignIn: page<{ email?: string }>('pagesD/login/email-login/index', { view: () => import('./EmailSignIn.vue') }),
  /** Sign-in by password, code or WeChat. */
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
  /** `email` is a verified address to register. Without it, the signed-in member sets a password. */
  firstPassword: page<{ viewType?: 'phone' | 'email'; email?: string }>('pagesD/login/password/index', {
    view: () => import('./register/FirstPassword.vue'),
  }),

  forgotPassword: page('pagesD/login/modifyPassword/index', { view: () => import('./passwords/ForgotPassword.vue') }),
  resetPassword: page<{ viewType?: 'phone' | 'email' }>('pagesD/login/forgotPassword/index', {
    view: () => import('./passwords/ResetPassword.vue'),
  }),
  changePassword: page('pagesD/login/resetPassword/index', { view: () => import('./passwords/ChangePassword.vue') }),

  /** Nothing in the app opens these pages. They show the same views as the ones above. */
  bindEmailSample: page('pagesD/login/bangding-email/index', { view: () => import('./BindPhone.vue') }),
  countrySample: page('pagesD/login/choose/index', { view: pickersPages.countryCode.view }),
  emailSignInSample: page('pagesD/login/email-login1/index', { view: () => import('./EmailSignIn.vue') }),
  passwordSignInSample: page('pagesD/login/password-login/index', { view: () => import('./PhoneSignIn.vue') }),
  codeBoxesSample: page('pagesD/login/verify-code/index', { view: () => import('./codes/CodeBoxesSample.vue') }),
}

/** Changing the password isn't among them: it requires a member, who may have to sign in for it. */
export const guestPages: AnyPage[] = Object.values(signInPages).filter(row => row !== signInPages.changePassword)
