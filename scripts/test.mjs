// Runs every check, side by side. `npm test -- types lint` runs only those.
import { spawn } from 'node:child_process'
import { appSettings, buildWebApp, findBrowser, installPackages, root, tool } from './lib.mjs'

installPackages()

const checks = {
  types: () => check('tsc', '-p', '.', '--noEmit'),
  'types on phones': () => check('tsc', '-p', 'tsconfig.native.json', '--noEmit'),
  lint: () => check('eslint', '.', '--max-warnings=0'),
  format: () => check('prettier', '--check', '.'),
  'rules and operations': () => check('vitest', 'run'),
  flows: async () => {
    const browser = findBrowser()
    buildWebApp(appSettings().env)
    return check('vitest', 'run', '--config', 'e2e/vitest.config.mts', { TOVRIN_BROWSER: browser ?? '' })
  },
}

function check(name, ...args) {
  const env = typeof args.at(-1) === 'object' ? args.pop() : {}
  return new Promise(resolve => {
    const child = spawn(tool(name), args, { cwd: root, env: { NO_COLOR: '1', ...process.env, ...env } })
    let output = ''
    child.stdout.on('data', text => (output += text))
    child.stderr.on('data', text => (output += text))
    child.on('close', code => resolve({ passed: code === 0, output }))
  })
}

const wanted = process.argv.slice(2)
const chosen = Object.entries(checks).filter(([name]) => !wanted.length || wanted.includes(name))
const unknown = wanted.filter(name => !(name in checks))
if (unknown.length) {
  console.error(`No such check: ${unknown.join(', ')}. There are: ${Object.keys(checks).join(', ')}.`)
  process.exit(2)
}

const results = await Promise.all(
  chosen.map(async ([name, runCheck]) => {
    const started = Date.now()
    const { passed, output } = await runCheck().catch(error => ({ passed: false, output: String(error) }))
    const seconds = ((Date.now() - started) / 1000).toFixed(0)
    console.log(`${passed ? '✓' : '✗'} ${name} (${seconds} s)`)
    if (!passed || name === 'rules and operations' || name === 'flows') console.log(output.trimEnd() + '\n')
    return passed
  }),
)
const failed = results.filter(passed => !passed).length
console.log(`checks: ${results.length - failed} passed, ${failed} failed`)
process.exit(failed ? 1 : 0)
