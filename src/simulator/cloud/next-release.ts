import { generateKeyPairSync } from 'node:crypto'
import { readFileSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'
import { companyOf } from '@/packager/editions'
import { updatePackage } from '@/packager/update-package'
import { nextVersion, type Release } from './cloud-packages'

/** Has the program in a folder take updates, of which the first is itself under the next version. */
export function offerNext(appFolder: string, edition?: string): Release {
  const { privateKey, publicKey } = generateKeyPairSync('ed25519')
  const config = join(appFolder, companyOf(edition), 'CONFIG.json')
  const updatePublicKey = publicKey.export({ type: 'spki', format: 'pem' })
  writeFileSync(config, JSON.stringify({ ...JSON.parse(readFileSync(config, 'utf8')), updatePublicKey }, null, 2))
  const data = updatePackage(appFolder, nextVersion)
  return { signingKey: privateKey, application: () => data }
}
