/**
 * An amount as people type it, with a point before its fraction. A mark before exactly three digits separates thousands;
 * before one or two it is the decimal mark.
 */
export const typedAmount = (entry: string) =>
  entry
    .replace(/\s/g, '')
    .replace(/[.,](?=\d{3}(?!\d))/g, '')
    .replace(',', '.')
