/*
 * Installs the packages, then exports the Android and iOS bundles to dist/phones.
 */
import { appSettings, installPackages, run, tool } from './lib.mjs'

installPackages()
run(tool('expo'), ['export', '--platform', 'android', '--platform', 'ios', '--output-dir', 'dist/phones'], {
  ...appSettings().env,
  CI: '1',
})
