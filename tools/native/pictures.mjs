import { readFileSync } from 'node:fs'
import sharp from 'sharp'

/** Renders the app icon and the launch logo from their SVG files. */

const icon = readFileSync('tools/native/icon.svg', 'utf8')
const logo = readFileSync('src/ui/icons/logo.svg', 'utf8')

/**
 * The icon as a square PNG. `mark` is the share of the width that the drawing takes. `corner` is the corner radius of the
 * white background, as a share of the width; there is no background without it. `colour` replaces the icon's colours.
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

/** As wide as in the launch screen of `index.html`, for a seamless transition. */
export const launchWidth = 180

export const drawLogo = scale => sharp(Buffer.from(logo.replace('<svg ', `<svg width="${launchWidth * scale}" `))).png()
