/*
 * Runs the application's page beside its simulated surroundings. The surroundings start first and
 * yield the USB ports; then one server on the chosen port answers HID requests from those ports
 * and all others from the built page's files.
 */
import { buildEdition } from '@/packager/editions'
import { readSwitches } from '@/packager/switches'
import { HID_PATH, servedHid } from './hid/served-hid'
import { serve } from './services/local-server'
import { pageSwitches, problem, standIns, startSurroundings } from './surroundings'
import { webFiles } from './web-files'

const settings = readSwitches(pageSwitches)

async function start(): Promise<void> {
  const page = buildEdition(settings.edition)
  // A browser treats the two spellings as different origins, so both have to be listed.
  const own = ['127.0.0.1', 'localhost'].map(host => `http://${host}:${settings.port}`)
  const ports = await startSurroundings(settings, own)
  const hidScript = settings.real ? undefined : `${HID_PATH}.js`
  const files = webFiles(page, { localServices: true, standIns, hidScript })
  const hid = servedHid(ports, own)
  await serve(Number(settings.port), (request, response) =>
    (request.url?.startsWith(HID_PATH) ? hid : files)(request, response),
  )
  console.log(`The application runs at ${own[0]} (Ctrl+C ends it)`)
}

// An explicit exit is needed because the listening servers would keep the process alive.
process.on('SIGINT', () => process.exit())
process.on('SIGTERM', () => process.exit())
start().catch(error => {
  console.error(problem(error))
  process.exit(1)
})
