/*
 * Builds small update packages by name, signs them when a key is given, and holds the version
 * replies whose file_path leads to them.
 */
import { deflateSync, strToU8, zipSync } from 'fflate'
import { type KeyObject, sign } from 'node:crypto'

const packages: Record<string, () => Uint8Array> = {
  'application.zip': () =>
    zipSync({
      'APPVersion.json': strToU8('{ "APPVersion": "3.3.0" }'),
      'package.json': strToU8('{ "version": "3.3.0" }'),
      dist: { 'index.html': strToU8('<title>3.3.0</title>') },
    }),
  'iot-driver': () => deflateSync(strToU8('The next driver support')),
}

/** Its signature has the same name and the ending ".sig". */
export function packageOf(name: string, key?: KeyObject): Uint8Array | undefined {
  // "iot-driver.sig" loses its last four characters and so finds "iot-driver"; an unknown name
  // gives undefined.
  const isSignature = name.endsWith('.sig')
  const data = packages[isSignature ? name.slice(0, -4) : name]?.()
  if (!isSignature || !data) return data
  // With null, the key's own type decides the algorithm, as Ed25519 needs. Without a key there is
  // no signature.
  return key && sign(null, data, key)
}

/** What the version server has besides firmware. */
export const versionEntries: Record<string, object> = {
  '/get_app_version': { version_str: '3.3.0', lowest_version_str: '3.0.0', file_path: 'application.zip' },
  '/get_iot_version': { iot_driver_version_str: 'v999', file_path: 'iot-driver' },
}
