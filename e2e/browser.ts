import { execFileSync } from 'node:child_process'

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable']

/** The path of the installed browser, or the one that CHROMIUM names. */
export const browserPath = () =>
  process.env.CHROMIUM ??
  names.flatMap(name => {
    try {
      return [execFileSync('which', [name], { encoding: 'utf8' }).trim()]
    } catch {
      return []
    }
  })[0]
