import react from '@vitejs/plugin-react'
import icons from 'unplugin-icons/vite'
import { createHash } from 'node:crypto'
import { readdirSync, readFileSync } from 'node:fs'
import { join } from 'node:path'
import { fileURLToPath } from 'node:url'
import { type EnvironmentOptions, loadEnv, type Plugin } from 'vite'
import { defineConfig } from 'vitest/config'
import { programName } from './src/common/program-name.ts'
import { checkedEdition, checkServers, missingIn } from './src/packager/edition-checks.ts'
import { LICENSES, moreLicenses } from './src/packager/licenses.ts'
import { contentSecurityPolicy } from './src/shell/content-security-policy.ts'

const pathOf = (path: string) => fileURLToPath(new URL(path, import.meta.url))

/** Makes a small React component of an icon's markup. */
function reactIcon(svg: string): string {
  const drawing = svg.replace(/^<svg[^>]*>|<\/svg>$/g, '')
  return `import { jsx } from 'react/jsx-runtime'
    const size = { viewBox: '0 0 24 24', width: '1.2em', height: '1.2em', 'aria-hidden': true }
    const drawing = { __html: ${JSON.stringify(drawing)} }
    export default props => jsx('svg', { ...size, ...props, dangerouslySetInnerHTML: drawing })`
}

/** The character set comes first, since browsers look for it at a page's beginning only. */
const pageHead = (title: string, policy?: string): Plugin => ({
  name: 'page-head',
  transformIndexHtml: () => [
    { tag: 'meta', attrs: { charset: 'utf-8' } },
    { tag: 'title', children: title },
    ...(policy ? [{ tag: 'meta', attrs: { 'http-equiv': 'Content-Security-Policy', content: policy } }] : []),
  ],
})

/**
 * Browsers ask a far server for six files at a time, so what the start needs comes in one, and the usual keyboards' class
 * in another. Only main.tsx stays apart: it awaits files that need the first one, which would wait for it in turn.
 */
const startGroups = [
  { name: 'start', tags: ['$initial' as const], test: /(?<!main\.tsx|\.html)$/ },
  { name: 'magnetic-keyboards', test: /magnetic-keyboard-variants\.ts$/ },
]

/** Changes with whatever may change the built files. */
function sourcesHash(): string {
  const hash = createHash('sha256').update(readFileSync(pathOf('package-lock.json')))
  for (const entry of readdirSync(pathOf('src'), { recursive: true, withFileTypes: true }))
    if (entry.isFile()) hash.update(readFileSync(join(entry.parentPath, entry.name)))
  return hash.digest('hex').slice(0, 8)
}

/**
 * Every start fetches the list of all models' files. A thousand hashes would be a third of it, so these files share one, in
 * the name of their folder.
 */
function chunkNames() {
  let folder: string | undefined
  const isModel = (file: string) => /device\/models\/\w+\//.test(file)
  return ({ moduleIds }: { moduleIds: string[] }) =>
    moduleIds.length > 0 && moduleIds.every(isModel)
      ? `${(folder ??= `assets/models-${sourcesHash()}`)}/[name].js`
      : 'assets/[name]-[hash].js'
}

/** Nearly every device needs them; asked for by the code, they would come one after another. */
const neededByDevices = /^(full-catalog|model-files|magnetic-keyboard(s|-variants)?)$/

const fetchedEarly: Plugin = {
  name: 'fetched-early',
  transformIndexHtml: (_, { bundle = {} }) =>
    Object.values(bundle)
      .filter(file => file.type === 'chunk' && neededByDevices.test(file.name))
      .map(({ fileName }) => ({
        tag: 'link',
        attrs: { rel: 'modulepreload', crossorigin: true, href: `./${fileName}` },
        injectTo: 'head',
      })),
}

const ownEdition = 'TorvenLumis'

