// Measures what must stay fast, all in one run on one machine.
import { buildWebApp, findBrowser, installPackages, localSettings, run, tool } from './lib.mjs'

installPackages()
const browser = findBrowser()
await buildWebApp(localSettings)
// Runs in `scripts/bench/empty`, so the three steps up in the output path lead to `dist/empty` at
// the root, beside what else is built there.
run(
  tool('expo'),
  ['export', '--platform', 'web', '--output-dir', '../../../dist/empty'],
  { CI: '1' },
  'scripts/bench/empty',
)
console.log()
for (const name of [
  'firstVisit.mts',
  'firstSignIn.mts',
  'start.mts',
  'home.mts',
  'analytics.mts',
  'workout.mts',
  'programDesign.mts',
  'writes.mts',
  'engine.ts',
  'program.ts',
])
  run(tool('tsx'), [`scripts/bench/${name}`], { TOVRIN_BROWSER: browser ?? '' })
