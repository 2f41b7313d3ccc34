/*
 * Offers firmware updates for the simulated devices over HTTP. On creation it builds every device
 * once, reads its factory versions and packs images that are one version higher, keyed by device
 * id. A client first posts its `dev_id` to learn the version string and file path, then downloads
 * that file. Later requests only read the prepared packages.
 */
import { deflateSync, zipSync } from 'fflate'
import type { IncomingMessage, RequestListener } from 'node:http'
import { json } from 'node:stream/consumers'
import { fullDeviceCatalog } from '@/device/catalog/full-catalog'
import { noFlash, SimulatedFirmware } from './firmware'
import { firmwareImage, type FirmwarePart, firmwareParts } from './firmware-images'
import { simulatedDevices } from './simulated-devices'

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

/** Firmware that is one version newer than what the device leaves the factory with. */
function packageFor({ identity, loaders }: SimulatedFirmware<unknown>): FirmwarePackage {
  // The `!` rests on `versionServer`, which passes only devices that have loaders.
  const { support, versions } = loaders!.setup
  // Receivers count on in plain decimals.
  const base = fullDeviceCatalog.find(({ id }) => id === identity.id)?.type === 'dongle' ? 10 : 16
  const images = firmwareParts.flatMap(part => {
    // A part without a factory version counts as 0 and would become 1, which leaves it out, since
    // the device doesn't seem to have it; only the USB image is offered even then.
    const version = (versions[part] ?? 0) + 1
    return version > 1 || part === 'usb'
      ? [{ part, version, file: firmwareImage(part, version, support[part] ?? 0) }]
      : []
  })
  // A USB version of 263 becomes 264, written "v108" in hexadecimal, or "v264" for a dongle. With
  // an RF version of 2 beside it the whole reads "v108_rfv3".
  const version_str = images.map(({ part, version }) => versionNames[part] + version.toString(base)).join('_')
  // A single image travels as a bare deflate stream without a name; only several need a zip, where
  // the file names tell the parts apart.
  if (images.length === 1) return { version_str, data: deflateSync(images[0].file) }
  return { version_str, data: zipSync(Object.fromEntries(images.map(({ part, file }) => [fileNames[part], file]))) }
}

async function answer(request: IncomingMessage, packages: Map<number, FirmwarePackage>): Promise<Uint8Array | string> {
  const path = request.url ?? ''
  const wanted = /^\/download\/firmware-(\d+)$/.exec(path)
  // An id without a package throws here, and the caller's catch turns that into a 400.
  if (wanted) return packages.get(Number(wanted[1]))!.data
  // The body is parsed before the path is looked at, so a request without valid JSON gets a 400,
  // while an unknown path or device gets a 200 whose `code` is 1.
  const { dev_id } = (await json(request)) as { dev_id: number }
  const found = path === '/api/v2/get_fw_version' ? packages.get(dev_id) : undefined
  if (!found) return JSON.stringify({ code: 1, err_message: 'not found' })
  const data = { version_str: found.version_str, file_path: `firmware-${dev_id}`, lowest_app_version_str: '' }
  return JSON.stringify({ code: 0, data })
}

/** Stands in for the maker's version server, with new firmware for every simulated device. */
export function versionServer(): RequestListener {
  const packages = new Map<number, FirmwarePackage>()
  for (const make of Object.values(simulatedDevices)) {
    // These devices serve only to read identity and versions, and are dropped after the loop.
    const device: unknown = make(noFlash)
    if (device instanceof SimulatedFirmware && device.loaders) packages.set(device.identity.id, packageFor(device))
  }
  return async (request, response) => {
    response.setHeader('Access-Control-Allow-Origin', '*')
    response.setHeader('Access-Control-Allow-Headers', 'Content-Type')
    // A browser asks this way before it posts JSON to another origin. The request has no body, so
    // it must be answered before `answer` tries to parse one.
    if (request.method === 'OPTIONS') return response.writeHead(204).end()
    const body = await answer(request, packages).catch(() => undefined)
    response.writeHead(body === undefined ? 400 : 200).end(body)
  }
}
