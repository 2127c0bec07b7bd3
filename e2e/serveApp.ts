/*
 * Serves the built app from dist/web during the test run, hands its address to the tests as
 * appUrl, and returns the function that Vitest calls to stop the server.
 */
import { join } from 'node:path'
import type { TestProject } from 'vitest/node'
import { serve } from '../scripts/serve.mjs'

declare module 'vitest' {
  export interface ProvidedContext {
    appUrl: string
  }
}

export default async function setup(project: TestProject) {
  const { url, stop } = await serve({ folder: join(import.meta.dirname, '../dist/web') })
  project.provide('appUrl', url)
  return stop
}
