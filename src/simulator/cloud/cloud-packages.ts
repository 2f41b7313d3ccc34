import { deflateSync, strToU8, zipSync } from 'fflate'
import { type KeyObject, sign } from 'node:crypto'

/** Made once: an archive tells when it was made, and a later one would not fit its signature. */
const packages: Record<string, Uint8Array> = {
  'application.zip': zipSync({
    'APPVersion.json': strToU8('{ "APPVersion": "99.0.0" }'),
    'package.json': strToU8('{ "version": "99.0.0" }'),
    dist: { 'index.html': strToU8('<title>99.0.0</title>') },
  }),
  'iot-driver': deflateSync(strToU8('The next driver support')),
}

export interface Release {
  /** Signs the packages. */
  signingKey?: KeyObject
  /** What the next version of the application consists of. */
  application?: () => Uint8Array
}

/** Its signature has the same name and the ending ".sig". */
export function packageOf(name: string, { signingKey, application }: Release): Uint8Array | undefined {
  const isSignature = name.endsWith('.sig')
  const file = isSignature ? name.slice(0, -4) : name
  const data = (file === 'application.zip' && application?.()) || packages[file]
  if (!isSignature || !data) return data
  return signingKey && sign(null, data, signingKey)
}

export const nextVersion = '99.0.0'

/** What the version server has besides firmware. */
export const versionEntries: Record<string, object> = {
  '/get_app_version': { version_str: nextVersion, lowest_version_str: '3.0.0', file_path: 'application.zip' },
  '/get_iot_version': { iot_driver_version_str: 'v999', file_path: 'iot-driver' },
}
