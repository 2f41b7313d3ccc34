import { mkdirSync, writeFileSync } from 'node:fs'
import { build } from 'vite'
import { foundCommunity } from '@/simulator/cloud/community/community'

/** Pages with single widgets, each a folder beside this file. */
const testPages = ['widgets', 'key-grids', 'cloud'] as const
export type TestPage = (typeof testPages)[number]

export const builtPage = (page: TestPage) => `dist/tests/${page}`

/** What the community begins with. */
export const communityFile = 'dist/tests/community.json'

const buildPage = (page: TestPage) =>
  build({
    root: `tests/${page}`,
    configFile: 'vite.config.ts',
    logLevel: 'error',
    environments: { client: { build: { outDir: `../../${builtPage(page)}`, emptyOutDir: true } } },
  })

async function makeCommunity(): Promise<void> {
  mkdirSync('dist/tests', { recursive: true })
  const storage = { load: () => undefined, save: (content: string) => writeFileSync(communityFile, content) }
  await foundCommunity(storage, 'Full', false)
}

/** Runs once, before all workers, which read what it makes. */
export default async function prepare(): Promise<void> {
  await Promise.all([...testPages.map(buildPage), makeCommunity()])
}
