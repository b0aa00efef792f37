/** Texts of the golf pages that read the same in every language. */

export const serviceFault = '服务器异常!'
export const searchNow = '搜索'
export const videoTab = '视频'
export const pictureTab = '图片'
export const distanceTitle = '距离'
export const priceBands = ['CNY 0~500', 'CNY 500~800', 'CNY 800~1200', 'CNY 1200+']
/** Stands for a price that is not known yet. */
export const unknownPrice = '????'
