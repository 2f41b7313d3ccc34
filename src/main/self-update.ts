import { createPublicKey, verify } from 'node:crypto'
import { chmod, mkdir, readFile, rename, stat, writeFile } from 'node:fs/promises'
import { dirname, join } from 'node:path'
import { contentOf, entriesOf, inflate } from '@/device/core/archive'
import type { SoftwareUpdate } from '@/device/core/desktop-bridge'
import { olderDriverPort } from '@/device/core/local-ports'
import { download } from '@/device/core/secure-fetch'
import { deleteResource } from './file-trees'
import { exeName, type Installation } from './iot-manager'
import { killProcessOnPortUsingCommandLine } from './local-ports'

const LARGEST_PACKAGE = 512 * 2 ** 20
const DOWNLOAD_TIME = 30 * 60_000

/** Beside the installation, so that a finished file only has to be renamed. */
const STAGING = '.update'

/** What an update brings of these takes their place whole, so that no file of the old version stays behind. */
const wholeEntries = ['company', 'dist', 'main']

type Progress = (share: number) => void

const within =
  (onProgress: Progress, from: number, to: number): Progress =>
  share =>
    onProgress(from + share * (to - from))

/** A package comes from the maker when it carries the signature that belongs to the edition's key. */
async function fetchPackage(address: string, publicKey: string | undefined, onProgress: Progress): Promise<Uint8Array> {
  const data = await download(address, LARGEST_PACKAGE, onProgress, DOWNLOAD_TIME)
  if (!data) throw new Error('The package could not be downloaded')
  if (!publicKey) return data
  const signature = await download(`${address}.sig`, 1024)
  if (!signature || !verify(null, data, createPublicKey(publicKey), signature)) throw new Error('The package is forged')
  return data
}

/** Refuses what would leave the folder, on any system. */
function isOwnPath(name: string): boolean {
  const parts = name.replace(/\/$/, '').split('/')
  return !/[\\:\0]/.test(name) && parts.every(part => !['', '.', '..'].includes(part)) && parts[0] !== STAGING
}

/** Puts the files of a package into a folder and answers their names. */
async function unpack(data: Uint8Array, folder: string, onProgress: Progress): Promise<string[]> {
  const entries = [...entriesOf(data)]
  if (!entries.length || !entries.every(({ name }) => isOwnPath(name))) throw new Error('The package is damaged')
  const files = entries.filter(({ name }) => !name.endsWith('/'))
  let left = LARGEST_PACKAGE
  for (const [i, file] of files.entries()) {
    const content = contentOf(file, left)
    left -= content.length
    await mkdir(dirname(join(folder, file.name)), { recursive: true })
    await writeFile(join(folder, file.name), content)
    onProgress((i + 1) / files.length)
  }
  return files.map(({ name }) => name)
}

/** Adds the driver support and notes its version; answers the names of both files. */
async function stageDriver(
  { platform, appFolder }: Installation,
  driver: Uint8Array,
  version: string,
  folder: string,
): Promise<string[]> {
  const [name, notes] = [exeName(platform, 'iot_driver'), 'APPVersion.json']
  await writeFile(join(folder, name), driver, { mode: 0o755 })
  const known = await readFile(join(folder, notes), 'utf8').catch(() => readFile(join(appFolder, notes), 'utf8'))
  const field = platform.system === 'mac' ? 'IOTMacVersion' : 'IOTVersion'
  const versions = { ...JSON.parse(known), [field]: /\d+/.exec(version)?.[0] ?? '' }
  await writeFile(join(folder, notes), JSON.stringify(versions, null, 4))
  return [name, notes]
}

/** Renames one after the other, and can take all of it back. */
function renaming() {
  const done: [from: string, to: string][] = []
  return {
    async move(from: string, to: string): Promise<void> {
      await mkdir(dirname(to), { recursive: true })
      await rename(from, to)
      done.push([from, to])
    },
    async undo(): Promise<void> {
      for (const [from, to] of done.toReversed()) await rename(to, from)
    },
  }
}

const modeOf = (path: string) =>
  stat(path).then(
    ({ mode }) => mode,
    () => undefined,
  )

/** Puts the new files in the place of the old ones: all of them, or none. */
async function swap(appFolder: string, fresh: string, old: string, files: string[]): Promise<void> {
  const names = [...new Set(files)]
  const { move, undo } = renaming()
  try {
    for (const entry of wholeEntries.filter(whole => names.some(name => name.startsWith(`${whole}/`)))) {
      if (await modeOf(join(appFolder, entry))) await move(join(appFolder, entry), join(old, entry))
    }
    for (const name of names) {
      const mode = await modeOf(join(appFolder, name))
      if (mode) {
        // Programs must stay executable.
        await chmod(join(fresh, name), mode | (await modeOf(join(fresh, name)))!)
        await move(join(appFolder, name), join(old, name))
      }
      await move(join(fresh, name), join(appFolder, name))
    }
  } catch (error) {
    await undo()
    throw error
  }
}

/**
 * Replaces the application by a newer version, and its driver support too when there is a newer one. Nothing is
 * touched before everything is there and checked. False when the old version stays.
 */
export async function upgradeSoftware(
  installation: Installation,
  { address, iot }: SoftwareUpdate,
  publicKey: string | undefined,
  onProgress: Progress,
): Promise<boolean> {
  const { platform, appFolder } = installation
  const [staging, fresh, old] = ['', 'new', 'old'].map(name => join(appFolder, STAGING, name))
  try {
    onProgress(0)
    const application = await fetchPackage(address, publicKey, within(onProgress, 0, 0.25))
    const driver = iot && (await fetchPackage(iot.address, publicKey, within(onProgress, 0.25, 0.5)))
    await deleteResource(staging)
    const files = await unpack(application, fresh, within(onProgress, driver ? 0.5 : 0.25, 0.99))
    if (driver) files.push(...(await stageDriver(installation, inflate(driver, LARGEST_PACKAGE), iot.version, fresh)))
    // A driver that runs may hold its file.
    await killProcessOnPortUsingCommandLine(platform, olderDriverPort)
    await swap(appFolder, fresh, old, files)
    await deleteResource(staging)
    onProgress(1)
    return true
  } catch {
    await deleteResource(fresh)
    return false
  }
}
