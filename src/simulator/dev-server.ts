import { parseArgs } from 'node:util'
import { createServer, type Plugin } from 'vite'
import { pageSwitches, problem, standIns, startSurroundings } from './surroundings'
import { withSurroundings } from './web-files'

const { values: settings } = parseArgs({ options: pageSwitches })

const surroundings: Plugin = {
  name: 'surroundings',
  transformIndexHtml: { order: 'post', handler: page => withSurroundings(page, { localServices: true, standIns }) },
}

/** The page from its sources: what is changed in them shows at once. */
async function start(): Promise<void> {
  const port = Number(settings.port)
  const server = await createServer({
    mode: settings.edition,
    logLevel: 'warn',
    plugins: [surroundings],
    server: { host: '127.0.0.1', port, strictPort: true },
  })
  const address = `http://127.0.0.1:${port}`
  await startSurroundings(settings, [address])
  await server.listen()
  console.log(`The application runs at ${address} and follows its sources (Ctrl+C ends it)`)
}

start().catch(error => {
  console.error(problem(error))
  process.exit(1)
})
