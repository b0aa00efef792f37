import { readFileSync } from 'node:fs'
import sharp from 'sharp'

/** The icon and the launch picture, drawn for phones from the app's own drawings. */

const icon = readFileSync('tools/native/icon.svg', 'utf8')
const logo = readFileSync('src/ui/icons/logo.svg', 'utf8')

/**
 * The icon as a square picture. `mark` says how much of it the mark takes; it stands on a white ground whose corners are
 * round by `corner`, half for a circle, or on none. `colour` takes the place of its own ones.
 */
export const drawIcon = (size, { mark, corner, colour }) => {
  const side = 48 / mark
  const [left, top] = [22 - side / 2, 24 - side / 2]
  const ground = `<rect x="${left}" y="${top}" width="${side}" height="${side}" rx="${side * corner}" fill="#fff"/>`
  const drawing = (colour ? icon.replace(/#\w+/g, colour) : icon).replace(
    /viewBox="[^"]*"([^>]*>)/,
    `width="${size}" height="${size}" viewBox="${left} ${top} ${side} ${side}"$1${corner === undefined ? '' : ground}`,
  )
  return sharp(Buffer.from(drawing)).png()
}

/** As wide as the app's own launch screen draws it, so that one passes into the other. */
export const launchWidth = 180

export const drawLogo = scale => sharp(Buffer.from(logo.replace('<svg ', `<svg width="${launchWidth * scale}" `))).png()
