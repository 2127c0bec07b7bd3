import { defineConfig } from 'vitest/config'

const root = import.meta.dirname
const resolveWith = (databaseClient: string) => ({
  alias: [
    { find: /^#\//, replacement: `${root}/src/` },
    { find: 'react-native', replacement: 'react-native-web' },
    {
      find: '@firebase/firestore',
      replacement: `${root}/node_modules/@firebase/firestore/dist/${databaseClient}`,
    },
  ],
  extensions: ['.web.ts', '.web.tsx', '.ts', '.tsx', '.mjs', '.js', '.json'],
})
export const resolve = resolveWith('index.esm.js')

const testTimeout = 30_000 // a machine that runs all checks at once is slow

// Whatever talks to the database does so through the real client, against one local back end.
const operations = {
  environment: 'jsdom',
  globalSetup: 'backend/testing/globalSetup.ts',
  setupFiles: 'backend/testing/setup.ts',
  server: { deps: { inline: [/firebase/, /react-navigation/] } },
  testTimeout,
  expect: { poll: { timeout: 10_000 } },
}

export default defineConfig({
  test: {
    projects: [
      {
        resolve,
        test: {
          name: 'rules',
          testTimeout,
          include: ['src/**/*.test.ts', 'backend/**/*.test.ts'],
          exclude: ['**/*.db.test.ts', '**/*.db.test.tsx'],
        },
      },
      {
        // Widgets, drawn and pressed in a simulated browser. It can't draw those that animate themselves (useAnimatedStyle).
        resolve: {
          ...resolve,
          extensions: ['.web.js', ...resolve.extensions],
          mainFields: ['browser', 'module', 'main'],
        },
        define: { __DEV__: 'true' },
        test: {
          name: 'widgets',
          testTimeout,
          include: ['src/**/*.test.tsx'],
          exclude: ['**/*.db.test.tsx'],
          environment: 'jsdom',
          setupFiles: 'src/ui/testing/setup.ts',
          server: { deps: { inline: [/react-native/, /react-navigation/, /expo/, /gorhom/] } },
        },
      },
      {
        resolve,
        define: { __DEV__: 'true' },
        test: {
          ...operations,
          name: 'operations',
          include: ['src/**/*.db.test.ts', 'src/**/*.db.test.tsx', 'backend/**/*.db.test.ts'],
        },
      },
      {
        // The client's Node build speaks gRPC, as phones do.
        resolve: resolveWith('index.node.mjs'),
        test: {
          ...operations,
          name: 'phones',
          include: ['backend/database/database.db.test.ts', 'backend/server.db.test.ts'],
        },
      },
      {
        // The functions as a Firebase project runs them.
        resolve,
        test: {
          ...operations,
          name: 'project',
          environment: 'node',
          server: {}, // the administrators' client runs only as Node loads it
          env: { EXPO_PUBLIC_FIREBASE_REGION: 'europe-west3' },
          globalSetup: 'backend/project/testingSetup.ts',
          include: ['backend/project/*.spec.ts'],
        },
      },
    ],
  },
})
