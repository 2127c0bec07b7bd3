// Puts a lifter who has trained for fourteen months into the local back end's data.
import { installPackages, run, tool } from './lib.mjs'

installPackages()
try {
  run(tool('vitest'), ['run', '--config', 'scripts/demo/vitest.config.mts'])
} catch {
  throw new Error('The demo lifter could not be added: the reason stands above.')
}
