/*
 * Starts the app for local use: installs packages, reads the settings, starts a back end if they
 * are local, then builds and serves the web app. The back end comes before the server because the
 * served page has to carry its ports.
 */
import { appSettings, buildWebApp, freePort, installPackages, start } from './lib.mjs'
import { serve } from './serve.mjs'

/** Resolves with the back end's ports when it answers. */
async function startBackend() {
  // Settled before the others because the food port is sought from the next number: 5002 if this
  // is 5001.
  const functions = await freePort(5001)
  const ports = {
    database: await freePort(8080),
    auth: await freePort(9099),
    functions,
    food: await freePort(functions + 1),
  }
  // Turns `{ auth: 9099 }` into `--auth-port 9099`, two arguments per port.
  const settings = Object.entries(ports).flatMap(([name, port]) => [`--${name}-port`, String(port)])
  // The fourth entry opens the channel on which the back end sends `ready`; without it the wait
  // below would not end.
  const stdio = ['inherit', 'inherit', 'inherit', 'ipc']
  const backend = start(process.execPath, ['--import', 'tsx', 'backend/main.ts', ...settings], {}, stdio)
  // Ends this process along with the back end, also while it is still starting; a kill by signal
  // gives no code and becomes 1.
  backend.on('exit', code => process.exit(code ?? 1))
  await new Promise(ready => backend.on('message', message => message === 'ready' && ready()))
  return ports
}

installPackages()
const { isLocal, env } = appSettings()
const backendPorts = isLocal ? await startBackend() : undefined
const folder = await buildWebApp(env)
const port = await freePort(Number(process.env.PORT || 8000))
const { url } = await serve({ folder, port, backendPorts })
console.log(`\nTovrin runs at ${url}\nCtrl+C ends it.\n`)
