/** Leaves out everything but digits. Japanese and Chinese texts can contain wide ones, such as "１３８". */
export const digitsIn = (text: string) => text.normalize('NFKC').replace(/\D/g, '')
