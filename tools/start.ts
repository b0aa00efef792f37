import { networkInterfaces } from 'node:os'
import { serve } from '../sandbox/serve'
import { onRequest } from '../sandbox/switches'

const port = Number(process.env.PORT ?? 5173)
const network = process.env.NETWORK === 'on'

const { url } = await serve({ port, network }).catch((fault: NodeJS.ErrnoException) => {
  if (fault.code !== 'EADDRINUSE') throw fault
  console.error(`Port ${port} is taken, perhaps by another copy of the app. PORT=${port + 1} npm start takes the next.`)
  process.exit(1)
})
onRequest(({ misfit }) => {
  if (misfit) console.warn(`The service would not understand this request: ${misfit}`)
})
console.log(`The app, with its sandbox service: ${url}`)
if (network)
  for (const { address, family, internal } of Object.values(networkInterfaces()).flatMap(found => found ?? []))
    if (family === 'IPv4' && !internal) console.log(`For other devices in this network: http://${address}:${port}/`)
