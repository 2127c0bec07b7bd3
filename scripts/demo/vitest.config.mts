import { defineConfig } from 'vitest/config'
import type { Reporter } from 'vitest/node'
import { resolve } from '../../vitest.config.mjs'

const tellErrors: Reporter = {
  onTestModuleEnd: file => file.errors().forEach(({ message }) => console.error(message)),
  onTestCaseResult: test => test.result().errors?.forEach(({ stack }) => console.error(stack)),
  onTestRunEnd: (_, errors) => errors.forEach(({ stack }) => console.error(stack)),
}

// The app's operations run outside a browser as they do in their tests.
export default defineConfig({
  resolve,
  define: { __DEV__: 'true' },
  test: {
    environment: 'jsdom',
    execArgv: ['--max-semi-space-size=128'], // a third of the time went into collecting garbage
    setupFiles: 'scripts/demo/backend.ts',
    server: { deps: { inline: [/firebase/, /react-navigation/] } },
    include: ['scripts/demo/train.ts'],
    testTimeout: 1_800_000,
    reporters: [tellErrors],
    disableConsoleIntercept: true,
  },
})
