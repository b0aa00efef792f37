/** With one character for each byte. */
export const textAt = (bytes: Uint8Array, at: number, length: number) =>
  String.fromCharCode(...bytes.subarray(at, at + length))

/** The position of a text; -1 if it doesn't occur. */
export const findText = (bytes: Uint8Array, text: string, from = 0) => {
  const first = text.charCodeAt(0)
  let at = bytes.indexOf(first, from)
  while (at >= 0 && textAt(bytes, at, text.length) !== text) at = bytes.indexOf(first, at + 1)
  return at
}
