/** Texts of the member pages that read the same in every language. */

export const guestHeading = '登录'
export const shareTitle = '岚途高尔夫'
export const couponsAreLost = '切换货币之后当前货币种类的优惠劵将无法使用，你确定切换吗！'
