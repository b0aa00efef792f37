import { appendFileSync, readFileSync } from 'node:fs'
import { answers } from './answers'
import { onRequest } from './switches'

/** A full `npm test` names a file, in which all its processes list the commands that arrived as the contract wants. */
const file = process.env.SENT_COMMANDS

const noted = new Set<string>()
if (file)
  onRequest(({ key, misfit }) => {
    if (misfit || noted.has(key)) return
    noted.add(key)
    appendFileSync(file, key + '\n')
  })

export const neverSent = () => {
  const sent = file ? readFileSync(file, 'utf8').split('\n') : []
  return Object.keys(answers).filter(key => !sent.includes(key))
}