/** One file with all that it needs: the installed program has no node_modules. */
const mainScript = (name: string, outDir: string, format: 'es' | 'cjs' = 'es'): EnvironmentOptions => ({
  consumer: 'server',
  resolve: { noExternal: true, external: ['electron'] },
  build: {
    outDir,
    copyPublicDir: false,
    target: 'node20',
    rolldownOptions: {
      input: pathOf(`src/main/${name}.ts`),
      output: { format, codeSplitting: false, entryFileNames: format === 'cjs' ? '[name].cjs' : '[name].mjs' },
    },
  },
})

/**
 * What all editions share: the programs that npm's scripts run, the script that gives a page a simulated HID interface,
 * and the desktop's scripts beside its main process.
 */
const shared = {
  programs: {
    consumer: 'server',
    build: {
      outDir: 'dist/programs',
      target: 'node20',
      rolldownOptions: {
        input: {
          start: pathOf('src/simulator/start.ts'),
          desktop: pathOf('src/simulator/desktop.ts'),
          'chromium-shell': pathOf('src/simulator/chromium-shell.ts'),
          bench: pathOf('src/bench/bench.ts'),
          package: pathOf('src/packager/package.ts'),
        },
      },
    },
  },
  browserHid: {
    consumer: 'client',
    build: {
      outDir: 'dist/simulator',
      target: 'es2023',
      rolldownOptions: {
        input: pathOf('src/simulator/browser-hid.ts'),
        output: { format: 'iife', entryFileNames: 'browser-hid.js' },
      },
    },
  },
  starter: mainScript('starter', 'dist/starter'),
  preload: mainScript('preload', 'dist/preload', 'cjs'),
} as const

/**
 * `vite build` makes the page of this build's edition and the Node programs. `vite build --mode NAME` makes the
 * page of another edition, in a folder of its own.
 */
export default defineConfig(({ mode, command }) => {
  const other = ['production', 'development', 'test'].includes(mode) ? undefined : mode
  const name = other ?? ownEdition
  const config = checkedEdition(name)
  const settings = loadEnv(mode, pathOf('.'))
  checkServers(settings)
  const edition = `company/company_${name}`
  const title = [ownEdition, 'Full'].includes(name) ? 'Trevant' : programName(config)
  return {
    plugins: [
      react(),
      icons({ compiler: { compiler: reactIcon, extension: 'jsx' } }),
      // Vite's own server puts scripts into the page that no policy would let run.
      pageHead(title, command === 'build' ? contentSecurityPolicy(settings) : undefined),
      fetchedEarly,
      moreLicenses,
    ],
    base: './',
    resolve: { alias: { '@edition': pathOf(edition), '@': pathOf('src') } },
    // For index.html, where aliases do not work.
    define: { 'import.meta.env.EDITION_FOLDER': JSON.stringify(edition) },
    builder: {
      async buildApp(builder) {
        for (const environment of Object.values(builder.environments)) await builder.build(environment)
        for (const gap of missingIn('web edition', config, settings)) builder.config.logger.info(gap)
      },
    },
    // The start is one file on purpose, and how long a plugin took is no concern of who starts the application.
    build: { chunkSizeWarningLimit: 2000, rolldownOptions: { checks: { pluginTimings: false } } },
    environments: {
      client: {
        build: {
          outDir: other ? `dist/web-${other}` : 'dist/web',
          license: { fileName: LICENSES },
          target: 'es2023',
          // A list of what each of the many models needs would weigh more at start than it saves later.
          modulePreload: {
            resolveDependencies: (_, needed, { hostId }) => (hostId.includes('model-files') ? [] : needed),
          },
          rolldownOptions: { output: { codeSplitting: { groups: startGroups }, chunkFileNames: chunkNames() } },
        },
      },
      main: mainScript('main', other ? `dist/main-${other}` : 'dist/main'),
      ...(other ? {} : shared),
    },
    // On a busy machine the many simulated minutes of a session take longer than the usual seconds.
    test: { include: ['src/**/*.test.{ts,tsx}'], testTimeout: 30_000, hookTimeout: 30_000 },
  }
})
