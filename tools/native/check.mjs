import { missing } from './build-note.mjs'

/** Runs before each `cap sync` and stops it if the build lacks settings that phones need. */
if (missing.length) {
  console.error(`
This build has no service to talk to on a phone: it was made without ${missing.join(', ')}.
Make it anew with these settings (README.md, "On a phone"), and then sync again.
`)
  process.exit(1)
}
