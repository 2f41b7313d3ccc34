/*
 * Serves the page through Vite together with the simulated surroundings. The surroundings start
 * first, because the HID middleware is built from the ports they return.
 */
import type { RequestListener } from 'node:http'
import { createServer, type Plugin } from 'vite'
import { readSwitches } from '@/packager/switches'
import { HID_PATH, servedHid } from './hid/served-hid'
import { pageSwitches, problem, standIns, startSurroundings } from './surroundings'
import { withSurroundings } from './web-files'

const settings = readSwitches(pageSwitches)

/** The browser's own HID interface reaches the devices that are plugged into this machine. */
const hidScript = settings.real ? undefined : '/src/simulator/browser-hid.ts'

const surroundings = (hid: RequestListener): Plugin => ({
  name: 'surroundings',
  // Vite would call a function returned from here as a later hook, and use returns the middleware
  // app, itself a function; void drops it.
  configureServer: ({ middlewares }) => void middlewares.use(HID_PATH, hid),
  transformIndexHtml: {
    order: 'post',
    handler: page => withSurroundings(page, { localServices: true, standIns, hidScript }),
  },
})

/** The page from its sources: what is changed in them shows at once. */
async function start(): Promise<void> {
  const port = Number(settings.port)
  // The surroundings and the HID middleware are given this exact address, so strictPort makes a
  // taken port an error instead of letting Vite move to the next one.
  const address = `http://127.0.0.1:${port}`
  const ports = await startSurroundings(settings, [address])
  const server = await createServer({
    mode: settings.edition,
    logLevel: 'warn',
    plugins: [surroundings(servedHid(ports, [address]))],
    server: { host: '127.0.0.1', port, strictPort: true },
  })
  await server.listen()
  console.log(`The application runs at ${address} and follows its sources (Ctrl+C ends it)`)
}

start().catch(error => {
  console.error(problem(error))
  process.exit(1)
})
