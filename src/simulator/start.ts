import { parseArgs } from 'node:util'
import { buildEdition } from '@/packager/editions'
import { serve } from './services/local-server'
import { pageSwitches, problem, standIns, startSurroundings } from './surroundings'
import { webFiles } from './web-files'

const { values: settings } = parseArgs({ options: pageSwitches })

async function start(): Promise<void> {
  const page = buildEdition(settings.edition)
  const own = ['127.0.0.1', 'localhost'].map(host => `http://${host}:${settings.port}`)
  await startSurroundings(settings, own)
  await serve(Number(settings.port), webFiles(page, { localServices: true, standIns }))
  console.log(`The application runs at ${own[0]} (Ctrl+C ends it)`)
}

process.on('SIGINT', () => process.exit())
process.on('SIGTERM', () => process.exit())
start().catch(error => {
  console.error(problem(error))
  process.exit(1)
})
