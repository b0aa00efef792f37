import { $t } from '.'

/** What stands before and after the lowest of several prices: "from CNY 672", and in other languages "CNY 672起". */
export const lowestPriceParts = () => $t('lowestPrice').split('XX')
