import type { TestProject } from 'vitest/node'
import { serve } from '../sandbox/serve'

declare module 'vitest' {
  interface ProvidedContext {
    app: string
  }
}

/** The stories are told to the app as it was built, or to the one that APP names. */
export default async (project: TestProject) => {
  const running = process.env.APP ? { url: process.env.APP, close: () => {} } : await serve({ folder: 'dist-trial' })
  project.provide('app', running.url)
  return running.close
}
