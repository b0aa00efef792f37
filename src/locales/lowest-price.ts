import { $t } from '.'

/** The texts before and after a "from" price: "from CNY 672" in English, "CNY 672起" in Chinese. */
export const lowestPriceParts = () => $t('lowestPrice').split('XX')
