/**
 * Sets up the linter and, while it loads, checks the folders themselves. The order of `rooms` is
 * turned into zones of forbidden imports, so that dependencies run in one direction. Selectors
 * refuse language features that the engines may lack, with a remedy in each message. A folder
 * without a place or two names that differ only in case throw an error here, before any file is
 * linted.
 */
const { readdirSync } = require('node:fs')
const { defineConfig } = require('eslint/config')
const expo = require('eslint-config-expo/flat')

/** The rooms of `src`: each imports only from those before it. What two features need moves down. */
const features = [
  ...['auth', 'nutrition', 'exercises', 'programming', 'training', 'workout', 'checkin', 'dashboard'],
  ...['analytics', 'splits', 'customization', 'onboarding', 'settings', 'legacy', 'app'],
]
/**
 * The order is the rule, and positions count: `slice(3)` below begins with `state` and `slice(4)`
 * with `program`. A room put among the first four changes what the design system and the back end
 * may import.
 */
const rooms = ['model', 'data', 'engine', 'state', 'program', 'questions', 'navigation', ...features]
const design = ['theme', 'ui']

// A new folder would otherwise have no zone and could import anything. Files that lie directly in
// `src` are passed over.
for (const entry of readdirSync(`${module.path}/src`, { withFileTypes: true })) {
  if (entry.isDirectory() && ![...rooms, ...design].includes(entry.name))
    throw new Error(`src/${entry.name} needs a place among the rooms in eslint.config.js`)
}

/**
 * Used twice: ESLint skips these, and so does the search for twins, which would otherwise walk
 * through all packages.
 */
const ignored = ['dist', 'ios', 'android', 'node_modules', '.git', '.expo', '.data', '.cache']

/** On a Mac `./timer` also finds `Timer.tsx`. A test or a platform's version has its file's name to the letter. */
function refuseTwins(folder) {
  // Maps each name in small letters to its first spelling. The object is new for each folder, so
  // equal names in different folders don't meet.
  const names = {}
  for (const entry of readdirSync(folder, { withFileTypes: true })) {
    if (ignored.includes(entry.name)) continue
    // Cuts from the first dot that has something before it: `Timer.test.ts` and `Timer.tsx` both
    // give `Timer` and pass, while `timer.ts` beside them gives `timer` and is refused. The slash
    // keeps a folder `timer` apart from a file `Timer.tsx`.
    const name = entry.isDirectory() ? `${entry.name}/` : entry.name.replace(/(?<=.)\..*/, '')
    // Keeps the first spelling and returns it, so a later name is compared with the one that came
    // before.
    const twin = (names[name.toLowerCase()] ??= name)
    if (twin !== name)
      throw new Error(
        `In ${folder}, ${twin} and ${name} differ only in case, and a Mac takes them for one: rename one to say what is in it.`,
      )
    if (entry.isDirectory()) refuseTwins(`${folder}/${entry.name}`)
  }
}
refuseTwins(module.path)

/**
 * `from` takes rooms in `src`, but `target` is a path from the project's root, since the back end
 * is a target, too.
 */
const forbid = (target, from, message) => ({
  target: `./${target}`,
  from: from.map(room => `./src/${room}`),
  message,
})
/**
 * For example, `engine` is third: it may import `model` and `data`, and everything from `state` on
 * is forbidden. Nothing comes after `app`, so its list is empty and the filter at the end drops
 * that zone.
 */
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

const tests = [
  '**/*.test.ts',
  '**/*.test.tsx',
  '**/*.spec.ts',
  '**/testing/**',
  '**/testing*',
  'src/program/fixtureProgram.ts',
]

/**
 * Finds types written in place as `import('#/…')` or `import('../…')`. Those from the same folder,
 * with `./`, pass.
 */
const hiddenImport = {
  selector: 'TSImportType[source.value=/^(#|\\.\\.)/]',
  message: 'Import the type at the top, where the order of the rooms is checked.',
}

// What the type checker knows and an engine may lack, as far as a name gives it away.
const lackedBy = (engines, remedies) =>
  Object.entries(remedies).map(([selector, remedy]) => ({
    selector,
    message: `${engines} may lack this: ${remedy}.`,
  }))
/**
 * Goes by the method's name alone. `Object.values(…)` gives an array, not an iterator, so the
 * selector that uses this leaves out calls on `Object`.
 */
const iterator = 'CallExpression[callee.property.name=/^(keys|values|entries|matchAll)$/]'
/**
 * Becomes part of the selector as text, slashes included. It refuses `map.values().map(…)` but not
 * `[...map.values()].map(…)`, where an array is in between.
 */
const iteratorHelpers = /^(map|filter|take|drop|flatMap|reduce|toArray|forEach|some|every|find)$/
const newest = lackedBy("Phones' engines and Node 20", {
  'MemberExpression[object.name=/^(Object|Map)$/][property.name=groupBy]':
    'fill a Map or an object in a loop',
  'MemberExpression[object.name=Array][property.name=fromAsync]': 'use Promise.all, or push in a `for await`',
  'MemberExpression[object.name=Promise][property.name=withResolvers]': 'use `new Promise(resolve => …)`',
  'MemberExpression[object.name=Promise][property.name=try]': 'call an async function',
  'MemberExpression[object.name=Iterator]': 'make an array first, `[...items]`',
  [`MemberExpression[property.name=${iteratorHelpers}] > ${iterator}[callee.object.name!=Object].object`]:
    'make an array first, `[...map.values()]`',
})
/**
 * Allows 2026, 2026-05, 2026-05-01 and 2026-05-01T00:00, also with seconds and a zone. "May 1,
 * 2026" or a space in place of the T doesn't match and is reported.
 */
const isoDate = String.raw`\d{4}(-\d\d){0,2}(T\d\d:\d\d(:\d\d(\.\d+)?)?(Z|[-+]\d\d:\d\d)?)?`
/**
 * Node 20 has these, so they are refused only in `src`. The entry for `src` repeats the other
 * selectors, because a later entry's options replace those of an earlier one for the same rule.
 */
const missingOnPhones = lackedBy("Phones' engines", {
  'MemberExpression[property.name=toSorted]': 'sort a copy, `[...items].sort()`',
  'MemberExpression[property.name=toSpliced]': 'splice a copy',
  'Identifier[name=FinalizationRegistry]': 'clean up where the use of the object ends',
  'Literal[regex.flags=/v/], [callee.name=RegExp][arguments.1.value=/v/]': 'use the flag `u`',
  [`:matches(NewExpression[callee.name=Date], CallExpression[callee.object.name=Date][callee.property.name=parse]) > Literal[value=/^(?!${isoDate}$)/]`]:
    'write the date as 2026-05-01T00:00, or build it from its parts',
})

// Only rules that find faults; how code looks is the formatter's business.
module.exports = defineConfig([
  { ignores: ignored },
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
    ignores: tests,
    rules: {
      'import/no-restricted-paths': ['error', { zones }],
      'no-restricted-syntax': ['error', hiddenImport, ...newest],
    },
  },
  {
    files: ['src/**'],
    ignores: tests,
    rules: { 'no-restricted-syntax': ['error', hiddenImport, ...newest, ...missingOnPhones] },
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
