import { appSettings, installPackages, start, tool } from './lib.mjs'

installPackages()
const { isLocal, env } = appSettings()
if (isLocal) start(tool('tsx'), ['watch', 'backend/main.ts'])
start(tool('expo'), ['start', '--web', '--port', process.env.PORT ?? '8000'], env).on('exit', code =>
  process.exit(code ?? 0),
)
