/*
 * Starts the back end with the ports and data directory from the command line and runs it until a
 * signal, or the loss of a parent process, stops it. A parent with a message channel is told
 * "ready"; otherwise the addresses are printed. A failed start prints one explanation and exits
 * with 1.
 */
import { parseArgs } from 'node:util'
import { readFoodAccount } from './food/relay'
import { startBackend } from './server'

const { values } = parseArgs({
  options: {
    data: { type: 'string', default: '.data' },
    'database-port': { type: 'string', default: '8080' },
    'auth-port': { type: 'string', default: '9099' },
    'functions-port': { type: 'string', default: '5001' },
    'food-port': { type: 'string', default: '5002' },
    'phone-address': { type: 'string' },
  },
})

async function main() {
  const phoneAddress = values['phone-address']
  const backend = await startBackend({
    dataDir: values.data,
    phoneAddress,
    foodAccount: readFoodAccount(process.env),
    ports: {
      database: Number(values['database-port']),
      auth: Number(values['auth-port']),
      functions: Number(values['functions-port']),
      food: Number(values['food-port']),
    },
  })
  if (phoneAddress)
    console.log(`Phones reach the back end at ${phoneAddress}. Passwords travel unencrypted in this network.`)

  // Holds the first stop's promise, so a signal followed by a disconnect doesn't stop the back end
  // twice.
  let stopped: Promise<void> | undefined
  const stop = () => (stopped ??= backend.stop().then(() => process.exit(0)))
  // After one SIGINT this listener is gone: by default a second one ends the process without
  // waiting for the stop.
  for (const signal of ['SIGINT', 'SIGTERM'] as const) process.once(signal, stop)

  if (process.send) {
    process.send('ready')
    process.once('disconnect', stop) // whoever started this process is gone, perhaps killed
    return
  }
  for (const [name, port] of Object.entries(backend.ports)) console.log(`${name}: http://127.0.0.1:${port}`)
}

function explain({ code, port, message }: NodeJS.ErrnoException & { port?: number }) {
  if (code === 'EADDRINUSE') return `Another program is using port ${port}`
  return /no space left/i.test(message) ? `The disk that holds ${values.data} is full` : message
}

main().catch((error: Error) => {
  console.error(`The back end could not start: ${explain(error)}`)
  process.exit(1)
})
