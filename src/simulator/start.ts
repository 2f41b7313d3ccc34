import type { RequestListener } from 'node:http'
import { join } from 'node:path'
import { parseArgs } from 'node:util'
import { simulateModel } from './any-model'
import { cloudFaults, cloudServer } from './cloud-server'
import { editionFolder } from './editions'
import { fileFlash } from './file-flash'
import { type HelperFault, helperFaults } from './helper-faults'
import { helperPrograms } from './helper-programs'
import { serve, type LocalServer } from './local-server'
import { serveCommonHid, serveIotManager, serveSystemInfo } from './local-services'
import { plugInRealDevices } from './real-devices'
import type { SimulatedDevice } from './simulated-device'
import { isSimulatedDevice, simulatedDevices } from './simulated-devices'
import { cloudAt } from './stand-ins'
import { pressByItself } from './unseen-fingers'
import { UsbPorts } from './usb-ports'
import { versionServer } from './version-server'
import { webFiles } from './web-files'

const cloudPort = 3816

const { values: settings } = parseArgs({
  options: {
    port: { type: 'string', default: '5180' },
    devices: { type: 'string' },
    real: { type: 'boolean', default: false },
    state: { type: 'string', default: '.simulator' },
    cloud: { type: 'string' },
    sound: { type: 'string' },
    display: { type: 'string' },
    edition: { type: 'string' },
  },
})

/** Where the simulated devices and the IoT manager keep their memory. */
const memory = (name: string) => fileFlash(join(settings.state, `${name}.json`))

const servers: LocalServer[] = []
const end = (code: number) => {
  for (const server of servers) server.close()
  process.exit(code)
}

async function makeDevices(): Promise<SimulatedDevice[]> {
  const devices: SimulatedDevice[] = []
  const names = settings.devices ?? (settings.real ? '' : 'keyboard')
  for (const name of names.split(',').filter(Boolean)) {
    const device = isSimulatedDevice(name)
      ? simulatedDevices[name](memory(name))
      : await simulateModel(name, memory(name))
    if (!device) {
      const known = Object.keys(simulatedDevices).join(', ')
      throw new Error(`There is no simulated device "${name}". There are: ${known}, and each file of src/device/models`)
    }
    pressByItself(device)
    devices.push(device)
  }
  return devices
}

function helperFault(name: 'sound' | 'display'): HelperFault | undefined {
  const fault = helperFaults.find(known => known === settings[name])
  if (settings[name] && !fault) throw new Error(`With "--${name}" a program can fail by ${helperFaults.join(', ')}`)
  return fault
}

/** The made-up images would ruin a real device. */
const noFirmware: RequestListener = (_request, response) => void response.writeHead(404).end()

function cloud(devices: SimulatedDevice[], isOwnOrigin: (origin: string) => boolean) {
  const fault = cloudFaults.find(name => name === settings.cloud)
  if (settings.cloud && !fault) throw new Error(`The cloud can answer with ${cloudFaults.join(', ')}`)
  return cloudServer(settings.real ? noFirmware : versionServer(devices), {
    storage: memory('cloud'),
    isOwnOrigin,
    tell: console.log,
    fault,
  })
}

/** Everything else works without the package, whose native part does not load on every machine. */
async function plugInWhatIsThere(ports: UsbPorts): Promise<void> {
  try {
    await plugInRealDevices(ports, await import('node-hid'), console.error)
  } catch (error) {
    console.error(`The HID devices of this machine can't be reached: ${(error as Error).message}`)
  }
}

async function start(): Promise<void> {
  const page = editionFolder(settings.edition)
  const ports = new UsbPorts()
  const devices = await makeDevices()
  for (const device of devices) ports.plugIn(device)
  if (settings.real) await plugInWhatIsThere(ports)
  const own = ['127.0.0.1', 'localhost'].map(host => `http://${host}:${settings.port}`)
  const isOwnOrigin = (origin: string) => own.includes(origin)
  servers.push(await serveCommonHid(ports, isOwnOrigin))
  const faults = { sound: helperFault('sound'), display: helperFault('display') }
  const helpers = helperPrograms({ isOwnOrigin, faults })
  servers.push(await serveIotManager(memory('tables'), isOwnOrigin, undefined, helpers.start))
  servers.push(await serveSystemInfo(isOwnOrigin))
  servers.push(await serve(cloudPort, cloud(devices, isOwnOrigin)))
  const surroundings = { localServices: true, standIns: cloudAt(cloudPort) }
  servers.push(await serve(Number(settings.port), webFiles(page, surroundings)))
  console.log(`The application runs at ${own[0]} (Ctrl+C ends it)`)
}

const problem = (error: NodeJS.ErrnoException & { port?: number }) =>
  error.code === 'EADDRINUSE'
    ? `Port ${error.port} is in use: end the program that holds it, such as another "npm start" or installed local services.` +
      ' The page takes another port with "npm start -- --port NUMBER".'
    : error.message

process.on('SIGINT', () => end(0))
process.on('SIGTERM', () => end(0))
start().catch(error => {
  console.error(problem(error))
  end(1)
})
