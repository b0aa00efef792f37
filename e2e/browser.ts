import { execFileSync } from 'node:child_process'

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable']

/** The browser that is on this machine. */
export const browserPath = () =>
  process.env.CHROMIUM ??
  names.flatMap(name => {
    try {
      return [execFileSync('which', [name], { encoding: 'utf8' }).trim()]
    } catch {
      return []
    }
  })[0]
