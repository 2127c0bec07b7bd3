import { appSettings, installPackages, start, tool } from './lib.mjs'

installPackages()
const { isLocal, env } = appSettings()
if (isLocal) {
  const args = ['watch', '--clear-screen=false', 'backend/main.ts']
  start(tool('tsx'), args, {}, ['ignore', 'inherit', 'inherit']) // the keyboard is Expo's alone
}
// Expo ends where it can't open a browser, as on a machine without a screen.
const hasScreen = process.platform !== 'linux' || process.env.DISPLAY || process.env.WAYLAND_DISPLAY
const expo = start(tool('expo'), ['start', '--web', '--port', process.env.PORT || '8000'], {
  ...env,
  ...(!hasScreen && { BROWSER: 'none' }),
})
expo.on('exit', code => process.exit(code ?? 0))
