import { readFileSync } from 'node:fs'
import { dirname, join } from 'node:path'
import { fileURLToPath } from 'node:url'
import { decrypt } from '../decrypt'

/** Belongs to the public key that the app has where it is not given another. It protects nothing but tries. */
const key = readFileSync(join(dirname(fileURLToPath(import.meta.url)), 'password-key.pem'), 'utf8')

export const readPassword = (secret: string) => decrypt(key, secret)

export const isLongEnough = (password: string) => password.length >= 6 && password.length <= 20
