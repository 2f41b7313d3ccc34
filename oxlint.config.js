/**
 * The folders of src/store, from the bottom up: each may import those before it, and the modules beside the folders. Types may
 * come from anywhere in the store.
 */
const storeFolders = ['lights', 'cloud', 'macros', 'keys', 'mouse', 'firmware', 'screen', 'works']

/**
 * The rooms of src and the rooms that each may import. A room may always import itself and common, and device/core unless
 * it knows no device. Where a lower piece needs something above it, start-up hands it a small interface instead.
 */
const mayImport = {
  shell: ['pages', 'keyboards', 'kit', 'templates', 'sync', 'store', 'keys', 'languages', 'services', 'device'],
  pages: ['keyboards', 'kit', 'templates', 'store', 'keys', 'languages', 'services', 'device/catalog', 'device/codec'],
  keyboards: ['kit', 'templates', 'store', 'keys', 'languages', 'services', 'device/catalog', 'device/codec'],
  kit: ['templates', 'store', 'keys', 'languages', 'services', 'device/catalog', 'device/codec'],
  templates: ['store', 'keys', 'languages', 'services', 'device/catalog', 'device/codec'],
  // What no page uses yet: nothing imports it.
  spare: ['keyboards', 'kit', 'templates', 'store', 'keys', 'languages', 'services', 'device/catalog', 'device/codec'],
  'spare/main': ['main'],
  sync: ['store', 'keys', 'languages', 'services', 'device'],
  store: ['keys', 'languages', 'services', 'device/catalog', 'device/codec'],
  keys: [],
  languages: [],
  services: [],
  'device/models': ['device/families', 'device/upgrade', 'device/link', 'services', 'device/catalog', 'device/codec'],
  'device/families': ['device/upgrade', 'device/link', 'services', 'device/catalog', 'device/codec'],
  'device/upgrade': ['device/link', 'services', 'device/catalog', 'device/codec'],
  'device/link': ['services', 'device/catalog', 'device/codec'],
  'device/catalog': [],
  'device/codec': [],
  'device/core': [],
  // What any program could use.
  common: [],
  simulator: [
    'packager',
    'main',
    'services/messages',
    'device/catalog',
    'device/models',
    'device/families',
    'device/upgrade',
  ],
  // Made-up works are what the application would have shared.
  'simulator/cloud/community': ['device/catalog', 'device/codec'],
  // It runs whatever it measures.
  bench: ['simulator', 'packager', 'store', 'sync', 'device'],
  packager: ['main', 'languages', 'device/catalog'],
  main: ['languages'],
}

const knowNoDevice = ['languages', 'main', 'packager', 'common']

/** These change records of devices and pages. */
const writeRecords = ['device', 'keyboards', 'kit', 'pages', 'shell', 'spare', 'store', 'sync']

const rooms = Object.keys(mayImport)
const covers = (allowed, room) => room === allowed || room.startsWith(allowed + '/')

const notLazy = {
  name: 'react',
  importNames: ['lazy'],
  message: 'It never fetches again what has failed once. Take fetchedPart or fetchedDialog from src/kit/fetched.',
}

const notAssign = {
  object: 'Object',
  property: 'assign',
  message: 'It takes any field, misspelt ones too. Take setFields from src/common/set-fields.',
}

/** Of a folder of the store, those above it. */
function storeRule(folder, index) {
  const above = storeFolders.slice(index + 1)
  const [level, { patterns, ...rest }] = importRule('store').rules['no-restricted-imports']
  const order = {
    group: above.flatMap(other => [`../${other}/**`, `@/store/${other}/**`]),
    allowTypeImports: true,
    message:
      `Folders of src/store import only those before them: ${storeFolders.join(', ')}. ` +
      'Move what both need down, or beside the folders.',
  }
  return {
    files: [`src/store/${folder}/**`],
    rules: { 'no-restricted-imports': [level, { ...rest, patterns: [...patterns, order] }] },
  }
}

function importRule(room) {
  const allowed = [room, 'common', ...(knowNoDevice.includes(room) ? [] : ['device/core']), ...mayImport[room]]
  const forbidden = rooms.filter(other => !allowed.some(name => covers(name, other) || covers(other, name)))
  const restriction = others => ({
    group: others.flatMap(other => [`@/${other}/**`, `**/../${other}/**`]),
    message:
      `src/${room} stands below that room. It may import: ${allowed.join(', ')}. ` +
      'For anything else take a small interface that start-up hands in.',
  })
  return {
    files: [`src/${room}/**`],
    rules: {
      'no-restricted-imports': [
        'error',
        {
          paths: [notLazy],
          patterns: [
            restriction(forbidden.filter(other => other !== 'languages')),
            // Whoever tells users something names a text that there is.
            { ...restriction(forbidden.filter(other => other === 'languages')), allowTypeImports: true },
          ],
        },
      ],
    },
  }
}

/** They need types too, and would have the code say more than it has to. */
const otherTypeAware = [
  'await-thenable',
  'no-array-delete',
  'no-base-to-string',
  'no-duplicate-type-constituents',
  'no-for-in-array',
  'no-implied-eval',
  'no-meaningless-void-operator',
  'no-misused-spread',
  'no-redundant-type-constituents',
  'no-unsafe-unary-minus',
  'no-useless-default-assignment',
  'require-array-sort-compare',
  'restrict-template-expressions',
  'unbound-method',
]

export default {
  plugins: ['typescript', 'unicorn', 'oxc', 'import', 'react', 'vitest'],
  categories: { correctness: 'error' },
  ignorePatterns: ['dist', 'src/services/messages'],
  rules: {
    'no-unused-vars': ['error', { ignoreRestSiblings: true, argsIgnorePattern: '^_', varsIgnorePattern: '^_' }],
    'import/no-cycle': ['error', { ignoreTypes: true }],
    // A write that nobody awaits is "done" before the device has it.
    'typescript/no-floating-promises': 'error',
    ...Object.fromEntries(otherTypeAware.map(rule => [`typescript/${rule}`, 'off'])),
    'react/rules-of-hooks': 'error',
    'react/exhaustive-deps': 'off',
  },
  overrides: [
    ...rooms.map(importRule),
    ...storeFolders.slice(0, -1).map(storeRule),
    {
      files: writeRecords.map(room => `src/${room}/**/*.{ts,tsx}`),
      rules: { 'no-restricted-properties': ['error', notAssign] },
    },
    // Tests stand beside the code of every room and run it against the simulated devices.
    {
      files: ['src/**/*.test.{ts,tsx}', 'src/**/*.test-support.ts'],
      rules: { 'no-restricted-imports': 'off', 'no-restricted-properties': 'off' },
    },
    // A fixture that needs no other one must still destructure its first parameter.
    { files: ['tests/**'], rules: { 'no-empty-pattern': 'off' } },
  ],
}
