// Runs the checks side by side, the flows behind the rules. `npm test -- types lint` runs only those.
import { buildWebApp, findBrowser, installPackages, localSettings, runQuietly } from './lib.mjs'

installPackages()

let rules

const checks = {
  types: () => runQuietly('tsc', ['-p', '.', '--noEmit']),
  'types on phones': () => runQuietly('tsc', ['-p', 'tsconfig.native.json', '--noEmit']),
  lint: () => runQuietly('eslint', ['.', '--max-warnings=0']),
  format: () => runQuietly('prettier', ['--check', '.']),
  'rules and operations': () => (rules = runQuietly('vitest', ['run'])),
  'native projects': () => runQuietly('tsx', ['scripts/checkNative.mjs']),
  lifters: () => runQuietly('tsx', ['backend/simulation/run.ts']),
  flows: async () => {
    const browser = findBrowser()
    await buildWebApp(localSettings) // never a project that `.env` names
    await rules // together they would make the browser so slow that flows run into their time limits
    const args = ['run', '--config', 'e2e/vitest.config.mts']
    return runQuietly('vitest', args, { TOVRIN_BROWSER: browser ?? '' })
  },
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
    const { passed, output } = await runCheck().catch(error => ({ passed: false, output: error.message }))
    const seconds = ((Date.now() - started) / 1000).toFixed(0)
    console.log(`${passed ? '✓' : '✗'} ${name} (${seconds} s)`)
    if (!passed || name === 'rules and operations' || name === 'flows') console.log(output.trimEnd() + '\n')
    return passed
  }),
)
const failed = results.filter(passed => !passed).length
console.log(`checks: ${results.length - failed} passed, ${failed} failed`)
process.exitCode = failed ? 1 : 0
