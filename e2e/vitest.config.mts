import { defineConfig } from 'vitest/config'

export default defineConfig({
  resolve: { alias: [{ find: /^#\//, replacement: `${import.meta.dirname}/../src/` }] },
  test: {
    name: 'flows',
    root: import.meta.dirname,
    include: ['**/*.flow.ts'],
    globalSetup: ['../backend/testing/globalSetup.ts', './serveApp.ts'],
    testTimeout: 360_000,
    hookTimeout: 120_000,
    retry: 1, // a failure is printed with what the page showed, also when the second try passes
    expect: { poll: { timeout: 15_000 } },
    maxWorkers: 4,
  },
})
