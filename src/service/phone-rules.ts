export const mainlandMobile = /^1[3-9]\d{9}$/

/** Number formats by dialling code. */
const formats: Record<string, RegExp> = {
  86: mainlandMobile, // mainland China
  852: /^0?[15679](\d{7,8}|\d{12})$/, // Hong Kong
  853: /^6\d{7}$/, // Macau
  886: /^0?[679](\d{7}|\d{8}|\d{10})$/, // Taiwan
  61: /^[04]\d{8,9}$/, // Australia
  49: /^1(\d{5,6}|\d{9,12})$/, // Germany
  7: /^[13489]\d{9,11}$/, // Russia
  63: /^[24579](\d{7,9}|\d{12})$/, // Philippines
  33: /^[1678](\d{5}|\d{7,8})$/, // France
  82: /^0?[17]\d{8,9}$/, // South Korea
  31: /^6\d{8}$/, // Netherlands
  1: /^\d{10,12}$/, // Canada and the United States
  60: /^1\d{8,9}$/, // Malaysia
  81: /^0?[7-9]\d{8,9}$/, // Japan
  46: /^[124-7](\d{8}|\d{10}|\d{12})$/, // Sweden
  66: /^\d{8,10}$/, // Thailand
  380: /^[3-79]\d{8,9}$/, // Ukraine
  65: /^[13689]\d{6,7}$/, // Singapore
  64: /^[278]\d{7,9}$/, // New Zealand
  62: /^[2-9]\d{7,11}$/, // Indonesia
  84: /^[1-9]\d{6,9}$/, // Vietnam
  39: /^[37]\d{8,11}$/, // Italy
  44: /^[347-9](\d{8,9}|\d{11,12})$/, // United Kingdom
}

/** Other accepted dialling codes. Their numbers only need seven digits. */
const others = [
  '971',
  '43',
  '372',
  '353',
  '54',
  '20',
  '375',
  '32',
  '359',
  '48',
  '1242',
  '501',
  '55',
  '507',
  '51',
  '45',
  '358',
  '57',
  '855',
  '420',
  '996',
  '974',
  '370',
  '352',
  '40',
  '960',
  '976',
  '52',
  '212',
  '47',
  '234',
  '27',
  '351',
  '41',
  '966',
  '94',
  '381',
  '248',
  '90',
  '216',
  '58',
  '30',
  '36',
  '34',
  '91',
  '972',
  '962',
  '1284',
  '56',
]

const rules = new Map([...others.map((code): [string, RegExp] => [code, /^\d{7}/]), ...Object.entries(formats)])

export const hasPhoneRule = (code: string) => rules.has(code)

/** Whether a number is valid for a dialling code. The code may begin with "+", the number with a hyphen. */
export const regPhone = (number: string, code: string) =>
  rules.get(code.replace('+', ''))?.test(number.replace(/^-/, '')) ?? false

/** People write "07911 123456", but the zero is only dialled within their country. Other zeros belong to the number. */
export const withoutNationalZero = (number: string, code: string) => {
  const short = number.replace(/^0/, '')
  return !regPhone(number, code) && regPhone(short, code) ? short : number
}
