/*
 * Brings up what the application talks to: simulated or real devices on shared USB ports, the
 * local services, the cloud and the AI server. The command line's switches choose the devices and
 * the faults, and an unknown name or fault throws an error that lists the valid ones. Devices are
 * made and plugged in before the services that use the ports begin to listen. What has to survive
 * a restart goes to files in the state folder.
 */
import { generateKeyPairSync } from 'node:crypto'
import type { RequestListener } from 'node:http'
import { join } from 'node:path'
import { ServiceType } from '@/services/messages/iot_manager_pb'
import { simulateModel } from './devices/any-model'
import type { Release } from './cloud/cloud-packages'
import { cloudFaults, cloudServer } from './cloud/cloud-server'
import { foundCommunity } from './cloud/community/community'
import { fileFlash } from './devices/file-flash'
import { type HelperFault, helperFaults } from './services/helper-faults'
import { helperPrograms } from './services/helper-programs'
import { type OriginCheck, serve } from './services/local-server'
import { serveAi, serveCommonHid, serveIotManager, serveSystemInfo } from './services/local-services'
import { plugInRealDevices } from './hid/real-devices'
import { screenFiles } from './devices/screen-files'
import type { SimulatedDevice } from './devices/simulated-device'
import { isSimulatedDevice, simulatedDevices } from './devices/simulated-devices'
import { aiAt, cloudAt } from './stand-ins'
import { pressByItself } from './devices/unseen-fingers'
import { UsbPorts } from './hid/usb-ports'
import { versionServer } from './cloud/version-server'

/**
 * These numbers feed both the addresses told to the page and the servers started below, so the two
 * can't drift apart.
 */
const cloudPort = 3816
const aiPort = 3817

export const standIns = { ...cloudAt(cloudPort), ...aiAt(aiPort) }

/** The switches of the programs that run the application beside simulated devices. */
export const switches = {
  devices: { type: 'string' },
  real: { type: 'boolean', default: false },
  state: { type: 'string', default: '.simulator' },
  cloud: { type: 'string' },
  sound: { type: 'string' },
  display: { type: 'string' },
  ai: { type: 'string' },
  edition: { type: 'string' },
} as const

/** The switches of programs that serve its page, which also say where. */
export const pageSwitches = { port: { type: 'string', default: '5180' }, ...switches } as const

/**
 * The switches without a default are optional here; undefined means that the switch was not given.
 */
interface Settings {
  devices?: string
  real: boolean
  state: string
  cloud?: string
  sound?: string
  display?: string
  edition?: string
  ai?: string
}

/** Where the simulated devices and the IoT manager keep their memory. */
const memoryIn = (state: string) => (name: string) => fileFlash(join(state, `${name}.json`))

async function makeDevices({ devices: wanted, real, state }: Settings): Promise<SimulatedDevice[]> {
  // Each device gets its own JSON file and its own folder of pictures, both named after it, so
  // devices in one state folder don't mix their memories.
  const memory = (name: string) => ({
    ...memoryIn(state)(name),
    screen: screenFiles(join(state, `${name}-pictures`)),
  })
  const devices: SimulatedDevice[] = []
  // Only an absent switch takes the default: one keyboard, or nothing beside real devices. An
  // empty string stays empty and, once the blanks are filtered out, gives no devices;
  // "keyboard,,mouse-ch585" gives two.
  const names = wanted ?? (real ? '' : 'keyboard')
  for (const name of names.split(',').filter(Boolean)) {
    // The built-in names are tried first; any other name is taken for a model, and gets the same
    // kind of memory.
    const device = isSimulatedDevice(name)
      ? simulatedDevices[name](memory(name))
      : await simulateModel(name, memory(name))
    if (!device) {
      const known = Object.keys(simulatedDevices).join(', ')
      throw new Error(`There is no simulated device "${name}". There are: ${known}, and each file of src/device/models`)
    }
    // This comes before the device is plugged in, so its keys are already looked after when a
    // program first reaches it.
    pressByItself(device)
    devices.push(device)
  }
  return devices
}

