import { defineConfig } from 'vitest/config'

// The database client's Node build speaks a protocol that the local back end doesn't serve, so tests take the browser's.
const browserClient = { '@firebase/firestore': 'node_modules/@firebase/firestore/dist/index.esm.js' }

const root = import.meta.dirname
const resolve = {
  alias: [
    { find: /^#\//, replacement: `${root}/src/` },
    { find: 'react-native', replacement: 'react-native-web' },
    ...Object.entries(browserClient).map(([find, file]) => ({ find, replacement: `${root}/${file}` })),
  ],
  extensions: ['.web.ts', '.web.tsx', '.ts', '.tsx', '.mjs', '.js', '.json'],
}

export default defineConfig({
  test: {
    projects: [
      {
        resolve,
        test: {
          name: 'rules',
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
          include: ['src/**/*.test.tsx'],
          exclude: ['**/*.db.test.tsx'],
          environment: 'jsdom',
          setupFiles: 'src/ui/testing/setup.ts',
          server: { deps: { inline: [/react-native/, /react-navigation/, /expo/] } },
        },
      },
      {
        // Whatever talks to the database does so through the real client, against one local back end.
        resolve,
        define: { __DEV__: 'true' },
        test: {
          name: 'operations',
          include: ['src/**/*.db.test.ts', 'src/**/*.db.test.tsx', 'backend/**/*.db.test.ts'],
          environment: 'jsdom',
          globalSetup: 'backend/testing/globalSetup.ts',
          setupFiles: 'backend/testing/setup.ts',
          server: { deps: { inline: [/firebase/] } },
          testTimeout: 30_000, // a machine that runs all checks at once is slow
          expect: { poll: { timeout: 10_000 } },
        },
      },
    ],
  },
})
