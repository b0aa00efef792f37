import { $t } from '.'

/** The texts before and after a "from" price: "from CNY 672" in English, "CNY 672起" in Chinese. */
export const lowestPriceParts = () => $t('lowestPrice').split('XX')

/** Where "from" follows the price, the texts for its unit contain it: "天起". */
export const fromComesFirst = () => !!lowestPriceParts()[0]
