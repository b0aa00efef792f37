import { serve } from '../sandbox/serve'

const { url } = await serve({ port: Number(process.env.PORT ?? 5173) })
console.log(`The app, with its sandbox service: ${url}`)
