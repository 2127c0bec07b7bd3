// Shared by the commands of package.json. Only Node's own modules: these run before anything is installed.
import { spawn, spawnSync } from 'node:child_process'
import { existsSync, readdirSync, readFileSync, statSync, utimesSync, writeFileSync } from 'node:fs'
import { createServer } from 'node:net'
import { delimiter, join } from 'node:path'
import { fileURLToPath } from 'node:url'
import { inspect } from 'node:util'
import { namePicturesInPage, packFiles } from './pack.mjs'

export const root = fileURLToPath(new URL('..', import.meta.url))
const windows = process.platform === 'win32'

// What stops a command is told in a sentence; only a fault of the scripts themselves needs its stack.
process.on('uncaughtException', error => {
  const report = error.constructor === Error ? `\n${error.message}` : inspect(error)
  process.stderr.write(`${report}\n`, () => process.exit(1)) // before, a long one could be cut
})
// Without these a signal would end this process alone, and leave behind what it has started.
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.once(signal, () => process.exit(130))

const [major, minor] = process.versions.node.split('.').map(Number)
if (major < 20 || (major === 20 && minor < 19)) {
  throw new Error(`Tovrin needs Node 20.19 or newer. This is ${process.version}.`)
}

/** Runs a command in the project's root with its output shown; throws when it fails. */
export function run(command, args, env = {}, folder = '.') {
  const done = spawnSync(command, args, {
    cwd: join(root, folder),
    stdio: 'inherit',
    shell: windows,
    env: { ...process.env, ...env },
  })
  if (done.status !== 0)
    throw new Error(`${command} ${args.join(' ')} ended with ${done.status ?? done.signal}`)
}

/** Starts a command that goes on in the background and ends with this process. */
export function start(command, args, env = {}, stdio = 'inherit') {
  const child = spawn(command, args, {
    cwd: root,
    stdio,
    shell: windows && command !== process.execPath,
    env: { ...process.env, ...env },
  })
  process.on('exit', () => child.kill())
  return child
}

/** Runs an installed package's command and keeps its output for whoever wants to show it. */
export function runQuietly(name, args, env = {}) {
  const child = start(tool(name), args, { NO_COLOR: '1', ...env }, ['ignore', 'pipe', 'pipe'])
  let output = ''
  for (const stream of [child.stdout, child.stderr])
    stream.setEncoding('utf8').on('data', text => (output += text))
  return new Promise((resolve, reject) => {
    child.on('error', reject).on('close', code => resolve({ passed: code === 0, output }))
  })
}

/** The first port from this one on that is free. */
export async function freePort(port) {
  const isFree = await new Promise(resolve => {
    const probe = createServer().once('error', () => resolve(false))
    probe.listen(port, '127.0.0.1', () => probe.close(() => resolve(true)))
  })
  return isFree ? port : freePort(port + 1)
}

/** The path of a command that an installed package brings. */
export const tool = name => join(root, 'node_modules', '.bin', windows ? `${name}.cmd` : name)

const packagesIn = lockFile => {
  const file = join(root, lockFile)
  return existsSync(file) ? JSON.parse(readFileSync(file, 'utf8')).packages : {}
}

/** Installs the packages unless all that the lock file names are there. */
export function installPackages() {
  const installed = packagesIn('node_modules/.package-lock.json')
  const isMissing = ([path, wanted]) =>
    path && !wanted.optional && installed[path]?.version !== wanted.version
  if (!Object.entries(packagesIn('package-lock.json')).some(isMissing)) return
  console.log('Installing packages (a minute or two, only this once)...')
  run('npm', ['ci', '--no-audit', '--no-fund', '--loglevel=error'])
}

const browsers = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome']
const macBrowser = '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome'

function browserOnPath() {
  const folders = (process.env.PATH ?? '').split(delimiter)
  const found = browsers.flatMap(name => folders.map(folder => join(folder, name))).find(existsSync)
  return found ?? (existsSync(macBrowser) ? macBrowser : undefined)
}

/** A Chromium for the flows: TOVRIN_BROWSER, else one on PATH, else one that is installed now. */
export function findBrowser() {
  const found = process.env.TOVRIN_BROWSER || browserOnPath()
  if (found) return found
  if (process.getuid?.() === 0 && existsSync('/usr/bin/apt-get')) {
    console.log("No browser found (TOVRIN_BROWSER can name one): installing Debian's chromium...")
    run('apt-get', ['update', '-qq'])
    run('apt-get', ['install', '-y', '-qq', '--no-install-recommends', 'chromium'], {
      DEBIAN_FRONTEND: 'noninteractive',
    })
    return browserOnPath()
  }
  console.log("No browser found (TOVRIN_BROWSER can name one): installing Playwright's chromium...")
  run(tool('playwright-core'), ['install', 'chromium'])
  return undefined // the flows then take Playwright's own
}

/** Points the app at the local back end. */
export const localSettings = Object.fromEntries(
  ['FUNCTIONS', 'DATABASE', 'AUTH'].map(part => [`EXPO_PUBLIC_USE_FIREBASE_${part}_EMULATOR`, 'true']),
)

/** Settings of `.env` and the environment; without a Firebase project of one's own, those of the local back end. */
export function appSettings() {
  const file = join(root, '.env')
  if (existsSync(file)) process.loadEnvFile(file)
  const project = process.env.EXPO_PUBLIC_FIREBASE_PROJECT_ID
  if (!project !== !process.env.EXPO_PUBLIC_FIREBASE_API_KEY)
    throw new Error(
      `A Firebase ${project ? 'project is set without its key' : 'key is set without its project'}: fill in both in .env, or neither for the local back end.`,
    )
  const isLocal = !project
  return { isLocal, env: isLocal ? localSettings : {} }
}

const newest = path => {
  const stats = statSync(path)
  if (!stats.isDirectory()) return stats.mtimeMs
  return Math.max(stats.mtimeMs, ...readdirSync(path).map(name => newest(join(path, name))))
}

/** Builds the web app into dist/web, unless the build there is newer than every source and has the same settings. */
export async function buildWebApp(env) {
  const folder = join(root, 'dist', 'web')
  const stamp = join(folder, '.settings')
  const settings = JSON.stringify(
    Object.entries({ ...process.env, ...env })
      .filter(([name]) => name.startsWith('EXPO_PUBLIC_'))
      .sort(),
  )
  const sources = [
    'src',
    'assets',
    'public',
    'index.ts',
    'app.json',
    'package-lock.json',
    'babel.config.js',
    'metro.config.js',
  ]
  const isFresh =
    existsSync(stamp) &&
    readFileSync(stamp, 'utf8') === settings &&
    sources.every(name => newest(join(root, name)) < statSync(stamp).mtimeMs)
  if (!isFresh) {
    console.log('Building the web app (a minute or so)...')
    const started = new Date()
    const args = ['export', '--platform', 'web', '--output-dir', 'dist/web']
    const { passed, output } = await runQuietly('expo', args, { ...env, CI: '1', EXPO_NO_DOTENV: '1' })
    if (!passed) throw new Error(`${output.trim()}\n\nThe web app could not be built.`)
    await namePicturesInPage(folder)
    await packFiles(folder)
    writeFileSync(stamp, settings)
    utimesSync(stamp, started, started) // a source that was changed meanwhile is newer than the build
  }
  return folder
}
