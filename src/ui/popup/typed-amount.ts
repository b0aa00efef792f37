/**
 * Parses a typed amount into one with a decimal point. A point or comma before exactly three digits separates
 * thousands; before one or two digits it is the decimal mark.
 */
export const typedAmount = (entry: string) =>
  entry
    .normalize('NFKC')
    .replace(/\s/g, '')
    .replace(/[.,](?=\d{3}(?!\d))/g, '')
    .replace(',', '.')
