import { appSettings, buildWebApp, installPackages, start, tool } from './lib.mjs'
import { serve } from './serve.mjs'

installPackages()
const { isLocal, env } = appSettings()
if (isLocal) {
  const backend = start(tool('tsx'), ['backend/main.ts'])
  backend.on('exit', code => process.exit(code ?? 1))
}
const folder = buildWebApp(env)
const { url } = await serve({ folder, port: Number(process.env.PORT ?? 8000) })
console.log(`\nTovrin runs at ${url}\n`)
