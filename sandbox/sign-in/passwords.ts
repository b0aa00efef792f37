import { readFileSync } from 'node:fs'
import { dirname, join } from 'node:path'
import { fileURLToPath } from 'node:url'
import { decrypt } from '../decrypt'

/** Matches the app's default public key. Only for the sandbox. */
const key = readFileSync(join(dirname(fileURLToPath(import.meta.url)), 'password-key.pem'), 'utf8')

export const readPassword = (secret: string) => decrypt(key, secret)

export const isLongEnough = (password: string) => password.length >= 6 && password.length <= 20