function helperFault(settings: Settings, name: 'sound' | 'display' | 'ai'): HelperFault | undefined {
  // Undefined covers both an absent switch and an unknown word; the next line tells them apart by
  // whether the switch has a value.
  const fault = helperFaults.find(known => known === settings[name])
  if (settings[name] && !fault) throw new Error(`With "--${name}" a program can fail by ${helperFaults.join(', ')}`)
  return fault
}

/** The made-up images would ruin a real device. */
const noFirmware: RequestListener = (_request, response) => void response.writeHead(404).end()

function cloud(settings: Settings, devices: SimulatedDevice[], isOwnOrigin: OriginCheck, release: Release = {}) {
  const fault = cloudFaults.find(name => name === settings.cloud)
  if (settings.cloud && !fault) throw new Error(`The cloud can answer with ${cloudFaults.join(', ')}`)
  // With real devices each request for firmware ends in a 404. The later spreads win: the release
  // may override the settings above it, and for "forged" a fresh Ed25519 key comes last, so
  // signatures made with it don't match a key that was known before.
  return cloudServer(settings.real ? noFirmware : versionServer(devices), {
    storage: memoryIn(settings.state)('cloud'),
    isOwnOrigin,
    tell: console.log,
    fault,
    ...release,
    ...(fault === 'forged' && { signingKey: generateKeyPairSync('ed25519').privateKey }),
  })
}

/** Everything else works without the package, whose native part does not load on every machine. */
async function plugInWhatIsThere(ports: UsbPorts): Promise<void> {
  // The import stands inside the try so that a package that fails to load is only reported; a
  // static import would stop the whole program.
  try {
    await plugInRealDevices(ports, await import('node-hid'), console.error)
  } catch (error) {
    console.error(`The HID devices of this machine can't be reached: ${(error as Error).message}`)
  }
}

/**
 * Starts all that the application needs beside itself: devices, local services and the maker's servers. Those of the
 * desktop have its next release, and the helpers that it would start without the IoT manager run from the beginning.
 */
export async function startSurroundings(
  settings: Settings,
  ownOrigins: string[],
  desktop?: Release,
): Promise<UsbPorts> {
  const ports = new UsbPorts()
  const devices = await makeDevices(settings)
  for (const device of devices) ports.plugIn(device)
  if (settings.real) await plugInWhatIsThere(ports)
  const isOwnOrigin = (origin: string) => ownOrigins.includes(origin)
  // Both faults are checked before the first service listens, so a misspelt one ends the start
  // early.
  const faults = { sound: helperFault(settings, 'sound'), display: helperFault(settings, 'display') }
  const helpers = helperPrograms({ isOwnOrigin, faults })
  // A release is handed over only for the desktop. Otherwise these helpers wait until the IoT
  // manager calls the same `helpers.start`, which it receives below.
  if (desktop) for (const service of [ServiceType.RHYTHM, ServiceType.SCREEN_CAPTURE]) helpers.start(service)
  await serveCommonHid(ports, isOwnOrigin)
  await serveIotManager(memoryIn(settings.state)('tables'), isOwnOrigin, undefined, helpers.start, ports)
  await serveSystemInfo(isOwnOrigin)
  // This works on the same "cloud" memory that the cloud server is given next, so it has to be
  // finished before that server opens it.
  if (settings.edition) await foundCommunity(memoryIn(settings.state)('cloud'), settings.edition, desktop !== undefined)
  await serve(cloudPort, cloud(settings, devices, isOwnOrigin, desktop))
  const aiFault = helperFault(settings, 'ai')
  // "missing" is played by not listening at all: the page still knows the address, but its
  // connection is refused.
  if (aiFault !== 'missing') await serveAi(isOwnOrigin, aiPort, aiFault)
  return ports
}

/**
 * Node puts the port on the error of a failed listen, which lets the message name the one that is
 * taken, be it the page's or a service's.
 */
export const problem = (error: NodeJS.ErrnoException & { port?: number }) =>
  error.code === 'EADDRINUSE'
    ? `Port ${error.port} is in use: end the program that holds it, such as another "npm start" or installed local services.` +
      ' The page takes another port with "npm start -- --port NUMBER".'
    : error.message
