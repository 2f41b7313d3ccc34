/*
 * Answers two kinds of request about simulated devices: which firmware is newest, and the firmware
 * itself. A client posts a device id, gets a version text and a file path, and then fetches that
 * path under /download/. Both answers come from packageFor, which builds the package anew each
 * time from the device's factory versions, so text and data agree. The map of devices is filled
 * once, when the listener is made.
 */
import { deflateSync, zipSync } from 'fflate'
import type { IncomingMessage, RequestListener } from 'node:http'
import { json } from 'node:stream/consumers'
import { fullDeviceCatalog } from '@/device/catalog/full-catalog'
import { noFlash, SimulatedFirmware } from '../devices/firmware'
import { firmwareImage, type FirmwarePart, firmwareParts } from './firmware-images'
import type { SimulatedDevice } from '../devices/simulated-device'
import { simulatedDevices } from '../devices/simulated-devices'

const fileNames: Record<FirmwarePart, string> = {
  usb: 'firmwareFile.bin',
  rf: 'firmwareRFFile.bin',
  oled: 'firmwareOledFile.bin',
  flash: 'firmwareFlashFile.bin',
}

const versionNames: Record<FirmwarePart, string> = { usb: 'v', rf: 'rfv', oled: 'oledv', flash: 'flashv' }

interface FirmwarePackage {
  version_str: string
  data: Uint8Array
}

/** Receivers count on in plain decimals after a while, but not for their screens. */
function versionText(part: FirmwarePart, version: number, isReceiver: boolean): string {
  // For a receiver, 200 is written "vc8" and 201 is written "v201". On any other device "v201"
  // means 0x201, which is 513.
  const isDecimal = isReceiver && version > 200 && part !== 'oled'
  return versionNames[part] + version.toString(isDecimal ? 10 : 16)
}

/** Firmware that is one version newer than what the device leaves the factory with. */
function packageFor({ identity, loaders }: SimulatedFirmware<unknown>): FirmwarePackage {
  const { support, versions } = loaders!.setup
  const isReceiver = fullDeviceCatalog.find(({ id }) => id === identity.id)?.type === 'dongle'
  // A part without a version, or with version 0, is left out. The order of firmwareParts carries
  // over to the version text.
  const parts = firmwareParts.filter(part => versions[part])
  const newer = (part: FirmwarePart) => versions[part]! + 1
  // The support entry of a part is the number of bytes that stand before the mark in its image, 0
  // if there is none.
  const imageOf = (part: FirmwarePart) => firmwareImage(part, newer(part), support[part] ?? 0)
  // Factory versions usb 0x105 and rf 0x10 give "v106_rfv11".
  const version_str = parts.map(part => versionText(part, newer(part), isReceiver)).join('_')
  // A single part is sent as bare deflated data, while several travel as a zip in which the file
  // names tell them apart.
  if (parts.length === 1) return { version_str, data: deflateSync(imageOf(parts[0])) }
  return { version_str, data: zipSync(Object.fromEntries(parts.map(part => [fileNames[part], imageOf(part)]))) }
}

type Devices = Map<number, SimulatedFirmware<unknown>>

async function answer(request: IncomingMessage, devices: Devices): Promise<Uint8Array | string> {
  const wanted = /^\/download\/firmware-(\d+)$/.exec(request.url ?? '')
  // Comes before the body is read, as a download has no JSON to parse. An unknown id makes
  // packageFor throw, which ends as status 400.
  if (wanted) return packageFor(devices.get(Number(wanted[1]))!).data
  const { dev_id } = (await json(request)) as { dev_id: number }
  // Any other address gets the same "not found" as an unknown id, with status 200 and code 1.
  const device = request.url === '/api/v2/get_fw_version' ? devices.get(dev_id) : undefined
  if (!device) return JSON.stringify({ code: 1, err_message: 'not found' })
  const data = { version_str: packageFor(device).version_str, file_path: `firmware-${dev_id}` }
  return JSON.stringify({ code: 0, data })
}

/** Stands in for the maker's version server, with new firmware for every simulated device and the given others. */
export function versionServer(others: SimulatedDevice[] = []): RequestListener {
  const named: SimulatedDevice[] = Object.values(simulatedDevices).map(make => make(noFlash))
  const devices: Devices = new Map()
  for (const device of [...named, ...others]) {
    // Only devices with loaders get in, which packageFor relies on. One of the others replaces a
    // named device with the same id.
    if (device instanceof SimulatedFirmware && device.loaders) devices.set(device.identity.id, device)
  }
  return async (request, response) => {
    response.setHeader('Access-Control-Allow-Origin', '*')
    response.setHeader('Access-Control-Allow-Headers', 'Content-Type')
    // Browsers ask this way before they post JSON to another origin; there is no body to read yet.
    if (request.method === 'OPTIONS') return response.writeHead(204).end()
    const body = await answer(request, devices).catch(() => undefined)
    response.writeHead(body === undefined ? 400 : 200).end(body)
  }
}
