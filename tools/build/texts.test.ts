import { readdirSync } from 'node:fs'
import { createServer } from 'vite'
import { expect, it, vi } from 'vitest'
import { ownTexts } from './texts'

it("puts the service's phone number and mail address into all texts that contain the sandbox's", async () => {
  vi.stubEnv('VITE_SERVICE_PHONE', '+49 30 123456')
  vi.stubEnv('VITE_SERVICE_EMAIL', 'help@service.test')
  const server = await createServer({
    configFile: false,
    plugins: [ownTexts()],
    optimizeDeps: { noDiscovery: true },
    server: { middlewareMode: true },
  })
  for (const file of readdirSync('src/locales').filter(name => name.endsWith('.json'))) {
    const code = (await server.transformRequest(`/src/locales/${file}`))?.code ?? ''
    expect(code.match(/\+49 30 123456/g)).toHaveLength(4)
    expect(code.match(/help@service\.test/g)).toHaveLength(2)
    expect(code).not.toMatch(/400-000|vantoro\.example/)
  }
  await server.close()
})
