import react from '@vitejs/plugin-react'
import icons from 'unplugin-icons/vite'
import { fileURLToPath } from 'node:url'
import { defineConfig } from 'vitest/config'

const folder = (path: string) => fileURLToPath(new URL(path, import.meta.url))

const ownEdition = 'TorvenLumis'

/**
 * `vite build` makes the page of this build's edition and the Node programs. `vite build --mode NAME` makes the
 * page of another edition, in a folder of its own.
 */
export default defineConfig(({ mode }) => {
  const other = ['production', 'development', 'test'].includes(mode) ? undefined : mode
  return {
    plugins: [react(), icons({ compiler: 'jsx', jsx: 'react' })],
    base: './',
    resolve: {
      alias: { '@edition': folder(`company/company_${other ?? ownEdition}`), '@': folder('src') },
    },
    builder: {},
    environments: {
      client: { build: { outDir: other ? `dist/web-${other}` : 'dist/web', target: 'es2023' } },
      ...(other
        ? {}
        : {
            programs: {
              consumer: 'server',
              build: {
                outDir: 'dist/programs',
                target: 'node20',
                rolldownOptions: { input: { start: 'src/simulator/start.ts' } },
              },
            },
          }),
    },
    test: { include: ['src/**/*.test.{ts,tsx}'] },
  }
})
