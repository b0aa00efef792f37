import { neverSent } from '../sandbox/sent-commands'

/** Fails if a command of the service was sent by no test. */
const missing = neverSent()
if (missing.length) {
  console.error(`✗ No test sends these commands with the fields that sandbox/contract/ wants: ${missing.join(', ')}`)
  process.exitCode = 1
}
