const { readdirSync } = require('node:fs')
const { defineConfig } = require('eslint/config')
const expo = require('eslint-config-expo/flat')

/** The rooms of `src`: each imports only from those before it. What two features need moves down. */
const features = [
  ...['auth', 'nutrition', 'exercises', 'programming', 'training', 'workout', 'checkin', 'dashboard'],
  ...['analytics', 'splits', 'customization', 'onboarding', 'settings', 'older', 'app'],
]
const rooms = ['model', 'data', 'engine', 'state', 'program', 'questions', 'navigation', ...features]
const design = ['theme', 'ui']

for (const entry of readdirSync(`${module.path}/src`, { withFileTypes: true })) {
  if (entry.isDirectory() && ![...rooms, ...design].includes(entry.name))
    throw new Error(`src/${entry.name} needs a place among the rooms in eslint.config.js`)
}

const ignored = ['dist', 'ios', 'android', 'node_modules', '.git', '.expo', '.data', '.cache']

/** On a Mac `./timer` also finds `Timer.tsx`. A test or a platform's version has its file's name to the letter. */
function refuseTwins(folder) {
  const names = {}
  for (const entry of readdirSync(folder, { withFileTypes: true })) {
    if (ignored.includes(entry.name)) continue
    const name = entry.isDirectory() ? `${entry.name}/` : entry.name.replace(/(?<=.)\..*/, '')
    const twin = (names[name.toLowerCase()] ??= name)
    if (twin !== name)
      throw new Error(
        `In ${folder}, ${twin} and ${name} differ only in case, and a Mac takes them for one: rename one to say what is in it.`,
      )
    if (entry.isDirectory()) refuseTwins(`${folder}/${entry.name}`)
  }
}
refuseTwins(module.path)

const forbid = (target, from, message) => ({
  target: `./${target}`,
  from: from.map(room => `./src/${room}`),
  message,
})
const zones = [
  ...rooms.map((room, index) =>
    forbid(
      `src/${room}`,
      rooms.slice(index + 1),
      `${room} stands before it: see "Where things are" in the README.`,
    ),
  ),
  ...design.map(room =>
    forbid(`src/${room}`, ['engine', ...rooms.slice(4)], 'The design system knows nothing of training.'),
  ),
  ...['model', 'data', 'engine', 'state'].map(room =>
    forbid(`src/${room}`, design, 'What a lifter sees belongs to the features.'),
  ),
  ...features.map(room =>
    forbid(
      `src/!(${room})/**`,
      [`${room}/**/slice.ts`],
      'Only the feature itself and state/store.ts import its slice.',
    ),
  ),
  forbid(
    'backend',
    [...rooms.slice(3), ...design],
    'The back end shares only model, data and engine with the app.',
  ),
  { target: './src', from: './backend', message: 'The app reaches the back end only over the network.' },
].filter(({ from }) => from.length)

// Only rules that find faults; how code looks is the formatter's business.
module.exports = defineConfig([
  { ignores: ['dist', 'ios', 'android', 'node_modules', '.expo', '.data', '.cache'] },
  expo,
  {
    settings: { 'import/resolver': { typescript: { project: './tsconfig.json' } } },
    rules: {
      'import/namespace': 'off', // the type checker does these, faster
      'import/named': 'off',
      'import/default': 'off',
      'import/no-unresolved': 'off',
      'import/no-duplicates': 'off',
      'import/no-named-as-default': 'off',
      'import/no-named-as-default-member': 'off',
      'import/export': 'off',
      'react/no-unescaped-entities': 'off',
    },
  },
  {
    files: ['src/**', 'backend/**'],
    ignores: [
      '**/*.test.ts',
      '**/*.test.tsx',
      '**/*.spec.ts',
      '**/testing/**',
      '**/testing*',
      'src/program/fixtureProgram.ts',
    ],
    rules: {
      'import/no-restricted-paths': ['error', { zones }],
      'no-restricted-syntax': [
        'error',
        {
          selector: 'TSImportType[source.value=/^(#|\\.\\.)/]',
          message: 'Import the type at the top, where the order of the rooms is checked.',
        },
      ],
    },
  },
  {
    files: ['src/**/slice.ts'],
    ignores: ['src/state/**'],
    rules: {
      'no-restricted-imports': [
        'error',
        {
          patterns: [
            {
              regex: '^(?!@reduxjs/toolkit$|#/model/)',
              message: "A feature's state knows only Redux Toolkit and the model.",
            },
          ],
        },
      ],
    },
  },
  // The store is made of every feature's own state.
  { files: ['src/state/store.ts'], rules: { 'import/no-restricted-paths': 'off' } },
  {
    files: ['**/*.ts', '**/*.tsx'],
    ignores: ['**/*.native.ts', '**/*.native.tsx'], // they belong to the phones' type check
    languageOptions: { parserOptions: { projectService: true } },
    rules: {
      '@typescript-eslint/no-floating-promises': 'error',
      '@typescript-eslint/no-misused-promises': ['error', { checksVoidReturn: false }],
      '@typescript-eslint/no-unused-vars': [
        'error',
        { argsIgnorePattern: '^_', varsIgnorePattern: '^_', ignoreRestSiblings: true },
      ],
    },
  },
])
